namespace Tessaroon.Client;

/// <summary>One building of the player: where it stands, what it is, its work and its stock. Times are server seconds.</summary>
public sealed class HomeBuildingData
{
    private const int HarvestPause = 20;

    public int gridId, buildingId;
    public eBuildingType buildingType;
    public int level;

    /// <summary>Stays 0: the ring is withheld from a building whose record names the plot kind <c>Other</c>.</summary>
    public eBuildingGrid gridType;

    /// <summary>Null if the server names a row that the table lacks.</summary>
    public ConfBuilding? config;

    public int timerEndTime, timerTotalTime;
    public int collected, resReapTime, resClickReapTime;
    public ConfBuildingClass? confBuildingClass;

    /// <summary>The stored building that the running conversion leads to.</summary>
    public int targetBuildingId;

    public long heroId;

    public eBuildingState State { get; set; }

    public string name => GameText.Of(config?.name);
    public string icon => config?.buildingIcon ?? "";
    public int buildingClass => config?.buildingClass ?? 0;
    public bool IsBusy => State is eBuildingState.Upgrade or eBuildingState.Construct or eBuildingState.Convert;
    public bool IsRelocate => config is not null && Abilities.CanMove(config);
    public bool IsResBuilding => Harvest > 0;

    /// <summary>One of <see cref="ResourceIds"/>, or 0 for a building from which nothing is collected.</summary>
    public int Harvest => config is null ? 0 : Abilities.Harvest(config);

    /// <summary>Whether a conversion makes it do the same, only better. A Forge would give up its recipes.</summary>
    public bool HasBetterKind => confBuildingClass is { buildingRank: 1 } && buildingType != eBuildingType.Forge;

    /// <summary>Grows between the server's reports only while a hero is in charge.</summary>
    public int CurrentCollect
    {
        get => heroId < 1 ? collected : Output.With(HeroInCharge).After(collected, Now - resReapTime);
        set
        {
            collected = value;
            resReapTime = Now;
        }
    }

    public int MaxStoredResource => Output.Capacity;

    /// <summary>Whether the stock is worth a balloon.</summary>
    public bool IsHarvest => IsShowCollectBtn
        && (Harvest == ResourceIds.People || (Now - resClickReapTime > HarvestPause && HoldsPercent(10)));

    public bool IsShowCollectBtn => State == eBuildingState.Idle && CurrentCollect > 0;
    public bool IsResFull => IsShowCollectBtn && HoldsPercent(99);
    public float ResourceFullRemainTime => Output.SecondsUntilFull(CurrentCollect);

    /// <summary>The gems that finish the running work now.</summary>
    public int JumpCDGem
    {
        get
        {
            if (State == eBuildingState.Convert && Conversion is { } conversion) return conversion.SkipCost;
            var skipCost = State is eBuildingState.Construct or eBuildingState.Upgrade ? config?.skipCost ?? 1 : 1;
            return new Work { Seconds = timerTotalTime, SkipCost = skipCost }.GemsToFinish(timerEndTime - Now);
        }
    }

    /// <summary>What stands here when the running work is done.</summary>
    internal HomeBuildingData Outcome => State == eBuildingState.Convert && Target is { config: not null } target ? target : this;

    /// <summary>The running conversion, if the server has named its result. A new one waits in the store at level 0.</summary>
    internal Work? Conversion =>
        Target is { } target && HomeModel.Instance.GetConfConvertBuilding(buildingType, target.buildingClass) is { } row
            ? Work.ToConvert(row, bringsBack: target.level > 0)
            : null;

    private HomeBuildingData? Target => HomeModel.Instance.GetBackupBuildingByBId(targetBuildingId);

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    private Production Output => config is null ? default : Production.Of(config);

    private ConfHeroFunction? HeroInCharge =>
        HeroModel.Instance.Find(heroId) is { } hero ? Production.InCharge(hero.ConfContract, ConfHeroFunction.array) : null;

    /// <summary>An hourly rate with the bonus of the hero who is in charge of that building.</summary>
    [Uncalled]
    public static int GetNewSpeed(int buildingId, int speed) =>
        new Production { PerHour = speed }.With(HomeModel.Instance.GetBuildingByBId(buildingId)?.HeroInCharge).PerHour;

    /// <summary>Timers, stock and hero stay as they are.</summary>
    public void SetBuilding(DCommonBuilding data)
    {
        gridId = data.id;
        buildingId = data.buildingId;
        config = ConfBuilding.Get(data.confId);
        State = (eBuildingState)data.status;
        if (config is null)
        {
            Log.Error($"The building {buildingId} has the row {data.confId}, which the table lacks");
            return;
        }

        buildingType = (eBuildingType)buildingClass;
        level = config.level;
        confBuildingClass = ConfBuildingClass.Get(buildingClass);
    }

    public bool CheckBuildingTypeOpen() => confBuildingClass?.close != 1;

    public void SetResource(int collect) => CurrentCollect = collect;

    public void SetClickReapTime() => resClickReapTime = Now;

    private bool HoldsPercent(int percent) => CurrentCollect * 100L >= (long)MaxStoredResource * percent;
}
