using System.Collections;

namespace Tessaroon.Client;

/// <summary>Readies the client for play: the first templates, all tables, the patch, and the windows that must open at once.</summary>
public sealed class BeforInGameLoadManager : Singleton<BeforInGameLoadManager>
{
    private const float TemplateShare = 0.7f;

    private static readonly string[] Templates = ["Windows_MainUI/Windows_MainUI", "WorldMap/Screen_WorldMap", "Guide/Window_GuideDialog"];

    private static readonly int[] Windows =
    [
        WindowType.Window_BattleResult, WindowType.Window_EditTeam, WindowType.WINDOW_HEROLIST, WindowType.Window_HeroLevelUpResult,
        WindowType.Window_HeroAnimation, WindowType.Window_PvpBattleResult, WindowType.Window_AllianceTitanHuntResult,
        WindowType.Window_BattlePass,
    ];

    private Action<float>? onProgressChange;
    private Action? onFinished;
    private bool isRunning;

    /// <summary>From the start of a load until <see cref="Unload"/>.</summary>
    public bool isLoad { get; private set; }

    /// <summary>How many of the first templates had to be downloaded, and how many of those have arrived.</summary>
    public (int Arrived, int All) Downloads { get; private set; }

    /// <summary>A call during a load joins it; one after it is only told, in the next frame, that all is done.</summary>
    public void Load(Action<float>? onProgressChange, Action? onFinished)
    {
        if (isLoad && !isRunning)
        {
            MainThread.Post(this, () => EventHelper.Do(onFinished));
            return;
        }

        this.onProgressChange += onProgressChange;
        this.onFinished += onFinished;
        isLoad = true;
        if (!isRunning) handleOnHotfixInit();
    }

    [Uncalled]
    public void Unload() => isLoad = false;

    private static ITable? TableNamed(string name)
    {
        var table = ConfFact.GetTable($"Conf{name}");
        if (table is null) Log.Error($"找不到配置类:{name}");
        return table;
    }

    private void handleOnHotfixInit()
    {
        isRunning = true;

        // Loading ahead only saves time later: a view that this content does not have is no error.
        var templates = NeedLoadAssetsItem.GetOne();
        templates.AssetType = AssetType.GameUI;
        templates.FileNames.AddRange(Templates.Where(name => LoadAssetManager.Instance.Contains(name, AssetType.GameUI)));

        var loading = new ProgressItem_LoadAssetsAsync([templates], (arrived, all) => Downloads = (arrived, all));
        var queue = new ProgressItem_ProgressItemQueueRun();
        queue.SetProgressData(new ProgressItemRunItem(2, loading));
        queue.OnProgressChange = _ => EventHelper.Do(onProgressChange, queue.Progress * TemplateShare);
        queue.OnStatusChange = _ =>
        {
            if (queue.Status == ProgressItemStatus.Finished) RunTimer.Instance.StartRoutine(StartLoadExcelData());
        };

        // With nothing to wait for, the queue would report inside the call that asked.
        MainThread.Post(this, () => queue.Start());
    }

    /// <summary>The tables are read on other threads, each by itself, and their rows are there in a later frame.</summary>
    private IEnumerator StartLoadExcelData()
    {
        var (done, tableCount) = (0, ConfFact.totalList.Count);
        foreach (var name in ConfFact.totalList)
        {
            MainThread.Work(this, $"Reading the table {name}", () => TableNamed(name)?.ReadFiles(), putInPlace =>
            {
                putInPlace?.Invoke();
                done++;
            });
        }

        while (done < tableCount)
        {
            yield return Wait.NextFrame;
            Report();
        }

        Log.Info("[BeforInGameLoadManager] StartLoadExcelData");
        EventHelper.Do(hotMgr.ReleaseAll);
        EventHelper.Do(() => hotMgr.Init());
        var budget = new StopwatchItem(StopwatchUseType.TwoThirdOfTheFrame, start: true);
        foreach (var id in Windows)
        {
            EventHelper.Do(() => WindowManager.PreInitWindow(id));
            done++;
            if (!budget.CheckTimeOver()) continue;
            yield return Wait.NextFrame;
            Report();
            budget.ResetAndStart();
        }

        EventHelper.Do(onProgressChange, 1);
        yield return Wait.NextFrame;
        var finished = onFinished;
        isRunning = false;
        onProgressChange = null;
        onFinished = null;
        EventHelper.Do(finished);

        void Report() => EventHelper.Do(onProgressChange, TemplateShare + (1 - TemplateShare) * done / (tableCount + Windows.Length));
    }
}
