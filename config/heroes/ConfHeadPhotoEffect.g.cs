// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeadPhotoEffect, and through its static members the table itself.</summary>
public sealed class ConfHeadPhotoEffect : ConfTable<ConfHeadPhotoEffect, int>, IKeyedRow<ConfHeadPhotoEffect, int>
{
    public int sn;
    public int relation;
    public string effectName = "";

    public ConfHeadPhotoEffect()
    {
    }

    public ConfHeadPhotoEffect(
        int sn, int relation, string effectName)
    {
        this.sn = sn;
        this.relation = relation;
        this.effectName = effectName;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfHeadPhotoEffect row) => row.sn;

    public static ConfHeadPhotoEffect Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString());
}
