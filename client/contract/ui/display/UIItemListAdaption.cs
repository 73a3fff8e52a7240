/*
 * Adds height to Root once, when the object wakes, so Root has to be set by then. Screens that are
 * widened instead are left alone.
 */
namespace Tessaroon.Client;

/// <summary>Makes a list longer on a screen that is higher than the design.</summary>
public sealed class UIItemListAdaption : Component
{
    public const int ScreenWidth = 1080;
    public const int ScreenHeight = 1920;

    public Transform? Root { get; set; }
    public bool IsSafeArea { get; set; } = true;

    protected override void OnAwake()
    {
        if (Root is null || LayerManager.Instance.UIAspectRatioInfo.IsEnlargeWidth) return;
        Root.Height += Display.Size.Y - ScreenHeight;
        if (!SDKManager.Instance.IsDriftScreen() || SDKManager.Instance.SafeArea().Split('&') is not [var top, var bottom]) return;
        // Margins of "80&40" add 120, or only 40 without IsSafeArea; a part that is no whole
        // number counts as 0.
        Root.Height += (IsSafeArea ? Margin(top) : 0) + Margin(bottom);
    }

    private static int Margin(string text) => int.TryParse(text, out var margin) ? margin : 0;
}
