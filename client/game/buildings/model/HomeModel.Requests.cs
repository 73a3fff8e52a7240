namespace Tessaroon.Client;

public sealed partial class HomeModel
{
    private const string TooLittleToBuild = "ui_no_food_to_level_up_building", TooLittleFood = "ui_no_food_to_level_up_hero";

    /// <summary>One upgrade is finished for gems at a time. A second request would raise the building once more.</summary>
    internal PaymentGuard FinishGuard { get; } = new();

    private static PlayerModel Player => PlayerModel.Instance;

    /// <summary>The gems that fill the player's amount of a resource up to what is needed.</summary>
    public static int ShortfallPrice(ConfGameResource? resource, long need) => Player.GetLackTokForGem(
        need - Player.GetTokForString(resource?.resType), resource?.resType == TokenNames.Food ? Player.TableFood : Player.TableIron);

    public void CSBuyBuilding(int confid, int gridId)
    {
        if (ConfBuilding.Get(confid) is { } row && HasEarned(row, TooLittleToBuild))
            WithBuilder(Work.ToGrow(row), () => buyBuilding(confid, gridId));
    }

    public void buyBuilding(int confid, int gridID)
    {
        if (ConfBuilding.Get(confid) is not { } row) return;
        if (!Affords(row, TooLittleToBuild, () => buyTokForBuilding(gridID, (int)ExchangeKind.Build, confid))) return;
        if (GuideDataManager.IsUseLocalData()) GuideOfflineManager.Instance.CreateBuilding(confid, gridID);
        else Net.Send(new CSBuyBuilding { confId = confid, id = gridID }, true);
    }

    public void CSUpgradeBuilding(int buildingid)
    {
        if (GetBuildingByBId(buildingid)?.config is { } row && HasEarned(row, TooLittleFood))
            WithBuilder(Work.ToGrow(row), () => SendUpgradeBuilding(buildingid));
    }

    public void SendUpgradeBuilding(int buildingId)
    {
        if (GetBuildingByBId(buildingId)?.config is not { } row) return;
        if (Affords(row, TooLittleFood, () => buyTokForBuilding(buildingId, (int)ExchangeKind.Upgrade, 0)))
            Net.Send(new CSUpgradeBuilding { buildingId = buildingId }, true);
    }

    /// <summary>For a player who asks for it, bread and iron too are made up with gems. The caller has checked the store.</summary>
    public void OfferUpgradeForGems(int buildingId)
    {
        if (GetBuildingByBId(buildingId)?.config is not { } row || ConfGameResource.Get(row.upgradeResource) is not { } resource) return;

        WithBuilder(Work.ToGrow(row), () =>
            OfferShortfall(resource, row.upgradeCost, () => buyTokForBuilding(buildingId, (int)ExchangeKind.Upgrade, 0)));
    }

    /// <summary>Starts an upgrade and pays to skip all of it. The caller has checked builder, price and gems.</summary>
    public void UpgradeAtOnce(int buildingId)
    {
        if (!FinishGuard.PassesOrTells()) return;
        Net.Send(new CSUpgradeBuilding { buildingId = buildingId }, true);
        CSCompleteBuildingWorker(buildingId);
    }

    public void CSConvertBuilding(int buildingId, ConvertBuilding convertBuilding)
    {
        if (convertBuilding is not (var stored, _, { } conversion)) return;

        // Asked before the builder, or gems could hurry him for a work whose price no store can hold.
        var work = Work.ToConvert(conversion, bringsBack: stored is not null);
        var isShort = Player.GetTokForInt(work.Resource) < work.Cost;
        if (isShort && !Window_TwiceTokenConfirmForConstrustScript.CheckStore(new(work.Resource, NeedTokenNum: work.Cost))) return;
        WithBuilder(work, () => SendConvertBuilding(buildingId, convertBuilding));
    }

    public void SendConvertBuilding(int buildingId, ConvertBuilding convertBuilding)
    {
        if (convertBuilding is not (var stored, { } result, { } conversion)) return;
        var work = Work.ToConvert(conversion, bringsBack: stored is not null);
        if (ConfGameResource.Get(work.Resource) is { } resource && Player.GetTokForString(resource.resType) < work.Cost)
        {
            OfferShortfall(resource, work.Cost, () => ConvertTokForBuilding(buildingId, (int)ExchangeKind.Convert, result.sn));
            return;
        }

        var target = stored?.buildingId ?? 0;
        Net.Send(new CSConvertBuilding { buildingId = buildingId, convertConfId = result.sn, targetBuildingId = target }, true);
    }

    /// <summary>The caller has checked the gems.</summary>
    public void CSCompleteBuildingWorker(int buildingid) =>
        Net.Send(new CSCompleteBuildingWorker { buildingId = buildingid, workerId = -1 }, true);

    public void CSBuildingRelocate(int buildingId, int targetId) =>
        Net.Send(new CSBuildingRelocate { buildingId = buildingId, targetBuildingId = targetId }, true);

    public void buyTokForBuilding(int buildID, int type, int buildSn) =>
        CSExchangeFunc(type, buildSn == 0 ? [buildID] : [buildID, buildSn]);

    public void ConvertTokForBuilding(int buildingId, int type, int buildSn) => CSExchangeFunc(type, [buildingId, buildSn]);

    /// <summary>Asks for something whose missing resources are to be paid with gems.</summary>
    public void CSExchangeFunc(int functype, List<long> param)
    {
        var request = new CSExchangeFunc { funcType = functype };
        request.msgParams.AddRange(param);
        Net.Send(request, true);
    }

    private static void WithBuilder(Work work, Action request)
    {
        var shortfall = ShortfallPrice(ConfGameResource.Get(work.Resource), work.Cost);
        if (BuildQueueModel.Instance.CheckBuildQueue(request, shortfall)) request();
    }

    /// <summary>Bread and iron must be earned. A player who has too little of them is told so.</summary>
    /// <remarks>Asked before the builder, or gems could hurry him for a work that cannot begin.</remarks>
    private static bool HasEarned(ConfBuilding row, string foodTip)
    {
        if (Player.GetTokForInt(row.upgradeResource) >= row.upgradeCost) return true;
        var tip = ConfGameResource.Get(row.upgradeResource)?.resType switch
        {
            TokenNames.Food => foodTip,
            TokenNames.Mineral => TooLittleToBuild,
            _ => null,
        };
        if (tip is not null) TipManager.Instance.ShowErrorTip(tip);
        return tip is null;
    }

    /// <summary>What need not be earned is offered for gems.</summary>
    private static bool Affords(ConfBuilding row, string foodTip, Action exchange)
    {
        if (ConfGameResource.Get(row.upgradeResource) is not { } resource || !HasEarned(row, foodTip)) return false;
        if (Player.GetTokForString(resource.resType) >= row.upgradeCost) return true;
        OfferShortfall(resource, row.upgradeCost, exchange);
        return false;
    }

    internal static void OfferShortfall(ConfGameResource resource, int need, Action exchange, Action? afterShop = null) =>
        Window_TwiceTokenConfirmForConstrustScript.Offer(new()
        {
            ConfGameResourceSn = resource.sn,
            NeedGemNum = ShortfallPrice(resource, need),
            ac = exchange,
            NeedTokenNum = need,
            ac2 = afterShop,
        });
}
