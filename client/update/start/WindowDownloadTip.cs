/*
 * Keeps a download notice hidden until a wait has run out. StartDownload hides the object and sets
 * a timer that activates it; StopCheck hides it and removes that timer, so a call before the
 * timeout keeps it from appearing. Once active, OnEnable and OnFrame animate the dots through
 * AddDot.
 */
namespace Tessaroon.Client;

/// <summary>Says that a fight's pictures are being fetched, but only when that takes long.</summary>
public sealed class WindowDownloadTip : Component
{
    private const int FramesPerDot = 30, Dots = 3;

    [Child("Text1")] private readonly Text words = null!;
    [Child("Text2")] private readonly Text progress = null!;

    private int index;

    public void StartDownload()
    {
        // Drops a timer still pending from an earlier start, so the wait begins anew.
        StopCheck();
        var seconds = GameConstants.Silent_Download_time.Value;
        TimerManager.Add(ClockType.LoadBattleResCheckTimeout, seconds, owner: this).OnComplete += () => SceneObject.Active = true;
    }

    public void StopCheck()
    {
        SceneObject.Active = false;
        TimerManager.Remove(ClockType.LoadBattleResCheckTimeout);
    }

    public void SetProgress(int current, int max) => progress.Value = $"({current}/{max})";

    protected override void OnEnable() => AddDot();

    protected override void OnFrame()
    {
        if (Time.FrameCount % FramesPerDot == 0) AddDot();
    }

    [Scene("start/download-tip")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        scene.Show("Window_Net/WindowDownloadTip").Get<WindowDownloadTip>()!.SetProgress(3, 12);
    }

    private void AddDot()
    {
        // Cycles 1, 2, 3, 1: at 3, 3 % 3 + 1 gives 1.
        index = index % Dots + 1;
        words.Value = GameText.Of("battle_download_progress_tips") + string.Concat(Enumerable.Repeat(" .", index));
    }
}
