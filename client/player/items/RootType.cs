namespace Tessaroon.Client;

/// <summary>
/// The kinds of reward and cost. <see cref="DBonus.type"/> holds one, and <see cref="DBonus.amountType"/> the id within it.
/// </summary>
public enum RootType
{
    RESOURCE = 1,
    ITEM = 2,
    HERO = 3,
    TROOP = 4,
    HEADICON = 5,
    ARTIFACT = 6,
    ExpItem = 7,
    Zombie = 8,
    Qorb = 9,
    NFTHero = 11,

    /// <summary>A drop group, shown as one item that nobody can own.</summary>
    FakeItem = 999,
}
