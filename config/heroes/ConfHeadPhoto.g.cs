// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeadPhoto, and through its static members the table itself.</summary>
public sealed class ConfHeadPhoto : ConfTable<ConfHeadPhoto, int>, IKeyedRow<ConfHeadPhoto, int>
{
    public int sn;
    [TextKey] public string name = "";
    public int type;
    [Picture("headbgicon", "heroicon", "headpinicon")] public string image = "";
    public int defaultIcon;
    public int ownType;
    public int relation;

    public ConfHeadPhoto()
    {
    }

    public ConfHeadPhoto(
        int sn, string name, int type, string image, int defaultIcon, int ownType, int relation)
    {
        this.sn = sn;
        this.name = name;
        this.type = type;
        this.image = image;
        this.defaultIcon = defaultIcon;
        this.ownType = ownType;
        this.relation = relation;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfHeadPhoto row) => row.sn;

    public static ConfHeadPhoto Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
