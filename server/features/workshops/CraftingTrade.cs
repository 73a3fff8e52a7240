namespace Tessaroon.Server;

/// <summary>Forges and lodges: each unit is the item of its recipe.</summary>
internal sealed class CraftingTrade : Trade
{
    public override ISet<int> Known(Player player) => player.Get<KnownFormulas>().Recipes;

    public override IEnumerable<WorkshopFormula> FormulasOf(Building building) =>
        GameRows.Shipped.Of<ConfCraftFormula>().Where(row => row.buildingClass == building.Row.buildingClass).Select(WorkshopFormula.Of);

    public override List<int> Make(Player player, Building building, int units) =>
        [.. Enumerable.Repeat(GameRows.Shipped.Get<ConfCraftFormula>(building.Workshop!.BatchSn)!.craftItem, units)];

    public override int HandOut(Player player, Building building, List<int> ready)
    {
        player.Grant([Reward.Item(ready[0], ready.Count)], RewardSource.Workshop);
        player.Push(new SCCraftDrawItem { success = true, buildingId = building.Id, itemId = ready[0], num = ready.Count });
        player.Did(new Crafted(ready[0], ready.Count));
        return ready.Count;
    }

    public override msg_base Describe(Player player, Building building, DCommonBuilding record)
    {
        var shop = building.Workshop ?? new();
        return new SCBuildingCraft
        {
            building = record,
            researchId = shop.ResearchSn,
            researchLeftTime = shop.ResearchLeft(player.Now),
            buildId = shop.BatchSn,
            leftTime = shop.BatchLeft(player.Now),
            itemId = shop.Ready.FirstOrDefault(),
            itemCnt = shop.Ready.Count,
            unlockIds = [.. Known(player)],
        };
    }

    public override msg_base ResearchComplete(int buildingId, int sn) =>
        new SCCraftResearchComplete { buildingId = buildingId, craftSn = sn };

    public override msg_base ResearchCollected(int sn) => new SCCraftDrawResearchItem { success = true, craftSn = sn };

    public override msg_base Made(int buildingId, int sn, List<int> units) =>
        new SCCraftAddItem { buildingId = buildingId, itemId = units[0], itemCount = units.Count, formulaSn = sn };

    public override msg_base Stopped(int buildingId, int sn) => new SCCraftCancelBuild { buildingId = buildingId, craftSn = sn };
}
