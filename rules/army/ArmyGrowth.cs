namespace Tessaroon.Rules;

/// <summary>What troops and artifacts are worth as material, and how far they grow.</summary>
public static class ArmyGrowth
{
    /// <summary>The most that one level-up uses up.</summary>
    public const int MostMaterials = 10;

    /// <summary>The key of a level row or an evolution row, from the stars, and of a bonus row, from its line.</summary>
    public static int Key(int starsOrLine, int step) => (starsOrLine * 100) + step;

    /// <summary>The key of an artifact's level row. An older city may have one that is above the levels that its kind has by now.</summary>
    public static int LevelKey(ConfArtifacts kind, int level) => Key(kind.star, Math.Min(level, kind.maxLevel));

    public static int TroopPower(int stars, int level) => level + (10 * stars);

    /// <param name="lab">The row of the level of the player's best Alchemy Lab. Without one, no troop grows.</param>
    public static int TroopCap(ConfTroops kind, ConfToopsFormula? lab) => Math.Min(kind.maxLevel, kind.star switch
    {
        _ when lab is null => 1,
        1 => lab.star1MaxLevel,
        2 => lab.star2MaxLevel,
        3 => lab.star3MaxLevel,
        _ => lab.star4MaxLevel,
    });

    /// <summary>The experience that an artifact gives. It teaches one of its own element more.</summary>
    public static int ArtifactWorth(ConfArtifacts material, ConfArtifactsUpLevel itsLevel, ConfArtifacts target)
    {
        var worth = material.exp == 1 ? itsLevel.supplyExp2 : itsLevel.supplyExp;
        return material.relation == target.relation ? worth + (int)(itsLevel.colorAdd / 100f * worth) : worth;
    }

    /// <summary>The strength of an artifact's skill; its row counts tenths.</summary>
    public static int PercentOf(ConfArtifactSkill skill) => Math.Abs(skill.skillValue) / 10;

    /// <summary>In whole coins; the row counts thousandths for each material.</summary>
    public static int CoinsToEvolve(ConfArtifactsEvolve step, int materials) => step.needQorb * materials / 1000;
}
