namespace Tessaroon.Client;

/// <summary>The level of the errands, the next one, and how far it is until then.</summary>
[Window(
    WindowType.Window_HeroDispatchTaskLevel, "Window_HeroDispatch/Window_HeroDispatch_TaskLevel",
    Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_HeroDispatchTaskLevel : ErrandLevelWindow
{
    [Child("Window/Top/Ribbon/Title")] private readonly Text txtTitle = null!;
    [Child("Window/Rect_Middle")] private readonly SceneObject experience = null!;
    [Child("Window/Rect_Middle/Bar")] private readonly Slider sbExp = null!;
    [Child("Window/Rect_Middle/Bar/Text")] private readonly Text txtExpValue = null!;
    [Child("Window/Text_Top")] private readonly SceneObject atTop = null!;

    protected override void OnOpen()
    {
        base.OnOpen();
        var errands = DispatchModel.Instance;
        txtTitle.SetI18N(DispatchTaskKey.task_detail_level_display_level_format, errands.Level);
        experience.Active = ShowLevelAndNext(errands.Level);
        atTop.Active = !experience.Active;
        if (ConfTaskRefresh.Get(errands.Level) is not { exp: > 0 and var need }) return;
        txtExpValue.Value = $"{NumHelper.ToNumberString(errands.Exp)}/{NumHelper.ToNumberString(need)}";
        sbExp.Value = (float)errands.Exp / need;
    }
}
