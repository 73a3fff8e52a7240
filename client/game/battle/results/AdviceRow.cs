namespace Tessaroon.Client;

/// <summary>One line of what would help after a lost fight.</summary>
public sealed class AdviceRow : Component
{
    [Child("Go")] public readonly GameButton Go = null!;
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Title")] private readonly Text title = null!;
    [Child("Line")] private readonly Text line = null!;

    internal void Show(Advice advice)
    {
        icon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", advice.Icon);
        title.Value = GameText.Of(advice.TitleKey);
        line.Value = advice.Text;
    }
}
