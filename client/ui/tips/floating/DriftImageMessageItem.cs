/*
 * Fills one floating line with its text, amount and icon, then hands it to MoveToEnd, which plays
 * it, runs the action and destroys the object.
 */
namespace Tessaroon.Client;

/// <summary>A floating text with an icon and an amount.</summary>
public sealed class DriftImageMessageItem : DriftLine
{
    private const string WarToken = "2";

    [Child("Text_MessageInfo")] private readonly Text Text_MessageInfo = null!;
    [Child("Text_Num")] private readonly Text numText = null!;
    [Child("Image_Icon")] private readonly Image energyImg = null!;

    public void InitInfo(string info, string num, string img, Action? ac = null)
    {
        Text_MessageInfo.Value = info;
        numText.Value = num;
        // Only the exact string "2" picks the war icon; any other, even an empty one, gets the
        // item icon.
        energyImg.Sprite = img == WarToken
            ? AssetManager.Instance.LoadSpriteItem(IconType.Token, "icon_token_mine_war")
            : AssetManager.Instance.LoadSpriteItem(IconType.Item, "icon_item_4001");
        MoveToEnd(BelowTheMiddle, ac);
    }
}
