namespace Tessaroon.Server;

/// <summary>One workshop during one change: its research and its batch, the same for both trades.</summary>
internal sealed class Workbench(Player player, Building building, Trade trade)
{
    private readonly Workshop shop = building.Workshop ??= new();

    /// <exception cref="Refusal">The player has no such workshop of this trade.</exception>
    public static Workbench Of(Player player, int buildingId, Trade trade)
    {
        var building = player.Get<City>().Find(buildingId);
        Refusal.Unless(Trade.Of(building) == trade, BuildingRefusals.Unknown);
        return new(player, building, trade);
    }

    /// <param name="withGems">Gems make up for what is missing.</param>
    public void StartResearch(int sn, bool withGems = false)
    {
        var research = FormulaToStart(sn).Research;
        Refusal.Unless(!trade.Known(player).Contains(sn), WorkshopRefusals.Known);
        var isElsewhere = player.Get<City>().Standing.Any(each => Trade.Of(each) == trade && each.Workshop?.ResearchSn == sn);
        Refusal.Unless(!isElsewhere, WorkshopRefusals.Elsewhere);
        Pay(research.Resource, research.Cost, withGems);
        shop.ResearchSn = sn;
        shop.Due = player.Now + (research.Seconds * 1000L);
        player.SetTimer(new WorkDue(building.Id), shop.Due);
        ReportTime(BatchTime.ResearchTimer, sn, shop.ResearchLeft(player.Now));
    }

    /// <summary>As with builders, work that has ended meanwhile is no reason to refuse, and costs nothing.</summary>
    public void HurryResearch()
    {
        Refusal.Unless(shop.ResearchSn > 0, WorkshopRefusals.Idle);
        player.Pay(ResourceIds.Gems, FormulaOf(shop.ResearchSn).GemsToFinishResearch(AsShown(shop.ResearchLeft(player.Now))));
        shop.Due = player.Now;
        player.CancelTimer(new WorkDue(building.Id));
        CatchUp();
    }

    public void CollectResearch()
    {
        Refusal.Unless(shop.ResearchSn > 0, WorkshopRefusals.NothingReady);

        // The client calls a research done by its own countdown.
        Refusal.Unless(AsShown(shop.ResearchLeft(player.Now)) == 0, WorkshopRefusals.NothingReady);
        trade.Known(player).Add(shop.ResearchSn);
        player.Push(trade.ResearchCollected(shop.ResearchSn));
        player.CancelTimer(new WorkDue(building.Id));
        shop.ResearchSn = 0;
    }

    /// <param name="withGems">Gems make up for the first resource that is short, which is the one that the client has offered.</param>
    public void StartBatch(int sn, int count, bool withGems = false)
    {
        var formula = FormulaToStart(sn);
        Refusal.Unless(trade.Known(player).Contains(sn), WorkshopRefusals.NotResearched);
        trade.RequireStaff(building);
        Refusal.Unless(count > 0);
        Add(formula, count, withGems);
        shop.BatchSn = sn;
        shop.UnitTime = formula.Seconds * 1000L;
        shop.Due = player.Now + shop.UnitTime;
        Reschedule();
    }

    /// <param name="count">The unfinished units that there shall be. 0 stops the batch; what is finished stays.</param>
    public void ChangeCount(int count)
    {
        Refusal.Unless(count >= 0);
        Refusal.Unless(shop.Units > 0, WorkshopRefusals.Idle);
        var formula = FormulaOf(shop.BatchSn);
        if (count > shop.Units) Add(formula, count - shop.Units, withGems: false);
        else Remove(formula, shop.Units - count);

        Reschedule();
        if (count == 0) player.Push(trade.Stopped(building.Id, formula.Sn));
    }

    /// <inheritdoc cref="HurryResearch"/>
    public void HurryBatch()
    {
        Refusal.Unless(shop.BatchSn > 0, WorkshopRefusals.Idle);
        player.Pay(ResourceIds.Gems, FormulaOf(shop.BatchSn).GemsToFinishBatch(AsShown(shop.BatchLeft(player.Now))));
        Finish(shop.Units);
    }

