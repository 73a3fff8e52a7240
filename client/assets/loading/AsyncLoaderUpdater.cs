namespace Tessaroon.Client;

/// <summary>Runs the loads of one loader, a limited number at once and the more urgent first.</summary>
public sealed class AsyncLoaderUpdater
{
    private readonly List<AsyncLoadResult> waitToLoad = [];
    private readonly List<AsyncLoadResult> loadingList = [];
    private readonly StopwatchItem budget = new(StopwatchUseType.TwoThirdOfTheFrame, start: false);

    public int maxLoadingCnt { get; set; } = 30;

    /// <summary>Starts a load; false fails it.</summary>
    public required Func<AsyncLoadResult, bool> doLoad { get; set; }

    /// <summary>Asked each frame whether a load has ended; if so, it has set the state.</summary>
    public required Func<AsyncLoadResult, bool> updateLoadRet { get; set; }

    public Action<AsyncLoadResult>? addToCache { get; set; }
    public Action<AsyncLoadResult>? onLoadFailed { get; set; }

    public void insertWait(AsyncLoadResult loader)
    {
        loader.m_state = LoadState.e_waiting;
        waitToLoad.Insert(waitToLoad.FindLastIndex(other => other.m_loadPriority >= loader.m_loadPriority) + 1, loader);
    }

    public AsyncLoadResult? GetLoadingLoadInfo(string path) =>
        loadingList.Concat(waitToLoad).FirstOrDefault(load => load.m_relativeFile == path);

    public void OnUpdate()
    {
        while (loadingList.Count < maxLoadingCnt && waitToLoad is [var next, ..])
        {
            waitToLoad.RemoveAt(0);
            next.m_state = LoadState.e_loading;
            if (doLoad(next)) loadingList.Add(next);
            else Fail(next);
        }

        // Ending a load builds its objects. What has arrived together is spread over the next frames.
        budget.ResetAndStart();
        for (var i = 0; i < loadingList.Count && !budget.CheckTimeOver(); i++)
        {
            var load = loadingList[i];
            if (!updateLoadRet(load)) continue;
            loadingList.RemoveAt(i--);
            if (load.m_state == LoadState.e_loaded) addToCache?.Invoke(load);
            else Fail(load);
        }
    }

    private void Fail(AsyncLoadResult load)
    {
        load.m_state = LoadState.e_invalid;
        onLoadFailed?.Invoke(load);
        Log.Error($"load asset failed ! path : {load.m_relativeFile}");
    }
}
