namespace Tessaroon.Server;

/// <summary>Giving and locking troops and artifacts. Each change is pushed to the client.</summary>
public static class Army
{
    /// <summary>Adds them under new ids.</summary>
    /// <exception cref="Refusal">One is of a kind that nobody can own.</exception>
    public static void Give<T>(this Player player, IReadOnlyList<Gear> gifts)
        where T : GearStore, new()
    {
        var store = player.Get<T>();
        foreach (var gift in gifts)
        {
            Refusal.Unless(store.Knows(gift.Sn));
            gift.Id = ++store.LastId;
            store.All.Add(gift);
        }

        player.Push(store.Update(gifts, [], []));
    }

    internal static Gear Own(this GearStore store, int id) => store.Find(id) ?? throw new Refusal(ArmyRefusals.Unknown);

    internal static void Lock(this GearStore store, Player player, int id, bool locked)
    {
        var gear = store.Own(id);
        gear.Locked = locked;
        player.Push(store.Update([], [gear], []));
    }
}
