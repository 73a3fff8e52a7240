namespace Tessaroon.Client;

/// <summary>What crafting and training share: a record for each building, its countdown and balloon, and the price of hurrying.</summary>
public abstract class WorkshopModel : ISessionState
{
    private readonly Dictionary<int, WorkshopRecord> records = [];

    /// <summary>The formulas that were seen under research anywhere, until they are collected.</summary>
    private readonly HashSet<int> m_ResearchIdList = [];

    /// <summary>The formulas of the list that was built last.</summary>
    private List<int> listed = [];

    protected static NotificationManager Events => NotificationManager.Instance;

    /// <summary>The step of the tutorial that waits for a batch to start.</summary>
    protected abstract int BatchGuideStep { get; }

    [Uncalled]
    public static int GetBuildingSkipCost(int count, int skipCost, int remainTime, int allTime) =>
        BatchTime.SkipCost(count, skipCost, remainTime, allTime);

    /// <summary>With the prices and times that hold in this building; null if the table lacks it.</summary>
    public abstract WorkshopFormula? FormulaOf(int buildingId, int sn);

    public WorkshopRecord? RecordOf(int buildingId) => records.GetValueOrDefault(buildingId);

    public BuildingTimeData? GetBuildingTimeData(int buildingId) => RecordOf(buildingId)?.Time;

    /// <summary>In milliseconds.</summary>
    public long GetBuildingRemianTime(int buildingId) => (RecordOf(buildingId)?.SecondsLeft ?? 0) * 1000L;

    public bool IsResearching(int craftId) => m_ResearchIdList.Contains(craftId);

    [Uncalled]
    public bool IsResearchComplete(int buildingId, int craftId) => RecordOf(buildingId)?.Message.unlockIds.Contains(craftId) ?? false;

    /// <summary>Until the server says that it is done, which may be a moment after the countdown's end.</summary>
    public bool IsWorking(int buildingId) => RecordOf(buildingId) is { FormulaInHand: > 0 };

    /// <summary>Whether the building is occupied by another formula than this one.</summary>
    public bool IsWorking(int buildingId, int buildId) => RecordOf(buildingId)?.Message is { } work
        && ((work.researchId > 0 && work.researchId != buildId) || (work.buildId > 0 && work.buildId != buildId));

    /// <summary>The gems that finish what is running, or 0.</summary>
    public int GetBuildingSkipCost(int buildingId) => RecordOf(buildingId) switch
    {
        { ResearchRuns: true } record => ResearchSkipCost(record),
        { BatchRuns: true } record => BatchSkipCost(record),
        _ => 0,
    };

    public void SCBuildingTimer(SCBuildingTimer message) =>
        SetBuildingTimer(int.CreateSaturating(message.id), message.type, message.leftTime, message.buildId);

    public void SetBuildingTimer(int buildingId, int type, long leftTime, int buildId)
    {
        if (RecordOf(buildingId) is not { } record) return;
        if (type == BatchTime.ResearchTimer)
        {
            record.Message.researchId = buildId;
            record.Message.researchLeftTime = leftTime;
        }
        if (type == BatchTime.BatchTimer)
        {
            record.Message.buildId = buildId;
            record.Message.leftTime = leftTime;
        }
        SetBuildingTimer(record);
        if (type == BatchTime.BatchTimer && GuideManager.Instance.Id == BatchGuideStep) GuideManager.Instance.Next();
    }

    /// <param name="show">Whether the workshop's window comes back after the shop.</param>
    public void GoShop(int buildingId, bool show) => GemShop.TellOfShortage(() =>
    {
        if (show && HomeModel.Instance.GetBuildingByBId(buildingId) is { } building) OpenWindow(building);
    });

    public void OnSessionEnded()
    {
        records.Clear();
        m_ResearchIdList.Clear();
        listed.Clear();
    }

    protected static void ShowBalloon(WorkshopRecord record) =>
        BuildingTipModel.Instance.SetFunctionBalloon(record.BuildingId, record.HasResult);

    protected abstract void OpenWindow(HomeBuildingData building);

