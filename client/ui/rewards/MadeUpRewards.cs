namespace Tessaroon.Client;

/// <summary>Rewards for scenes.</summary>
public static class MadeUpRewards
{
    public static List<DBonus> Chest =>
        [Of(RootType.RESOURCE, 1, 50), Of(RootType.HERO, 10303, 1), Of(RootType.RESOURCE, 2, 1200), Of(RootType.ITEM, 2003, 2)];

    public static List<DBonus> EveryKind =>
    [
        .. Chest, Of(RootType.TROOP, 30_103, 2), Of(RootType.ARTIFACT, 40_101, 1), Of(RootType.ExpItem, 20_014, 3),
        Of(RootType.Zombie, 50_003, 1), Of(RootType.HEADICON, 101, 1), Of(RootType.Qorb, 9, 2500),
    ];

    public static DBonus Of(RootType kind, int id, int amount) => new() { type = (int)kind, amountType = id, amount = amount };
}
