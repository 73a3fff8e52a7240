// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ArtifactsUpLevel, and through its static members the table itself.</summary>
public sealed class ConfArtifactsUpLevel : ConfTable<ConfArtifactsUpLevel, int>, IKeyedRow<ConfArtifactsUpLevel, int>
{
    public int sn;
    public int star;
    public int level;
    public int upgradeExp;
    public int cardIron;
    public int supplyExp;
    public int supplyExp2;
    public int colorAdd;
    public int cardSerum;

    public ConfArtifactsUpLevel()
    {
    }

    public ConfArtifactsUpLevel(
        int sn, int star, int level, int upgradeExp, int cardIron, int supplyExp, int supplyExp2, int colorAdd, int cardSerum)
    {
        this.sn = sn;
        this.star = star;
        this.level = level;
        this.upgradeExp = upgradeExp;
        this.cardIron = cardIron;
        this.supplyExp = supplyExp;
        this.supplyExp2 = supplyExp2;
        this.colorAdd = colorAdd;
        this.cardSerum = cardSerum;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfArtifactsUpLevel row) => row.sn;

    public static ConfArtifactsUpLevel Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
