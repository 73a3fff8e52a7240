namespace Tessaroon.Client;

/// <summary>The player's sleepwalker guests by their id.</summary>
public sealed class ZombieModel : DataDictionary<long, ZombieData>
{
    public static ZombieModel Instance => Singleton<ZombieModel>.Instance;

    public void ClearNewState() => Array.ForEach(All, zombie => zombie.ClearNewState());

    public int GetAllNewCout() => All.Count(zombie => zombie.IsNew);

    /// <summary>Keeps the countdown over the Snooze House on the guest who wakes up next.</summary>
    public void ShowNextWaking(int buildingId)
    {
        ZombieData? next = null;
        foreach (var (_, guest) in this)
        {
            if (guest.LeftTime > 0 && guest.LeftTime < (next?.LeftTime ?? int.MaxValue)) next = guest;
        }

        // With a better house the last one may wake up ahead of his countdown.
        var left = next?.LeftTime ?? 0;
        var allTime = next?.ConfigZombie?.time ?? 0;
        var now = PlayerInfoModel.Instance.CurrentTimestamp;
        var shownEnd = BuildingTipModel.Instance.IsCountDown(buildingId, out var countdown) ? countdown.endTime : now;
        if (shownEnd != now + left)
            BuildingTipModel.Instance.SetFunctionTime(buildingId, left, left, allTime, BuildingTimeData.Asleep, action: null);
    }
}
