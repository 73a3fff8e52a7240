namespace Tessaroon.Client;

/// <summary>Shrinks a button's words, icon and price together until they fit, to half their size at most.</summary>
public sealed class AdaptiveCostButton1 : Component
{
    public Transform Rect_Root = null!, Rect_Icon = null!;
    public Text Text_Desc = null!, Text_Cost = null!;
    public float Spacing = 6;
    public float WordWidth = 276;

    public void Init()
    {
        var needed = Rect_Icon.Width + Text_Desc.PreferredWidth + Text_Cost.PreferredWidth + 2 * Spacing;
        Rect_Root.Scale = new(Math.Clamp(WordWidth / needed, 0.5f, 1));
    }

    protected override void OnStart() => Init();
}
