namespace Tessaroon.Server;

/// <summary>Giving, locking and using up troops and artifacts. Each change is pushed to the client.</summary>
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

    /// <summary>The materials of a request: one to ten of the player's own, each once, none locked or carried.</summary>
    internal static List<Gear> Materials(this GearStore store, Player player, Gear target, List<int> ids)
    {
        Refusal.Unless(ids.Count is > 0 and <= ArmyGrowth.MostMaterials && ids.Distinct().Count() == ids.Count && !ids.Contains(target.Id));
        var materials = ids.ConvertAll(store.Own);
        Refusal.Unless(!materials.Exists(gear => gear.Locked), ArmyRefusals.Locked);
        var uses = player.Change.World.Registry.GearUses;
        Refusal.Unless(!ids.Exists(id => uses.Exists(isInUse => isInUse(player, store.Type, id))), ArmyRefusals.InTeam);
        return materials;
    }

    /// <summary>Push the answer first: the client compares it with the record that it still has.</summary>
    internal static void UseUp(this GearStore store, Player player, Gear target, List<Gear> materials)
    {
        var ids = materials.ConvertAll(gear => gear.Id);
        store.All.RemoveAll(materials.Contains);
        player.Push(store.Update([], [target], ids));
        player.Did(new UsedUp(store.Type, ids));
    }
}
