namespace Tessaroon.Server;

/// <summary>A troop or an artifact and the others that it is to use up.</summary>
internal sealed class Meal
{
    private readonly Player player;
    private readonly GearStore store;

    /// <exception cref="Refusal">The materials are not one to ten of the player's own, each named once, none locked or carried.</exception>
    public Meal(Player player, GearStore store, int targetId, List<int> ids)
    {
        this.player = player;
        this.store = store;
        Refusal.Unless(ids.Count is > 0 and <= ArmyGrowth.MostMaterials && ids.Distinct().Count() == ids.Count && !ids.Contains(targetId));
        Target = store.Own(targetId);
        Materials = ids.ConvertAll(store.Own);
        Refusal.Unless(!Materials.Exists(gear => gear.Locked), ArmyRefusals.Locked);
        var uses = player.Change.World.Registry.GearUses;
        Refusal.Unless(!ids.Exists(id => uses.Exists(isInUse => isInUse(player, store.Type, id))), ArmyRefusals.InTeam);
    }

    public Gear Target { get; }

    public List<Gear> Materials { get; }

    public void Teach(int exp, int cap, Func<int, int> needAt)
    {
        Refusal.Unless(Target.Level < cap, ArmyRefusals.Capped);
        var gain = LevelGain.Of(Target.Level, Target.Exp + exp, cap, needAt);
        Target.Level = gain.Level;
        Target.Exp = gain.Exp;
    }

    /// <summary>The answer goes ahead of the update: the client compares it with the record that it still has.</summary>
    public void Finish(msg_base answer)
    {
        var ids = Materials.ConvertAll(gear => gear.Id);
        store.All.RemoveAll(Materials.Contains);
        player.Push(answer);
        player.Push(store.Update([], [Target], ids));
        player.Did(new UsedUp(store.Type, ids));
    }
}