    public void Collect()
    {
        Refusal.Unless(shop.Ready.Count > 0, WorkshopRefusals.NothingReady);
        shop.Ready.RemoveRange(0, trade.HandOut(player, building, shop.Ready));
        Reschedule();
    }

    /// <summary>Finishes all that is due by now in one step, however long the server has slept.</summary>
    public void CatchUp()
    {
        if (shop.ResearchSn > 0) player.Push(trade.ResearchComplete(building.Id, shop.ResearchSn));
        else if (shop.Units > 0) Finish((int)Math.Min(shop.Units, ((player.Now - shop.Due) / shop.UnitTime) + 1));
    }

    /// <summary>The client counts in whole seconds and may be one short. Nobody pays more than they were shown.</summary>
    private static int AsShown(long millisecondsLeft) => (int)Math.Max(0, (millisecondsLeft / 1000) - 1);

    private WorkshopFormula FormulaOf(int sn) =>
        trade.FormulasOf(building).FirstOrDefault(formula => formula.Sn == sn) ?? throw new Refusal(WorkshopRefusals.NoSuchFormula);

    private WorkshopFormula FormulaToStart(int sn)
    {
        var formula = FormulaOf(sn);
        Refusal.Unless(building.Job is null, BuildingRefusals.Busy);
        Refusal.Unless(building.Row.level >= formula.Level, WorkshopRefusals.LevelTooLow);
        Refusal.Unless(!shop.IsInUse, WorkshopRefusals.InUse);
        return formula;
    }

    private void Pay(int resource, long amount, bool withGems)
    {
        if (withGems) player.PayWithGems(resource, amount);
        else player.Pay(resource, amount);
    }

    private void Add(WorkshopFormula formula, int units, bool withGems)
    {
        Refusal.Unless(units <= BatchTime.MostUnits - shop.Units - shop.Ready.Count, WorkshopRefusals.Full);
        foreach (var (item, count) in formula.Items)
        {
            player.TakeItem(item, count * units);
        }

        var firstShort = formula.Resources.FirstOrDefault(each => player.Amount(each.Id) < (long)each.Count * units);
        foreach (var (resource, amount) in formula.Resources)
        {
            Pay(resource, (long)amount * units, withGems && resource == firstShort.Id);
        }

        shop.Units += units;
    }

    /// <summary>Their price comes back as far as the stores hold it; the client warns of that.</summary>
    private void Remove(WorkshopFormula formula, int units)
    {
        var resources = formula.Resources.Select(each => Reward.Resource(each.Id, each.Count * units));
        var items = formula.Items.Select(each => Reward.Item(each.Id, each.Count * units));
        player.Grant(resources.Concat(items), RewardSource.Refund);
        shop.Units -= units;
    }

    private void Finish(int units)
    {
        var made = trade.Make(player, building, units);
        shop.Ready.AddRange(made);
        shop.Units -= units;
        shop.Due += units * shop.UnitTime;
        Reschedule();
        if (units > 0) player.Push(trade.Made(building.Id, shop.BatchSn, made));
    }

    /// <summary>After every change of the batch. It keeps its formula until the last unit is collected.</summary>
    private void Reschedule()
    {
        if (shop.Units > 0)
        {
            player.SetTimer(new WorkDue(building.Id), shop.Due);
        }
        else
        {
            player.CancelTimer(new WorkDue(building.Id));
            shop.BatchSn = shop.Ready.Count > 0 ? shop.BatchSn : 0;
        }

        building.HoldsHeroUntil = shop.BatchEnd;
        ReportTime(BatchTime.BatchTimer, shop.BatchSn, shop.BatchLeft(player.Now));
    }

    private void ReportTime(int type, int sn, long left) =>
        player.Push(new SCBuildingTimer { id = building.Id, type = type, buildId = sn, leftTime = left });

    /// <summary>The timer of a research, or of the unit in hand.</summary>
    internal sealed record WorkDue(int Building);
}
