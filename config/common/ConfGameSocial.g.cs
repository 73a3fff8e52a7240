// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GameSocial, and through its static members the table itself.</summary>
public sealed class ConfGameSocial : ConfTable<ConfGameSocial, int>, IKeyedRow<ConfGameSocial, int>
{
    public int sn;
    [Picture("setting")] public string image = "";
    [TextKey] public string btnName = "";
    public string link = "";

    public ConfGameSocial()
    {
    }

    public ConfGameSocial(
        int sn, string image, string btnName, string link)
    {
        this.sn = sn;
        this.image = image;
        this.btnName = btnName;
        this.link = link;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfGameSocial row) => row.sn;

    public static ConfGameSocial Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
