namespace Tessaroon.Client;

/// <summary>Uses items that fill the store of food or iron, and asks first when some of it would not fit.</summary>
public abstract class StoreItemWindow<TParam> : ItemWindow<TParam> where TParam : struct
{
    [Child("Image_Bg/Text_Num")] private readonly Text owned = null!;
    [Child("Image_Bg/Rect_Token")] private readonly SceneObject store = null!;
    [Child("Image_Bg/Rect_Token/Image_Token")] private readonly Image token = null!;
    [Child("Image_Bg/Rect_Token/Slider_SliderToken")] private readonly Slider level = null!;
    [Child("Image_Bg/Rect_Token/Text_TokenNum")] private readonly Text stored = null!;
    [Child("Rect_Nums/Text_Prompt")] private readonly LanguageText prompt = null!;

    /// <summary>How many the player has; one if the bag lacks the item.</summary>
    protected int m_ItemNum => Math.Max(ItemModel.Instance.GetItemNumber(ItemId), 1);

    /// <summary>How many are to be used.</summary>
    protected int m_CurAddNum { get; set; } = 1;

    /// <param name="withGain">Whether the bar shows the store as it will be, or as it is.</param>
    protected void ShowStore(bool withGain)
    {
        var filling = StoreFilling.Of(Item);
        var gain = filling?.PerItem * m_CurAddNum ?? 0;
        var infoKey = filling?.Resource == ResourceIds.Bread ? "use_item_desc_food" : "use_item_desc_iron";
        ShowItem(gain > 0 ? GameText.Of(infoKey, NumHelper.ToNumberString(gain)) : "");
        owned.Value = Item is null ? "" : $"<color=#A1CAEC>x</color> {NumHelper.ToNumberString(m_ItemNum)}";
        prompt.SetKey(filling?.ObstacleKey ?? "use_item_overflows");
        prompt.SceneObject.Active = filling?.ObstacleKey is not null || filling?.LostOf(m_CurAddNum) > 0;
        store.Active = filling is not null;
        if (filling is null) return;

        var amount = Math.Min(filling.Stored + (withGain ? gain : 0), filling.Limit);
        token.SetSprite(IconType.Token, ConfGameResource.Get(filling.Resource)?.resIcon);
        level.Value = filling.Limit > 0 ? (float)amount / filling.Limit : 0;
        stored.Value = NumHelper.ToNumberString(amount);
    }

    protected sealed override void Use(ConfItem item)
    {
        var filling = StoreFilling.Of(item);
        if (filling?.ObstacleKey is { } obstacle)
        {
            TipManager.Instance.ShowErrorTip(obstacle);
            return;
        }

        var send = ItemUse.Request(item.sn, m_CurAddNum);
        var asked = Asked;
        if (filling?.LostOf(m_CurAddNum) is { } lost && lost > item.protectNum)
        {
            WindowManager.ShowWindow(WindowType.Window_BagUseItem2, Window_BagUseItem2Script.Warning(
                filling.Resource, lost, useAnyway: send, goBack: () => WindowManager.ShowWindow(Id, asked)));
        }
        else
        {
            send();
        }

        Close();
    }
}
