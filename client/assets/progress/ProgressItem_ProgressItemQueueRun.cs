/*
 * Play listens to the item at one index and starts it; when that item reports Finished, the next
 * index is played. Item progress is turned into a share of the whole by weight. Past the last item
 * the queue reports 1 and leaves the Finished status to a fixed update.
 */
namespace Tessaroon.Client;

/// <summary>Runs items one after the other and reports one weighted progress. It finishes on a fixed step after the last.</summary>
public sealed class ProgressItem_ProgressItemQueueRun : ProgressItemBase
{
    private ProgressItemRunItem[] runItems = [];
    private int nowRunIndex;

    private ProgressItemRunItem? Running => runItems.ElementAtOrDefault(nowRunIndex);

    public void SetProgressData(params ProgressItemRunItem[] runItems)
    {
        // One bad entry rejects the whole array. Weights above 0 also keep the sum that
        // ItemProgressChanged divides by above 0.
        if (runItems.Select(FaultOf).OfType<string>().FirstOrDefault() is { } fault)
            EventHelper.DoException($"进度项初始化失败,{fault}");
        else this.runItems = runItems;
    }

    protected override void start() => Play(0);

    protected override void stop()
    {
        // With autoDispose the status change in Stop has already disposed the queue and emptied
        // runItems, so nothing is left to stop here.
        if (Running?.ProgressItem is not { } item) return;
        StopListening(item);
        item.Stop();
    }

    protected override void dispose()
    {
        foreach (var runItem in runItems) runItem.ProgressItem.Dispose();
        runItems = [];
    }

    /// <summary>
    /// Only reports, because the base would set Finished as soon as the progress is 1.
    /// </summary>
    protected override void setProgress(float value) => Report(value);

    private static string? FaultOf(ProgressItemRunItem? runItem) => runItem switch
    {
        null => "runItems[i] = null",
        { ProgressItem: null } => "runItems[i].ProgressItem = null",
        { Weights: 0 } => "runItems[i].Weights == 0",
        _ => null,
    };

    private void Play(int index)
    {
        nowRunIndex = index;
        if (!IsRunning) return;
        if (Running?.ProgressItem is { } item)
        {
            // Listening comes before Start, since an item with nothing to do finishes inside that
            // call.
            item.OnStatusChange += ItemStatusChanged;
            item.OnProgressChange += ItemProgressChanged;
            item.Start(autoDispose: true);
            return;
        }

        setProgress(ProgressMaxValue);
        RunTimer.Instance.OnFixedUpdate += Finish;
    }

    private void Finish()
    {
        // Removed first so that it runs once. If the queue was stopped meanwhile, setStatus
        // ignores the step back to Finished.
        RunTimer.Instance.OnFixedUpdate -= Finish;
        setStatus(ProgressItemStatus.Finished);
    }

    private void ItemStatusChanged(ProgressItemBase item)
    {
        if (item.Status != ProgressItemStatus.Finished) return;
        StopListening(item);
        Play(nowRunIndex + 1);
    }

    private void ItemProgressChanged(ProgressItemBase item)
    {
        if (Running is not { } running) return;
        var finished = runItems.Take(nowRunIndex).Sum(each => each.Weights);
        // With weights 2 and 3 and the second item at 0.5, this is (0.5 * 3 + 2) / 5 = 0.7.
        setProgress((item.Progress * running.Weights + finished) / runItems.Sum(each => each.Weights));
    }

    private void StopListening(ProgressItemBase item)
    {
        item.OnStatusChange -= ItemStatusChanged;
        item.OnProgressChange -= ItemProgressChanged;
    }
}
