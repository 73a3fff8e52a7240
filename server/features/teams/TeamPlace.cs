namespace Tessaroon.Server;

/// <summary>A hero in a team, with the ids of what he takes along. 0 is the default troop, and no artifact.</summary>
public sealed record TeamPlace(int Position, long Hero, int Troop = 0, int Artifact = 0)
{
    /// <summary>From the ids as a client sends them, where a default troop may have an id.</summary>
    public static TeamPlace Of(int position, long hero, int troop, int artifact) =>
        new(position, hero, troop is >= 0 and <= TeamRules.LastDefaultTroop ? 0 : troop, artifact);

    /// <param name="type">One of <see cref="RewardTypes"/>.</param>
    internal int GearOf(int type) => type == RewardTypes.Troop ? Troop : Artifact;

    internal TeamPlace Without(int type) => type == RewardTypes.Troop ? this with { Troop = 0 } : this with { Artifact = 0 };
}
