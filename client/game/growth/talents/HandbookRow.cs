namespace Tessaroon.Client;

/// <summary>The handbook of a class, with how many of it the player has.</summary>
public sealed class HandbookRow : Component
{
    [Child("ItemIcon")] private readonly Image icon = null!;
    [Child("Text_Name")] private readonly Text title = null!;
    [Child("Text_Num")] private readonly Text count = null!;

    public void Show(ConfItem book)
    {
        icon.SetSprite(IconType.Item, book.icon);
        title.SetI18N(book.name);
        count.Value = NumHelper.ToNumberString(ItemModel.Instance.GetItemNumber(book.sn));
    }
}
