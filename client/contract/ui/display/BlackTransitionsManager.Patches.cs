namespace Tessaroon.Client;

public sealed partial class BlackTransitionsManager
{
    private static readonly HostValues Values = new();

    /// <summary>For patches, like <see cref="StartBlackDuration"/>: the game gives its times with each call.</summary>
    public static float StartBlackTime { get => Values.Get(0f); set => Values.Set(value); }

    public static float StartBlackDuration { get => Values.Get(0f); set => Values.Set(value); }

    /// <summary>Refused, without a call back, while another fade shows.</summary>
    public void ShowBlack(Action? showCallback, float duration, int sortingOrder) =>
        ShowBlack(showCallback, duration, sortingOrder, static () => true);

    public void ShowBlackAutoHide(Action? hideCallback, float showDuration, float hideDelay, float hideDuration, int sortingOrder) =>
        ShowBlackAutoHide(null, hideCallback, showDuration, hideDelay, hideDuration, sortingOrder);

    public void ShowBlackAutoHide(
        Action? showCallback, Action? hideCallback, float showDuration, float hideDelay, float hideDuration, int sortingOrder) =>
        ShowBlack(showCallback + (() => HideBlack(hideCallback, hideDelay, hideDuration)), showDuration, sortingOrder);
}
