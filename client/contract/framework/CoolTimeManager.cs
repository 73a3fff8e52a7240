/*
 * Each fixed step reports the time left of every listed cool-down and then finishes those whose
 * time is up. Both the list and the IsListed flags change only under the lock on the list. That
 * lock is re-entrant, so a callback that runs inside Tick can add or remove cool-downs on the same
 * thread.
 */
namespace Tessaroon.Client;

/// <summary>Runs cool-downs on the fixed step. Once it exists, any thread may add and remove them, and so may their callbacks.</summary>
public sealed class CoolTimeManager : Singleton<CoolTimeManager>
{
    private const int UsualCount = 1000;

    private readonly List<CoolTimeInfo> coolTimeInfoList = new(UsualCount);
    /// <summary>
    /// A copy of the list for one step, so that callbacks can change the list while it is being
    /// walked.
    /// </summary>
    private readonly List<CoolTimeInfo> walked = new(UsualCount);

    public CoolTimeManager() => RunTimer.Instance.OnFixedUpdate += Tick;

    public CoolTimeInfo AddCoolTimeEvent(float coolTime, Action? onComplete, IOwner? owner = null)
    {
        var info = new CoolTimeInfo { CoolTime = coolTime, OnComplete = onComplete, Owner = owner };
        AddCoolTimeEvent(info);
        return info;
    }

    public void AddCoolTimeEvent(CoolTimeInfo? coolTimeInfo)
    {
        if (coolTimeInfo is null)
        {
            Log.Error("CoolTimeInfo == null");
            return;
        }

        lock (coolTimeInfoList)
        {
            // Adding a listed cool-down again neither restarts nor doubles it.
            if (coolTimeInfo.IsListed) return;
            coolTimeInfo.StartTimeMark = coolTimeInfo.Clock;
            coolTimeInfo.LoopTimes = 1;
            coolTimeInfo.IsListed = true;
            coolTimeInfoList.Add(coolTimeInfo);
        }
    }

    public void RemoveCoolTimeEvent(CoolTimeInfo? coolTimeInfo)
    {
        lock (coolTimeInfoList)
        {
            if (coolTimeInfo is not null && coolTimeInfoList.Remove(coolTimeInfo)) coolTimeInfo.IsListed = false;
        }
    }

    private void Tick()
    {
        lock (coolTimeInfoList)
        {
            walked.AddRange(coolTimeInfoList);
            foreach (var info in walked)
                if (StillRuns(info)) EventHelper.Do(info.OnTime, Math.Max(info.Remaining, 0));
            // The time is read again here because an OnTime callback may have altered or removed
            // the cool-down.
            foreach (var info in walked)
                if (info.Remaining < 0 && StillRuns(info)) Finish(info);
            walked.Clear();
        }
    }

    private bool StillRuns(CoolTimeInfo info)
    {
        if (info.Owner is { IsDestroyed: true }) RemoveCoolTimeEvent(info);
        return info.IsListed;
    }

    private void Finish(CoolTimeInfo info)
    {
        // The start mark stays, so periods do not drift: with a CoolTime of 2, a finish at 4.1
        // seconds leaves 2 * 3 - 4.1 = 1.9.
        if (info.IsLoop) info.LoopTimes++;
        else RemoveCoolTimeEvent(info);
        // Called after the removal, so the callback can add the same cool-down again.
        EventHelper.Do(info.OnComplete);
    }
}
