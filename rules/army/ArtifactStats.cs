namespace Tessaroon.Rules;

/// <summary>The values of an artifact. Each gain is cut to a whole number before it is added.</summary>
public static class ArtifactStats
{
    public static Stats Of(ConfArtifacts kind, int level) => Grown(kind, Math.Clamp(level - kind.level, 0, kind.maxLevel));

    /// <param name="levels">How many levels it is above its first.</param>
    public static Stats Grown(ConfArtifacts kind, int levels) => new(
        kind.atk + (int)(kind.atkUpLv * levels), kind.defence + (int)(kind.defUpLv * levels), kind.hp + (int)(kind.hpUpLv * levels));

    public static int Power(ConfArtifacts kind, int level, int rank) =>
        kind.power
        + (int)(kind.powerUpLv * Math.Max(Math.Min(level, kind.maxLevel) - 1, 0))
        + (int)(kind.powerUpEvolve * Math.Min(rank, kind.maxEvolve));

    /// <summary>Keys of <see cref="ConfArtifactSkill"/>. Each rank wakes the next one.</summary>
    public static IEnumerable<int> SkillIds(ConfArtifacts kind) =>
        new[] { kind.skill1, kind.skill2, kind.skill3, kind.skill4 }.Where(id => id != 0);
}
