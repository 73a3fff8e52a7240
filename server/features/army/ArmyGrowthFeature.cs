namespace Tessaroon.Server;

/// <summary>Troops and artifacts grow by using up others: in level, and artifacts also in rank.</summary>
internal sealed class ArmyGrowthFeature : IFeature
{
    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Request<CSTroopUpgrade>(
            (player, request) => FeedTroop(player, request.targetId, request.useIds, player.Pay),
            refused: _ => new SCTroopUpgrade { result = false });
        on.Exchange(ExchangeKind.FeedTroop, (player, values) =>
            FeedTroop(player, values.Int(0), [.. values.All.Skip(1).Select(int.CreateSaturating)], player.PayWithGems));
        on.Request<CSEquipmentLevelUp>(FeedArtifact, refused: _ => new SCEquipmentLevelUp { result = false });
        on.Request<CSEquipmentUpgrade>(Evolve, refused: _ => new SCEquipmentUpgrade { result = false });
    }

    private static void FeedTroop(Player player, int targetId, List<int> useIds, Action<int, long> pay)
    {
        var meal = new Meal(player, player.Get<Troops>(), targetId, useIds);
        var kind = Row<ConfTroops>(meal.Target.Sn);
        Refusal.Unless(meal.Materials.TrueForAll(each => Row<ConfTroops>(each.Sn).relation == kind.relation), ArmyRefusals.WrongKind);
        var price = TroopLevel(meal.Target).cardFood;
        meal.Teach(
            meal.Materials.Sum(each => TroopLevel(each).supplyExp),
            ArmyGrowth.TroopCap(kind, BestLab(player)),
            level => Row<ConfTroopsUpLevel>(ArmyGrowth.Key(kind.star, level)).upgradeExp);
        pay(ResourceIds.Bread, price * useIds.Count);
        meal.Finish(new SCTroopUpgrade { result = true, upgradeTroop = meal.Target.AsTroop() });
    }

    private static void FeedArtifact(Player player, CSEquipmentLevelUp request)
    {
        var meal = ArtifactMeal(player, request.targetId, request.useIds);
        var kind = Row<ConfArtifacts>(meal.Target.Sn);
        var price = ArtifactLevel(meal.Target);
        meal.Teach(
            meal.Materials.Sum(each => ArmyGrowth.ArtifactWorth(Row<ConfArtifacts>(each.Sn), ArtifactLevel(each), kind)),
            kind.maxLevel,
            level => Row<ConfArtifactsUpLevel>(ArmyGrowth.Key(kind.star, level)).upgradeExp);
        player.Pay(ResourceIds.Bread, price.cardIron * meal.Materials.Count);
        player.Pay(ResourceIds.Zest, price.cardSerum * meal.Materials.Count);
        meal.Finish(new SCEquipmentLevelUp { result = true, upgradeEquip = meal.Target.AsArtifact() });
    }

    private static void Evolve(Player player, CSEquipmentUpgrade request)
    {
        var meal = ArtifactMeal(player, request.targetId, request.useIds);
        var target = meal.Target;
        var count = meal.Materials.Count;
        var kind = Row<ConfArtifacts>(target.Sn);
        Refusal.Unless(target.Rank < kind.maxEvolve, ArmyRefusals.Capped);
        var step = Row<ConfArtifactsEvolve>(ArmyGrowth.Key(kind.star, target.Rank + 1));
        Refusal.Unless(count == step.artifactsCost && meal.Materials.TrueForAll(each => each.Sn == target.Sn), ArmyRefusals.WrongKind);
        player.Pay(ResourceIds.Zest, step.needSerum * count);

        // Nobody has sun coins on this server.
        Refusal.Unless(ArmyGrowth.CoinsToEvolve(step, count) == 0, RefusalKeys.NotEnough);
        target.Rank++;
        meal.Finish(new SCEquipmentUpgrade { result = true, upgradeEquip = target.AsArtifact() });
    }

    private static Meal ArtifactMeal(Player player, int targetId, List<int> useIds)
    {
        Refusal.Unless(player.Get<City>().Hall.sn >= Rows.ValueOf(GameConstants.ARTIFACT_NEED_CASTLE_LEVEL), ArmyRefusals.ArtifactsClosed);
        return new(player, player.Get<Artifacts>(), targetId, useIds);
    }

    private static ConfToopsFormula? BestLab(Player player) =>
        player.Get<City>().LevelOf(BuildingIds.AlchemyLab) is { } level ? Rows.Get<ConfToopsFormula>(level) : null;

    private static ConfTroopsUpLevel TroopLevel(Gear troop) =>
        Row<ConfTroopsUpLevel>(ArmyGrowth.Key(Row<ConfTroops>(troop.Sn).star, troop.Level));

    private static ConfArtifactsUpLevel ArtifactLevel(Gear artifact) =>
        Row<ConfArtifactsUpLevel>(ArmyGrowth.LevelKey(Row<ConfArtifacts>(artifact.Sn), artifact.Level));

    private static TRow Row<TRow>(int sn)
        where TRow : ConfTable<TRow, int>, IKeyedRow<TRow, int>, new() => Rows.Get<TRow>(sn) ?? throw new Refusal(RefusalKeys.NotNow);
}
