namespace Tessaroon.Server;

/// <summary>The requests of forges, lodges and camps. Both trades ask the same things under other names.</summary>
internal sealed class WorkshopFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Request<CSCraftResearchItem>((player, request) => Forge(player, request.buildingId).StartResearch(request.craftSn));
        on.Request<CSCompleteCraftResearch>((player, request) => Forge(player, request.buildingId).HurryResearch());
        on.Request<CSCraftDrawResearchItem>(
            (player, request) => Forge(player, request.buildingId).CollectResearch(),
            refused: _ => new SCCraftDrawResearchItem { success = false });
        on.Request<CSCraftBuildItem>((player, request) => Forge(player, request.buildingId).StartBatch(request.craftSn, request.count));
        on.Request<CSCraftChangeCount>((player, request) => Forge(player, request.buildingId).ChangeCount(request.count));
        on.Request<CSCompleteCraftBuildItem>((player, request) => Forge(player, request.buildingId).HurryBatch());
        on.Request<CSCraftDrawItem>(
            (player, request) => Forge(player, request.buildingId).Collect(),
            refused: request => new SCCraftDrawItem { success = false, buildingId = request.buildingId });
        on.Exchange(ExchangeKind.Research, (player, values) => Forge(player, values.Int(0)).StartResearch(values.Int(1), withGems: true));
        on.Exchange(
            ExchangeKind.Craft, (player, values) => Forge(player, values.Int(0)).StartBatch(values.Int(1), values.Int(2), withGems: true));

        on.Request<CSTrainResearchItem>((player, request) => Camp(player, request.buildingId).StartResearch(request.trainSn));
        on.Request<CSCompleteTrainResearch>((player, request) => Camp(player, request.buildingId).HurryResearch());
        on.Request<CSTrainDrawResearchItem>(
            (player, request) => Camp(player, request.buildingId).CollectResearch(),
            refused: _ => new SCTrainDrawResearchItem { success = false });
        on.Request<CSTrainTrainHero>((player, request) => Camp(player, request.buildingId).StartBatch(request.trainSn, request.count));
        on.Request<CSTrainChangeCount>((player, request) => Camp(player, request.buildingId).ChangeCount(request.count));
        on.Request<CSCompleteTrainTrainHero>((player, request) => Camp(player, request.buildingId).HurryBatch());
        on.Request<CSTrainDrawHero>(
            (player, request) => Camp(player, request.buildingId).Collect(),
            refused: request => new SCTrainDrawHero { success = false, buildingId = request.buildingId });

        // What a reconnect repeats tells the time that was left when it was first sent.
        on.Deed<CameOnline>((player, _) =>
            player.Get<City>().Standing.Where(building => building.Workshop is { IsInUse: true }).ToList().ForEach(player.Report));
        on.Timer<Workbench.WorkDue>((player, due, _) => CatchUp(player, due.Building));
        on.Grow(LoginStage.Rest, player => Learn(player, levelsBehind: 1));
        on.Command("learn", "", "researches all that the workshops can make", (player, _) => Learn(player, levelsBehind: 0));
    }

    private static Workbench Forge(Player player, int id) => Workbench.Of(player, id, Trade.Crafting);

    private static Workbench Camp(Player player, int id) => Workbench.Of(player, id, Trade.Training);

    /// <summary>The console may have put another building in its place.</summary>
    private static void CatchUp(Player player, int id)
    {
        if (player.Get<City>().Standing.FirstOrDefault(each => each.Id == id) is { } building && Trade.Of(building) is { } trade)
        {
            new Workbench(player, building, trade).CatchUp();
        }
    }

    private static void Learn(Player player, int levelsBehind)
    {
        var workshops = player.Get<City>().Standing.Where(building => Trade.Of(building) is not null).ToList();
        foreach (var building in workshops)
        {
            var trade = Trade.Of(building)!;
            var formulas = trade.FormulasOf(building).Where(formula => formula.Level <= building.Row.level - levelsBehind);
            trade.Known(player).UnionWith(formulas.Select(formula => formula.Sn));
        }

        workshops.ForEach(player.Report);
    }
}
