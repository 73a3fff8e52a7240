namespace Tessaroon.Client;

/// <summary>The level of the errands has risen: the old one beside the new.</summary>
[Window(WindowType.Window_HeroDispatchLevelUP)]
public sealed class Window_HeroDispatchLevelUP : ErrandLevelWindow
{
    protected override void OnOpen()
    {
        base.OnOpen();
        ShowLevelAndNext(DispatchModel.Instance.Level - 1);
    }
}
