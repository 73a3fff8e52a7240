namespace Tessaroon.Client;

/// <summary>One of the things that a VIP gets.</summary>
public sealed class ShopVipAwardItemScript : ShopCell
{
    [Child("Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Text_Desc")] private readonly Text Text_Desc = null!;

    public void SetData(string imageName, string textId)
    {
        Image_Icon.Sprite = ShopIcons.Find(imageName, IconType.Token, IconType.Shop, IconType.Item);
        Image_Icon.SceneObject.Active = Image_Icon.Sprite is not null;
        Text_Desc.Value = GameText.Of(textId);
    }
}
