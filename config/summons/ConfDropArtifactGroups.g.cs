// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DropArtifactGroups, and through its static members the table itself.</summary>
public sealed class ConfDropArtifactGroups : ConfTable<ConfDropArtifactGroups, int>, IKeyedRow<ConfDropArtifactGroups, int>
{
    public int sn;
    public int groupId;
    public int typeId;
    public float rarity;
    public int weight;

    public ConfDropArtifactGroups()
    {
    }

    public ConfDropArtifactGroups(
        int sn, int groupId, int typeId, float rarity, int weight)
    {
        this.sn = sn;
        this.groupId = groupId;
        this.typeId = typeId;
        this.rarity = rarity;
        this.weight = weight;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfDropArtifactGroups row) => row.sn;

    public static ConfDropArtifactGroups Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadInt());
}
