namespace Tessaroon.Client;

/// <summary>The level of the errands has risen: the old one beside the new.</summary>
[Window(WindowType.Window_HeroDispatchLevelUP, "Window_HeroDispatch/Window_HeroDispatchLevelUP", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_HeroDispatchLevelUP : ErrandLevelWindow
{
    protected override void OnOpen()
    {
        base.OnOpen();
        ShowLevelAndNext(DispatchModel.Instance.Level - 1);
    }
}
