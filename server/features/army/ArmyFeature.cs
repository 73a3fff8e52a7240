namespace Tessaroon.Server;

/// <summary>How troops and artifacts come to a player, and their locks.</summary>
internal sealed class ArmyFeature : IFeature
{
    private const int MostAtOnce = 1000;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Army, PushArmy);
        Sources<Troops>(on, "troop", RedDotType.Bag, () => ShowArmy.Troops.Select(each => new Gear { Sn = each.Sn, Level = each.Level }));
        Sources<Artifacts>(on, "artifact", RedDotType.Artifacts, () =>
            ShowArmy.Artifacts.Select(each => new Gear { Sn = each.Sn, Level = each.Level, Rank = each.Rank }));
        on.Request<CSTroopLock>(LockTroop, refused: _ => new SCTroopLock { result = false });
        on.Request<CSEquipmentLock>(LockArtifact, refused: _ => new SCEquipmentLock { result = false });
    }

    private static void Sources<T>(Registry on, string command, int badge, Func<IEnumerable<Gear>> grown)
        where T : GearStore, new()
    {
        on.Reward(new T().Type, (player, reward) => GiveNew<T>(player, reward.Id, reward.Count));
        on.Command(command, "ID COUNT", $"gives {command}s", (player, words) =>
            GiveNew<T>(player, words.Number<int>(), words.Number<int>()));
        on.Deed<BadgeCleared>((player, cleared) =>
        {
            if (cleared.Badge == badge) player.Get<T>().All.ForEach(gear => gear.IsNew = false);
        });
        on.Grow(LoginStage.Army, player =>
        {
            if (!player.Get<T>().IsGrown)
            {
                player.Get<T>().IsGrown = true;
                player.Give<T>([.. grown()]);
            }
        });
    }

    private static void GiveNew<T>(Player player, int sn, int count)
        where T : GearStore, new()
    {
        Refusal.Unless(count is > 0 and <= MostAtOnce);
        player.Give<T>([.. Enumerable.Range(0, count).Select(_ => new Gear { Sn = sn, IsNew = true })]);
    }

    private static void PushArmy(Player player)
    {
        player.Push(new SCTroopInit { troops = [.. player.Get<Troops>().All.Select(gear => gear.AsTroop())] });
        player.Push(new SCEquipmentInit { equipments = [.. player.Get<Artifacts>().All.Select(gear => gear.AsArtifact())] });
    }

    private static void LockTroop(Player player, CSTroopLock request)
    {
        player.Get<Troops>().Lock(player, request.targetId, request.locked);
        player.Push(new SCTroopLock { result = true });
    }

    private static void LockArtifact(Player player, CSEquipmentLock request)
    {
        player.Get<Artifacts>().Lock(player, request.targetId, request.locked);
        player.Push(new SCEquipmentLock { result = true, targetId = request.targetId, locked = request.locked });
    }
}
