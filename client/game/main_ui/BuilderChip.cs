namespace Tessaroon.Client;

/// <summary>Counts a builder's work down on the server's clock, or says that he is free. One who is not hired does not show.</summary>
public sealed class BuilderChip : Component
{
    private const int Absent = -1, Free = 0;
    private const float RowHeight = 118;

    public eBuildQueueType Builder;

    [Child("Chip")] private readonly GameButton chip = null!;
    [Child("Chip/Countdown")] private readonly Text countdown = null!;
    [Child("Chip/Free")] private readonly SceneObject freeSign = null!;

    private int? shown;

    /// <summary>He is at work until the building stands, also when the server's word of it comes a moment late.</summary>
    private int SecondsLeft => BuildQueueModel.Instance.GetQueue(Builder) switch
    {
        { IsActive: false } => Absent,
        { queueState: not eBuildingState.Idle } queue => Math.Max(1, queue.endTime - PlayerInfoModel.Instance.CurrentTimestamp),
        _ => Free,
    };

    protected override void OnAwake() => chip.Clicked += Explain;

    protected override void OnEnable() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var left = SecondsLeft;
        if (left == shown) return;
        shown = left;
        chip.SceneObject.Active = left != Absent;
        Transform.Height = left == Absent ? 0 : RowHeight;
        freeSign.Active = left == Free;
        countdown.Value = left > 0 ? TimeText(left) : "";
    }

    private static string TimeText(int seconds) => TimeHelper.ToTimeText4(seconds).TrimEnd();

    private void Explain() => SignTip.ShowState(
        chip.Transform,
        GameText.Of("main_builder"),
        SecondsLeft is > 0 and var left ? GameText.Of("main_builder_busy", TimeText(left)) : GameText.Of("main_builder_idle"),
        GameText.Of("main_builder_help"));
}
