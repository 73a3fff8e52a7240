namespace Tessaroon.Client;

public sealed partial class HomeModel
{
    private const float FullTipHeight = 400;
    private const string BreadIsFull = "collect_food_full_tips", IronIsFull = "collect_iron_full_tips";

    private readonly HashSet<string> fullTips = [];

    public void CSCollectBuilding(HomeBuildingData? buildingData)
    {
        if (buildingData is null || CheckResourceFullTip(HarvestOf(buildingData), false)) return;
        if (GuideDataManager.IsUseLocalData())
            SCAccountHandler.OnSCHumanUpdate(GuideOfflineManager.GetSCHumanUpdate(GuideManager.Instance.Id));
        else
            Net.Send(new CSCollectBuilding { buildingId = buildingData.buildingId }, false);

        // While the server is away the request is dropped, and the balloon stays for the next try. The tutorial needs no server.
        if (buildingData.IsResBuilding && (GuideDataManager.IsUseLocalData() || !NetConnectManager.Instance.isRetry))
            FakeCollect(buildingData);
    }

    /// <summary>Tells the player if the store is full, or if <paramref name="isfull"/> says that something was left behind.</summary>
    public bool CheckResourceFullTip(eHarvestType type, bool isfull)
    {
        string[] tips = type switch
        {
            eHarvestType.Food when isfull || Player.IsFoodMax => [BreadIsFull],
            eHarvestType.Iron when isfull || Player.IsMineralMax => [IronIsFull],
            eHarvestType.People when isfull || Player.IsPeopleMax => ["trainee_storage_full_txt"],
            eHarvestType.All when Player.IsMineralMax && Player.IsFoodMax => [BreadIsFull, IronIsFull],
            _ => [],
        };
        if (tips.Length == 0) return false;

        // The watchtower's bread and iron are answered one after the other, but only one message a second is shown.
        fullTips.UnionWith(tips);
        EngineUtil.SetFrameOut(1, ShowFullTips);
        return true;
    }

    /// <summary>Lets the goods fly before the server answers. The amounts themselves wait for the answer.</summary>
    public void FakeCollect(HomeBuildingData buildingData)
    {
        var (type, room) = HarvestOf(buildingData) switch
        {
            eHarvestType.Iron => (eHarvestType.Iron, Player.Max_Mineral - Player.Mineral),
            eHarvestType.People => (eHarvestType.People, Player.Max_PeopleNum - Player.PeopleNum),
            _ => (eHarvestType.Food, buildingData.IsResBuilding ? Player.Max_Food - Player.Food : int.MaxValue),
        };
        var amount = int.CreateSaturating(Math.Min(buildingData.CurrentCollect, room));
        if (amount < 1) return;
        buildingData.SetClickReapTime();
        AnnounceHarvest(type, amount, buildingData.buildingId, buildingData.config?.maxStoredResource1 ?? 0);
    }

    /// <summary>Sends five icons on their way, and ten for a full store.</summary>
    internal static void AnnounceHarvest(eHarvestType type, int amount, int buildingId, int store)
    {
        var icons = 5 + (int)Math.Min(5, 5L * amount / Math.Max(1, store));
        Bus.Notify(ApplicationCMD.RemoveRefreshTokenNotify);
        Bus.Notify(ApplicationCMD.HARVEST_RES, type, amount, buildingId, icons);
    }

    private void ShowFullTips()
    {
        var text = string.Join('\n', fullTips.Select(tip => GameText.Of(tip)));
        fullTips.Clear();
        TipManager.Instance.ShowErrorTip(text, FullTipHeight, isKey: false);
    }

    private static eHarvestType HarvestOf(HomeBuildingData building) => building switch
    {
        { buildingType: eBuildingType.Watchtower } => eHarvestType.All,
        { Harvest: ResourceIds.Iron } => eHarvestType.Iron,
        { Harvest: ResourceIds.People } => eHarvestType.People,
        _ => eHarvestType.Food,
    };
}
