// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ArtifactsEvolve, and through its static members the table itself.</summary>
public sealed class ConfArtifactsEvolve : ConfTable<ConfArtifactsEvolve, int>, IKeyedRow<ConfArtifactsEvolve, int>
{
    public int sn;
    public int star;
    public int evolve;
    public int artifactsCost;
    public int needAetherOres;
    public int needSerum;
    public int needQorb;

    public ConfArtifactsEvolve()
    {
    }

    public ConfArtifactsEvolve(
        int sn, int star, int evolve, int artifactsCost, int needAetherOres, int needSerum, int needQorb)
    {
        this.sn = sn;
        this.star = star;
        this.evolve = evolve;
        this.artifactsCost = artifactsCost;
        this.needAetherOres = needAetherOres;
        this.needSerum = needSerum;
        this.needQorb = needQorb;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfArtifactsEvolve row) => row.sn;

    public static ConfArtifactsEvolve Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
