namespace Tessaroon.Client;

/// <summary>One formula seen from one building: its state, and the player's goods while plus and minus run ahead of the server.</summary>
/// <param name="changedEvent">Raised with this ledger whenever a unit is added or taken off.</param>
public abstract class WorkshopLedger(WorkshopModel model, string changedEvent)
{
    /// <summary>What the player has once the server has caught up: items by id, resources by name.</summary>
    private readonly Dictionary<int, long> items = [];

    private readonly Dictionary<string, long> tokens = [];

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

    public int ReadyCount => Record?.Message.ReadyCount ?? 0;

    /// <summary>How many more units the goods pay for.</summary>
    public int Affordable
    {
        get
        {
            var byItems = Formula.Items.Select(item => GetRemainItemNum(item.Id) / item.Count);
            var byResources = Formula.Resources.Select(resource => GetRemainTokenNum(NameOf(resource)) / resource.Count);
            return (int)byItems.Concat(byResources).Append(int.MaxValue).Min();
        }
    }

    /// <summary>The states of training have the same numbers.</summary>
    public CraftState State => Record switch
    {
        null => CraftState.None,
        _ when m_BuildingLevel < Formula.Level => CraftState.Lock,
        var record when record.Message.researchId == Formula.Sn => SecondsLeft < 1 ? CraftState.ResearchDone : CraftState.Researching,
        _ when model.IsResearching(Formula.Sn) => CraftState.ResearchWaiting,
        var record when !record.Message.unlockIds.Contains(Formula.Sn) => CraftState.Research,
        _ when model.IsWorking(BuildingId, Formula.Sn) => CraftState.Craft,
        { Message.buildId: > 0 } when SecondsLeft > 0 => CraftState.Crafting,
        { Message.ReadyCount: > 0 } => CraftState.CraftDone,
        _ => CraftState.Craft,
    };

    /// <summary>Asked anew each time, since the server replaces the record when anything about the building changes.</summary>
    private WorkshopRecord? Record => model.RecordOf(BuildingId);

    private static PlayerModel Player => PlayerModel.Instance;

    public long GetRemainItemNum(int itemId) => items.TryGetValue(itemId, out var count) ? count : ItemModel.Instance.GetItemNumber(itemId);

    public long GetRemainTokenNum(string tokenType) =>
        tokens.TryGetValue(tokenType, out var amount) ? amount : Player.GetTokForString(tokenType);

    /// <summary>Whether a store is full, so that a refund would be lost.</summary>
    public bool IsTokenMax() => tokens.Any(token => token.Value >= LimitOf(token.Key));

    /// <summary>Forgets what was counted here and takes goods and times from the models.</summary>
    public void InitTrainData() => Bind(BuildingId, m_BuildingLevel, Formula.Sn);

    /// <param name="state">-1 adds a unit to the batch, 1 takes one off, 0 only raises the event.</param>
    public void Change(int state)
    {
        foreach (var (item, count) in Formula.Items) items[item] += state * count;
        foreach (var resource in Formula.Resources)
        {
            var name = NameOf(resource);
            var room = Math.Max(0, LimitOf(name) - tokens[name]);
            tokens[name] += Math.Min(room, (long)state * resource.Count);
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
        items.Clear();
        tokens.Clear();
        foreach (var item in Formula.Items) items[item.Id] = ItemModel.Instance.GetItemNumber(item.Id);
        foreach (var (resource, _) in Formula.Resources) Track(resource, Player.GetTokForInt(resource));
    }

    protected void Track(int resource, long amount) => tokens[NameOf(resource)] = amount;

    private static string NameOf(Portion resource) => NameOf(resource.Id);

    private static string NameOf(int resource) => ConfGameResource.Get(resource)?.resType ?? "";

    private static long LimitOf(string token) => Player.StoreLimit(token) is > 0 and var limit ? limit : long.MaxValue;
}
