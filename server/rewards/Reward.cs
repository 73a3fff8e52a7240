namespace Tessaroon.Server;

/// <summary>So many of one thing. <paramref name="Type"/> is one of <see cref="RewardTypes"/> and says what the id names.</summary>
public readonly record struct Reward(int Type, int Id, int Count = 1)
{
    public static Reward Resource(int id, int amount) => new(RewardTypes.Resource, id, amount);

    public static Reward Item(int id, int count = 1) => new(RewardTypes.Item, id, count);

    public DBonus Describe() => new() { type = Type, amountType = Id, amount = Count };
}
