// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Emoji, and through its static members the table itself.</summary>
public sealed class ConfEmoji : ConfTable<ConfEmoji, int>, IKeyedRow<ConfEmoji, int>
{
    public int sn;
    [Picture("chat")] public string imageName = "";
    public string imageTxt = "";
    public string spriteCode = "";

    public ConfEmoji()
    {
    }

    public ConfEmoji(
        int sn, string imageName, string imageTxt, string spriteCode)
    {
        this.sn = sn;
        this.imageName = imageName;
        this.imageTxt = imageTxt;
        this.spriteCode = spriteCode;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfEmoji row) => row.sn;

    public static ConfEmoji Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