    protected int ResearchSkipCost(WorkshopRecord record) =>
        FormulaOf(record.BuildingId, record.Message.researchId)?.GemsToFinishResearch(record.SecondsLeft) ?? 0;

    protected int BatchSkipCost(WorkshopRecord record) =>
        FormulaOf(record.BuildingId, record.Message.buildId)?.GemsToFinishBatch(record.SecondsLeft) ?? 0;

    protected void Store(IWorkshopMessage message)
    {
        var record = new WorkshopRecord(message);
        record.Time = GetBuildingTimeData(record.BuildingId) ?? record.Time;
        records[record.BuildingId] = record;
        SetBuildingTimer(record);
    }

    /// <summary>Notes the order of a window's list.</summary>
    protected void Remember(IEnumerable<int> formulas) => listed = [.. formulas];

    /// <summary>The place in that list of the formula that occupies the building, or 0.</summary>
    protected int IndexOfWork(int buildingId) => Math.Max(0, listed.IndexOf(RecordOf(buildingId)?.FormulaInHand ?? 0));

    /// <summary>False if that is not the building's research.</summary>
    protected bool CompleteResearch(int buildingId, int sn)
    {
        if (RecordOf(buildingId) is not { Message.researchId: > 0 } record || record.Message.researchId != sn) return false;
        record.Message.researchLeftTime = 0;
        SetBuildingTimer(record);
        return true;
    }

    /// <summary>A collected research holds in every building of the trade.</summary>
    protected void Unlock(int sn)
    {
        m_ResearchIdList.Remove(sn);
        foreach (var record in records.Values)
        {
            if (!record.Message.unlockIds.Contains(sn)) record.Message.unlockIds.Add(sn);

            // The times in the other records are old: counting from them anew would set their countdowns back.
            if (record.Message.researchId != sn) continue;
            record.Message.researchId = 0;
            record.Message.researchLeftTime = 0;
            SetBuildingTimer(record);
        }
    }

    /// <summary>The batch goes on with what its countdown has left, or is over when nothing waits either.</summary>
    protected void AfterCollecting(WorkshopRecord record)
    {
        record.Message.leftTime = GetBuildingRemianTime(record.BuildingId);
        if (record.Message is { leftTime: 0, ReadyCount: 0 }) record.Message.buildId = 0;
        SetBuildingTimer(record);
    }

    /// <summary>Asks for the gems before it sends the request, which carries no price.</summary>
    protected void OfferToFinish(int buildingId, bool show, msg_base request)
    {
        var price = GetBuildingSkipCost(buildingId);
        if (price < 1) return;
        if (PlayerModel.Instance.Gem < price)
        {
            GoShop(buildingId, show);
            return;
        }

        var question = new Window_TwiceTokenConfirmScript.Param(
            Action_Confirm: () => Net.Send(request, true), NeedGemNum: price, PriceNow: () => GetBuildingSkipCost(buildingId));
        WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirm, question);
    }

    /// <summary>The countdown of a batch starts with the unit in hand, whose progress the bar over the building shows.</summary>
    private void SetBuildingTimer(WorkshopRecord record)
    {
        var remain = 0;
        var single = 0;
        var allTime = 0;
        if (record.ResearchRuns)
        {
            m_ResearchIdList.Add(record.Message.researchId);
            remain = single = int.CreateSaturating(record.Message.researchLeftTime / 1000);
            allTime = FormulaOf(record.BuildingId, record.Message.researchId)?.Research.Seconds ?? remain;
        }
        else if (record.BatchRuns)
        {
            remain = int.CreateSaturating(record.Message.leftTime / 1000);
            var unit = FormulaOf(record.BuildingId, record.Message.buildId)?.Seconds ?? Math.Max(1, remain);
            single = BatchTime.LeftOfUnit(remain, unit);
            allTime = unit * Math.Max(1, BatchTime.UnitsIn(remain, unit));
        }

        record.Time.endTime = PlayerInfoModel.Instance.CurrentTimestamp + remain;
        record.Time.startTime = record.Time.endTime - allTime;
        BuildingTipModel.Instance.SetFunctionTime(record.BuildingId, single, remain, allTime, "", null);
        ShowBalloon(record);
    }
}
