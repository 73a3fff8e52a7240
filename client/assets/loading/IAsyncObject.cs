namespace Tessaroon.Client;

/// <summary>Waits for loads and is told of each when it has ended, never in the frame that asked for it.</summary>
public abstract class IAsyncObject
{
    // The loads that this object waits for, ascending by priority. The last in the list is told first.
    private readonly List<AsyncLoadResult> waitResources = [];

    public virtual bool isReady => m_isReady;

    protected bool m_isReady { get; set; }

    public virtual void WaitforResource(AsyncLoadResult loadInfo, AsyncObjectQueue? theQueue = null)
    {
        waitResources.Insert(waitResources.FindLastIndex(other => other.m_loadPriority <= loadInfo.m_loadPriority) + 1, loadInfo);
        (theQueue ?? ResourcesManager.instance.theQueue).AddAyncObject(this);
        m_isReady = false;
    }

    /// <summary>True when nothing is left to wait for.</summary>
    public virtual bool UpdateforWait()
    {
        // Searched anew each time, because whoever is told may wait for more, or cancel.
        while (waitResources.FindLast(static each => each.isDone && each.AskedInFrame < Time.FrameCount) is { } ended)
        {
            waitResources.Remove(ended);
            EventHelper.Do(ended.m_state == LoadState.e_loaded ? updateForItem : updateForBadResource, ended);
        }
        return waitResources.Count == 0;
    }

    public virtual void CancelWaitResources(AsyncLoadResult loadInfo)
    {
        waitResources.Remove(loadInfo);
        m_isReady |= waitResources.Count == 0;
    }

    public virtual void CancelAllWaitResources()
    {
        waitResources.Clear();
        m_isReady = true;
    }

    public abstract void updateForItem(AsyncLoadResult loadInfo);

    public abstract void updateForBadResource(AsyncLoadResult loadInfo);
}
