namespace Tessaroon.Client;

/// <summary>Shows the loading tips in turn, for a wait that is long enough to read them.</summary>
public sealed class StartWindowTip : Component
{
    public Text? stateText;
    public float intervalValue = 4;

    private int index;

    private static IReadOnlyList<string> Keys => GameConstants.LOADING_TIPS_1.Value;

    public void StartShowText()
    {
        StopShowText();
        ShowText();
        CallLater(intervalValue, ShowNextText, repeatEvery: intervalValue);
    }

    public void ShowNextText()
    {
        index = index + 1 < Keys.Count ? index + 1 : 0;
        ShowText();
    }

    public void StopShowText()
    {
        CancelCalls();
        index = 0;
    }

    private void ShowText() => stateText?.SetI18N(Keys.ElementAtOrDefault(index) ?? "");
}
