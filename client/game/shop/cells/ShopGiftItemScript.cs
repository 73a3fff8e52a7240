namespace Tessaroon.Client;

/// <summary>A gift bag: who sells it, what lies in it, how long and how often it can be had.</summary>
public sealed class ShopGiftItemScript : ShopCell
{
    private const int PictureIcon = 1;
    private const float LargestAward = 182, AwardGap = 8;

    /// <summary>A count would cover the picture of a smaller one, so it gets this room below.</summary>
    private const float RoomyAward = 130, CountHeight = 44;

    [Child("Image_BG")] private readonly Image Image_BG = null!;
    [Child("Rect_Item/Model")] private readonly FigureHolder Rect_ItemModel = null!;
    [Child("Rect_Item/Image_ItemIcon")] private readonly Image Image_ItemIcon = null!;
    [Child("Rect_ItemEffect")] private readonly SceneObject Rect_ItemEffect = null!;
    [Child("Image_Frame")] private readonly Image Image_Frame = null!;
    [Child("Rect_Stars")] private readonly Transform Rect_Stars = null!;
    [Child("Text_Title")] private readonly Text Text_Title = null!;
    [Child("Text_AwardTitle2")] private readonly Text Text_AwardTitle2 = null!;
    [Child("Rect_AwardItem")] private readonly Transform Rect_AwardItem = null!;
    [Child("Rect_AwardItem")] private readonly PrizeCell[] _itemList = null!;
    [Child("Rect_Time")] private readonly SceneObject Rect_Time = null!;
    [Child("Rect_Time/Text")] private readonly TimeLeftText Text_Time = null!;
    [Child("Text_BuyNum")] private readonly Text Text_BuyNum = null!;
    [Child("Text_SoldOut")] private readonly SceneObject Text_SoldOut = null!;
    [Child("GameButton_Award")] private readonly GameButton GameButton_Award = null!;
    [Child("GameButton_Help")] private readonly GameButton GameButton_Help = null!;
    [Child("GameButton_Buy")] private readonly GameButton GameButton_Buy = null!;
    [Child("GameButton_Buy/Face/Text")] private readonly Text Text_Gems = null!;
    private DiamondGiftBagInfo? m_DiamondGiftBagInfo;
    private Action? m_EndCallback;

    /// <param name="end">Runs once, when the offer's time is up.</param>
    public void SetData(DiamondGiftBagInfo bag, Action? end)
    {
        m_DiamondGiftBagInfo = bag;
        m_EndCallback = end;
    }

    public void UpdateView()
    {
        if (m_DiamondGiftBagInfo is not { ConfGiftBag: { } row } bag) return;
        Image_BG.Colour = CommonUtil.GetColorFromHtml(row.frameBgColor);
        Image_Frame.SetSprite(IconType.Summon, row.frame);
        Text_Title.Value = GameText.Of(row.name);
        Text_AwardTitle2.Value = row.outDescribe is { Length: > 0 } remark ? GameText.Of(remark, row.outDescribeValue) : "";
        Text_BuyNum.Value = GameText.Of("sell_panel_in_stock_txt_001", bag.BuyMaxNum - bag.BuyNum);
        Text_Gems.Value = NumHelper.ToNumberString(row.number);
        SetItemModel(bag, row);
        RewardFace.ShowStars(Rect_Stars, row.starLevel);
        SetAwardItems(bag);
        SetItemState(bag.IsSoldOut);
        SetEndTime();
    }

    public void ShowBuyGiftBagWindow()
    {
        if (m_DiamondGiftBagInfo is not { ConfGiftBag: { } row } bag) return;
        if (bag.IsSoldOut)
        {
            TipManager.Instance.ShowErrorTip("sell_error_003");
            return;
        }

        var words = bag.DropDesc1 + ContentOf(bag) + GameText.Of("shop_giftbag_question");
        ShopDialogs.AskToSpend(
            GameText.Of(row.name), words, row.number,
            () => ShopGiftModel.Instance.CSBuyDiamondGiftbag(bag.Id), () => Window_ShopScript.Shown?.GoGem());
    }

    protected override void Connect()
    {
        GameButton_Award.Clicked += ShowBuyGiftBagWindow;
        GameButton_Help.Clicked += ShowBuyGiftBagWindow;
        GameButton_Buy.Clicked += ShowBuyGiftBagWindow;
    }

    protected override void Tick() => SetEndTime();

    /// <summary>What lies in it, one thing a line, for those who want to read before they pay.</summary>
    private static string ContentOf(DiamondGiftBagInfo bag)
    {
        if (bag.ConfDrops is not { } drop) return "";
        var lines = GiftBagContent.Of(drop).Select(thing =>
            $"{RewardLook.Of((RootType)thing.Kind, thing.Id)?.Name} x{NumHelper.ToNumberString(thing.Count)}\n");
        return string.Concat(lines) + "\n";
    }

    private void SetItemModel(DiamondGiftBagInfo bag, ConfGiftBag row)
    {
        var isPicture = row.iconType == PictureIcon;
        Image_ItemIcon.SceneObject.Active = isPicture;
        Rect_ItemModel.SceneObject.Active = !isPicture;
        if (isPicture) Image_ItemIcon.Sprite = bag.IconSprite;
        else Rect_ItemModel.Show(row.icon);
        bag.IconSpriteType.Clear();
    }

    /// <summary>The more things, the smaller their cells.</summary>
    private void SetAwardItems(DiamondGiftBagInfo bag)
    {
        var things = bag.ConfDrops is { } drop ? GiftBagContent.Of(drop).Take(_itemList.Length).ToList() : [];
        var size = Math.Min(LargestAward, (Rect_AwardItem.Width + AwardGap) / Math.Max(things.Count, 1) - AwardGap);
        _itemList.Fill(things, (cell, thing) =>
        {
            cell.Transform.Size = new(size, size < RoomyAward ? size + CountHeight : size);
            cell.Show(thing.Kind, thing.Id, thing.Count);
        });
    }

    private void SetItemState(bool isSoldOut)
    {
        Rect_ItemEffect.Active = !isSoldOut;
        Text_BuyNum.SceneObject.Active = !isSoldOut;
        GameButton_Help.SceneObject.Active = !isSoldOut;
        GameButton_Buy.SceneObject.Active = !isSoldOut;
        Text_SoldOut.Active = isSoldOut;
        Rect_ItemModel.IsGrey = isSoldOut;
        ShaderManager.SetEffect(SceneObject, isSoldOut ? ShaderType.ImageGray : ShaderType.None);
    }

    private void SetEndTime()
    {
        if (m_DiamondGiftBagInfo is not { } bag) return;
        var left = bag.EndTime - PlayerInfoModel.Instance.CurrentTimestamp;
        Rect_Time.Active = left > 0;
        if (left > 0)
        {
            Text_Time.Show(left);
            return;
        }

        var end = m_EndCallback;
        m_EndCallback = null;
        end?.Invoke();
    }
}
