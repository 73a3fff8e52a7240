namespace Tessaroon.Client;

/// <summary>The light and the land of an element, behind something that is admired.</summary>
public sealed class ElementStage : Component
{
    private const float GroundDarkness = 0.38f;

    private static readonly Colour Night = Colour.Parse("#2E3350");

    public Image Land = null!;

    /// <summary>Carries the ground on where the picture of the land ends.</summary>
    public Image? Ground;

    public void Show(int relation)
    {
        if (ConfRelation.Get(relation) is not { } element) return;
        Land.Sprite = AssetManager.Instance.LoadSpriteItem("herostage", element.cardIElement);
        Ground?.Colour = Colour.Lerp(CommonUtil.GetColorFromHtml(element.cardFrameColor), Night, GroundDarkness);
    }
}
