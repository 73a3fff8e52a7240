// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DropArtifacts, and through its static members the table itself.</summary>
public sealed class ConfDropArtifacts : ConfTable<ConfDropArtifacts, int>, IKeyedRow<ConfDropArtifacts, int>
{
    public int sn;
    public int typeId;
    public int artifactId;
    public int weight;
    public int display;

    public ConfDropArtifacts()
    {
    }

    public ConfDropArtifacts(
        int sn, int typeId, int artifactId, int weight, int display)
    {
        this.sn = sn;
        this.typeId = typeId;
        this.artifactId = artifactId;
        this.weight = weight;
        this.display = display;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfDropArtifacts row) => row.sn;

    public static ConfDropArtifacts Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
