/*
 * Checks the progress items that carry out loads and report how far they are as a fraction up to
 * 1, and the loading before the game that ends with all tables read. An item gets its tasks and
 * callbacks first, is then started, and moves on only while the host is stepped. Tests that look
 * at an item after its end, or run it again, start it with autoDispose set to false.
 */
namespace Tessaroon.Client.Tests;

public sealed class ProgressTests : AssetTest
{
    private readonly List<float> reports = [];

    [Theory]
    [InlineData(LoadAssetMode.LocalAssetBundle)]
    [InlineData(LoadAssetMode.Editor)]
    public void The_pre_game_loading_reads_all_tables_and_a_second_caller_waits_for_it_too(LoadAssetMode mode)
    {
        Shell.Boot(mode);
        // Emptying the tables makes sure that ResLoaded can turn true only through the load under
        // test.
        foreach (var table in ConfFact.Tables) table.Clear();
        var finished = new List<bool>();
        // ResLoaded is read inside the callback, so the list shows whether the tables were there
        // at the moment each caller was told.
        BeforInGameLoadManager.Instance.Load(reports.Add, () => finished.Add(ConfFact.ResLoaded()));
        BeforInGameLoadManager.Instance.Load(null, () => finished.Add(ConfFact.ResLoaded()));
        Assert.Empty(reports);
        Host.StepUntil(() => finished.Count > 0);
        Host.Settle();

        Assert.Equal([true, true], finished);
        // Comparing the reports with their sorted copy shows that progress never falls back.
        Assert.Equal(reports.Order(), reports);
        Assert.Contains(0.7f, reports);
        Assert.Equal(1, reports[^1]);
        // The result window is loaded ahead, but no window may be open yet.
        Assert.True(WindowManager.GetWindow(WindowType.Window_BattleResult)!.IsLoaded);
        Assert.Empty(WindowManager.Navigator.ActiveWindows);

        BeforInGameLoadManager.Instance.Load(null, () => finished.Add(true));
        // With everything loaded the answer still comes in a later step, not from within the call,
        // so callers can rely on one order.
        Assert.Equal(2, finished.Count);
        Host.Step();
        Assert.Equal(3, finished.Count);
    }

    [Fact]
    public void A_queue_weighs_its_items_and_goes_on_after_a_failed_load()
    {
        Start();
        var second = Loading(AssetType.GameUI, PlainWindow.Template, "Nowhere", "Nowhere");
        var queue = new ProgressItem_ProgressItemQueueRun { OnProgressChange = item => reports.Add(item.Progress) };
        queue.SetProgressData(new(1, Loading(AssetType.Sound, "bell")), new(3, second));
        queue.Start(autoDispose: false);
        Host.StepUntil(() => queue.Status == ProgressItemStatus.Finished);

        // The weights 1 and 3 add up to 4, so the bell brings 1/4. The second item names Nowhere
        // twice but counts it once, which leaves two files worth 3/8 each: 0.25, 0.625, 1. A
        // failed file counts as done.
        Assert.Equal([0.25f, 0.625f, 1], reports);
        Assert.Equal(["Nowhere"], second.failedFileNames);
        Assert.Contains("handleOnLoadOneError========Nowhere", TakeErrors());
    }

    [Fact]
    public void A_stopped_queue_reports_nothing_more()
    {
        Start();
        var statuses = new List<ProgressItemStatus>();
        var queue = new ProgressItem_ProgressItemQueueRun { OnStatusChange = item => statuses.Add(item.Status) };
        queue.SetProgressData(new ProgressItemRunItem(1, Loading(AssetType.Sound, "bell")));
        queue.Start();
        queue.Stop();
        // The bell may still finish loading here, and that must change neither the status nor the
        // progress.
        Host.Settle();

        // Start was left to dispose of the item by itself, so Dispose follows Stop.
        Assert.Equal([ProgressItemStatus.Run, ProgressItemStatus.Stop, ProgressItemStatus.Dispose], statuses);
        Assert.Equal(0, queue.Progress);
    }

    [Fact]
    public void Single_tasks_count_what_is_loaded_at_once_and_can_be_run_again()
    {
        Start();
        Load(PlainWindow.Template);
        var item = new ProgressItem_LoadAssetsAsync2 { OnProgressChange = each => reports.Add(each.Progress) };
        foreach (var sound in new[] { "bell", "back" })
        {
            // ReInit has to come before the tasks are added, since it clears those of the last
            // round. The second round uses another sound, because the bell is loaded by then.
            item.ReInit();
            item.AddLoadTask(PlainWindow.Template, AssetType.GameUI);
            item.AddLoadTask(sound, AssetType.Sound);
            item.AddLoadTask(sound, AssetType.Sound);
            item.Start(autoDispose: false);
            Host.StepUntil(() => item.Status == ProgressItemStatus.Finished);
        }

        // Of three tasks one repeats another, which leaves two. The template is loaded already and
        // gives 0.5 at the start, and the sound brings 1.
        Assert.Equal([0.5f, 1, 0.5f, 1], reports);
    }

    [Fact]
    public void Instances_are_made_ahead_and_out_of_sight()
    {
        Start();
        // The blank first entry makes nothing but keeps its place in the results, so the toasts
        // are found at index 1.
        var item = new ProgressItem_CreateByTemplate(
            [new(), new() { AssetType = AssetType.GameUI, FileName = "Shell/Toast", UseCount = 2 }]);
        item.Start(autoDispose: false);
        Host.StepUntil(() => item.Status == ProgressItemStatus.Finished);

        Assert.All(item.CreateSceneObjects[1].SceneObjects,
            made => Assert.True(made is { ActiveInHierarchy: false, Name: "Toast(Clone)" }));
    }

    private static ProgressItem_LoadAssetsAsync Loading(AssetType type, params string[] names) =>
        new([new() { AssetType = type, FileNames = [.. names] }]);
}
