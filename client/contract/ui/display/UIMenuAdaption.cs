namespace Tessaroon.Client;

/// <summary>Shares the width of a wide screen among the entries of a menu.</summary>
public sealed class UIMenuAdaption : Component
{
    public const int ScreenWidth = 1080;
    public const int ScreenHeight = 1920;

    public Transform? Root { get; set; }
    public float Spacing { get; set; }
    public Transform[] MenuItems { get; set; } = [];

    protected override void OnAwake()
    {
        var screen = LayerManager.Instance.UIAspectRatioInfo;
        if (Root is null || !screen.IsEnlargeWidth) return;

        // The root is stretched over the screen, so its SizeDelta holds only the difference to the screen's width.
        foreach (var item in MenuItems) item.Width = (Root.SizeDelta.X + ScreenWidth) * screen.EnlargeMultiple / MenuItems.Length - Spacing;
    }
}
