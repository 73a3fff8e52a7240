namespace Tessaroon.Client;

/// <summary>One formula seen from one building: its state, and the player's goods while plus and minus run ahead of the server.</summary>
/// <param name="changedEvent">Raised with this ledger whenever a unit is added or taken off.</param>
public abstract class WorkshopLedger(WorkshopModel model, string changedEvent)
{
    private readonly List<ItemData> goods = [];

    private int m_BuildingLevel;

    public WorkshopModel Model => model;

    public WorkshopFormula Formula { get; private set; } = null!;

    public int BuildingId { get; private set; }

    /// <summary>In server seconds, like <see cref="EndTime"/>.</summary>
    public int StartTime { get; private set; }

    public int EndTime { get; private set; }

    /// <summary>A heartbeat may set the clock back a little, which must not count as one more unit.</summary>
    public int SecondsLeft => Math.Max(0, EndTime - Math.Max(StartTime, PlayerInfoModel.Instance.CurrentTimestamp));

    /// <summary>The unfinished units of this formula's batch.</summary>
    public int Units => State == CraftState.Crafting ? BatchTime.UnitsIn(SecondsLeft, Formula.Seconds) : 0;

    /// <summary>Whether the server has last spoken of another number of units.</summary>
    public bool IsAhead => Units != BatchTime.UnitsIn(Record?.SecondsLeft ?? 0, Formula.Seconds);

    public int ReadyCount => Record?.Message.ReadyCount ?? 0;

    /// <summary>How many more units the goods pay for.</summary>
    public int Affordable => (int)goods.Select(good => good.CurNum / good.NeedNum).Append(int.MaxValue).Min();

    /// <summary>The states of training have the same numbers.</summary>
    public CraftState State => Record switch
    {
        null => CraftState.None,
        _ when m_BuildingLevel < Formula.Level => CraftState.Lock,
        var record when record.Message.researchId == Formula.Sn => SecondsLeft < 1 ? CraftState.ResearchDone : CraftState.Researching,
        _ when model.IsResearching(Formula.Sn) => CraftState.ResearchWaiting,
        var record when !record.Message.unlockIds.Contains(Formula.Sn) => CraftState.Research,
        _ when model.IsWorking(BuildingId, Formula.Sn) => CraftState.Craft,

        // The server's word on the last unit may come a moment after the countdown's end.
        { Message.buildId: > 0 } record when SecondsLeft > 0 || record.BatchRuns => CraftState.Crafting,
        { Message.ReadyCount: > 0 } => CraftState.CraftDone,
        _ => CraftState.Craft,
    };

    /// <summary>Asked anew each time, since the server replaces the record when anything about the building changes.</summary>
    private WorkshopRecord? Record => model.RecordOf(BuildingId);

    private static PlayerModel Player => PlayerModel.Instance;

    public long GetRemainItemNum(int itemId) =>
        goods.Find(good => good.Type is null && good.Id == itemId)?.CurNum ?? ItemModel.Instance.GetItemNumber(itemId);

    public long GetRemainTokenNum(string tokenType) =>
        goods.Find(good => good.Type == tokenType)?.CurNum ?? Player.GetTokForString(tokenType);

    /// <summary>Whether a store is full, so that a refund would be lost.</summary>
    public bool IsTokenMax() => goods.Exists(good => good.CurNum >= LimitOf(good));

    /// <summary>Forgets what was counted here and takes goods and times from the models.</summary>
    public void InitTrainData() => Bind(BuildingId, m_BuildingLevel, Formula.Sn);

    /// <param name="state">-1 adds a unit to the batch, 1 takes one off, 0 only raises the event.</param>
    public void Change(int state)
    {
        foreach (var good in goods)
        {
            var room = Math.Max(0, LimitOf(good) - good.CurNum);
            good.CurNum += Math.Min(room, (long)state * good.NeedNum);
        }

        EndTime -= state * Formula.Seconds;
        NotificationManager.Instance.Notify(changedEvent, this);
    }

    protected void Bind(int buildingId, int buildingLevel, int sn)
    {
        BuildingId = buildingId;
        m_BuildingLevel = buildingLevel;
        Formula = model.FormulaOf(buildingId, sn) ?? throw new KeyNotFoundException($"The table has no formula {sn}.");
        StartTime = Record?.Time.startTime ?? 0;
        EndTime = Record?.Time.endTime ?? 0;
        goods.Clear();
        foreach (var (id, count) in Formula.Items)
        {
            goods.Add(new() { Id = id, CurNum = ItemModel.Instance.GetItemNumber(id), NeedNum = count });
        }

        foreach (var (id, count) in Formula.Resources) Track(id, count, Player.GetTokForInt(id));
    }

    protected void Track(int resource, int needed, long amount)
    {
        var name = ConfGameResource.Get(resource)?.resType ?? "";
        goods.RemoveAll(good => good.Type == name);
        goods.Add(new() { Type = name, CurNum = amount, NeedNum = needed });
    }

    private static long LimitOf(ItemData good) => Player.StoreLimit(good.Type) is > 0 and var limit ? limit : long.MaxValue;

    /// <summary>Something that the formula takes: an item by its id, or a resource by its name.</summary>
    public sealed class ItemData
    {
        public int Id { get; init; }

        /// <summary>Null for an item.</summary>
        public string? Type { get; init; }

        /// <summary>What the player has once the server has caught up.</summary>
        public long CurNum { get; set; }

        /// <summary>What one unit takes.</summary>
        public int NeedNum { get; init; }
    }
}
