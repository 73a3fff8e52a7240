namespace Tessaroon.Client;

/// <summary>The bread and iron that the watchtower makes, counted on from the server's last report. Times are server seconds.</summary>
public sealed class WatchtowerModel : Singleton<WatchtowerModel>, ISessionState
{
    private const int OutpostLevel = 4;

    private readonly HashSet<int> completeOutposts = [];
    private int buildingId, collectFood, collectIron, lastCollectTime;

    public int nextCollectTime { get; private set; }

    public HomeBuildingData? WatchtowerBuildingData => HomeModel.Instance.GetBuildingByBId(buildingId);
    public bool WatchtowerValid => WatchtowerBuildingData is { State: not eBuildingState.Construct };
    public int CompleteOutpostsCount => completeOutposts.Count;

    /// <summary>What the outposts add to both rates, in percent.</summary>
    public int OutpostsPercent => Outposts?.star1MaxLevel ?? 0;

    [Uncalled] public float OutpostsAdd => 1 + OutpostsPercent * 0.01f;
    public int FoodPerHour => Food.PerHour;
    public int IronPerHour => Iron.PerHour;
    public int FoodStore => Food.Capacity;
    public int IronStore => Iron.Capacity;
    public int CurrentCollectFood => Grown(Food, collectFood);
    public int CurrentCollectIron => Grown(Iron, collectIron);

    /// <summary>Whether the player may collect again.</summary>
    public bool IsHarvest => nextCollectTime <= Now;

    public bool IsResFull => IsIdle && IsFull(CurrentCollectFood, FoodStore) && IsFull(CurrentCollectIron, IronStore);

    /// <summary>Seconds until both stores are full.</summary>
    public float ResourceFullRemainTime =>
        IsIdle ? Math.Max(Food.SecondsUntilFull(CurrentCollectFood), Iron.SecondsUntilFull(CurrentCollectIron)) : 0;

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    private ConfOutpostsAdd? Outposts => ConfOutpostsAdd.Get(CompleteOutpostsCount);
    private Production Food => WatchtowerBuildingData?.config is { } row ? Production.First(row).With(Outposts) : default;
    private Production Iron => WatchtowerBuildingData?.config is { } row ? Production.Second(row).With(Outposts) : default;
    private bool IsIdle => WatchtowerBuildingData is { State: eBuildingState.Idle };

    public void SCBuildingWatchTower(SCBuildingWatchTower data)
    {
        buildingId = data.building?.buildingId ?? 0;
        collectFood = data.collectFood;
        collectIron = data.collectIron;
        lastCollectTime = (int)(data.lastCollectTime / 1000);
        nextCollectTime = GameConstants.WATCHTOWER_COLLECT_RES_TIME.Value + (int)(data.lastPlayerCollectTime / 1000);
    }

    /// <summary>The answer to a collect, which comes once for bread and once for iron.</summary>
    public void SCBuildingCurrencyChanged(SCBuildingCurrencyChanged data)
    {
        var type = (eHarvestType)data.currencyId;
        var store = type == eHarvestType.Food ? FoodStore : IronStore;
        if (data.amount > 0) HomeModel.AnnounceHarvest(type, int.CreateSaturating(data.amount), buildingId, store);

        // The other stock counts on from the same moment, and must keep what it has gained.
        Settle();
        if (type == eHarvestType.Food) collectFood = int.CreateSaturating(data.remain);
        if (type == eHarvestType.Iron) collectIron = int.CreateSaturating(data.remain);
        HomeModel.Instance.CheckResourceFullTip(type, data.remain > 0);
    }

    /// <summary>Keeps what has been made so far and counts on from now. It comes before a relic starts or ends.</summary>
    public void Settle()
    {
        collectFood = CurrentCollectFood;
        collectIron = CurrentCollectIron;
        lastCollectTime = Now;
    }

    public void SetCompleteOutposts(int levelId)
    {
        if (ConfLevelInfo.Get(levelId) is { type: OutpostLevel }) completeOutposts.Add(levelId);
    }

    public new void Clear() => buildingId = collectFood = collectIron = lastCollectTime = nextCollectTime = 0;

    public void OnSessionEnded()
    {
        Clear();
        completeOutposts.Clear();
    }

    private static bool IsFull(long stock, long store) => store > 0 && stock * 100 >= store * 99;

    private int Grown(Production goods, int stock)
    {
        var since = (long)lastCollectTime;
        if (ItemModel.Instance.GetAddItemRes() is { } relic && ConfItem.Get(relic.sn) is { } item && relic.expireTime / 1000 > since)
        {
            var until = Math.Min(Now, relic.expireTime / 1000);
            stock = goods.DoubledFor(item.p1).After(stock, until - since);
            since = until;
        }

        return Math.Clamp(goods.After(stock, Now - since), 0, goods.Capacity);
    }
}
