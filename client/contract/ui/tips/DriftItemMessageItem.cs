/*
 * Fills in the icon and the amount, then starts the line's movement from DriftLine, handing on the
 * caller's action.
 */
namespace Tessaroon.Client;

/// <summary>A floating amount with its icon.</summary>
public sealed class DriftItemMessageItem : DriftLine
{
    private static readonly Vector2 AboveTheMiddle = new(0, 200);

    [Child("Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Text_Num")] private readonly Text Text_Num = null!;

    public void InitInfo(string iconName, string numText, Action? ac = null)
    {
        Image_Icon.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.Token, iconName);
        // An icon without a sprite is switched off, so only the amount shows.
        Image_Icon.SceneObject.Active = Image_Icon.Sprite is not null;
        Text_Num.Value = numText;
        MoveToEnd(AboveTheMiddle, ac);
    }
}
