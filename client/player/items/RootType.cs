namespace Tessaroon.Client;

/// <summary>
/// The kinds of reward and cost. <see cref="DBonus.type"/> holds one, and <see cref="DBonus.amountType"/> the id within it.
/// </summary>
public enum RootType
{
    RESOURCE = RewardTypes.Resource,
    ITEM = RewardTypes.Item,
    HERO = RewardTypes.Hero,
    TROOP = RewardTypes.Troop,
    HEADICON = RewardTypes.Avatar,
    ARTIFACT = RewardTypes.Artifact,
    ExpItem = RewardTypes.ExperienceHero,
    Zombie = RewardTypes.Sleepwalker,
    Qorb = RewardTypes.Token,
    NFTHero = RewardTypes.TokenHero,

    /// <summary>A drop group, shown as one item that nobody can own.</summary>
    FakeItem = 999,
}
