namespace Tessaroon.Client;

/// <summary>One stall of the offers: a portrait, background or pin for gems, for a limited time.</summary>
public sealed class ShopAvatarItemScript : ShopCell
{
    [Child("Text_Name")] private readonly Text nameText = null!;
    [Child("Prize")] private readonly PrizeCell prize = null!;
    [Child("Rect_Time/Text")] private readonly TimeLeftText timeText = null!;
    [Child("GameButton_Buy")] private readonly GameButton buyButton = null!;
    [Child("GameButton_Buy/Face/Text")] private readonly Text gemsText = null!;
    [Child("Text_Stop")] private readonly Text stopText = null!;
    private HeadShopItemInfo offer = new();

    /// <summary>A stall without an offer is not shown.</summary>
    public void SetData(DAvatarGiftInfo? gift)
    {
        SceneObject.Active = gift is not null;
        if (gift is null) return;
        offer = HeadShopItemInfo.From(gift);
        nameText.Value = RewardLook.Of(RootType.HEADICON, offer.GoodsSn)?.Name ?? "";
        gemsText.Value = NumHelper.ToNumberString(offer.Price);
        prize.Show((int)RootType.HEADICON, offer.GoodsSn, 1);
        Tick();
    }

    protected override void Connect() => buyButton.Clicked += AskToBuy;

    protected override void Tick()
    {
        var left = offer.TimeEnd / 1000 - PlayerInfoModel.Instance.CurrentTimestamp;
        var isOwned = PlayerAvatarModel.Instance.IsAcatarOwned(offer.GoodsSn);
        var isOnSale = left > 0 && !isOwned;
        timeText.Show(left);
        buyButton.SceneObject.Active = isOnSale;
        var stopKey = isOwned ? "shop_avatar_owned" : "event_quest_end_txt_001";
        stopText.Value = isOnSale ? "" : GameText.Of(stopKey);
    }

    private void AskToBuy()
    {
        // The stall may hold another offer by the time the player says yes.
        var sn = offer.Sn;
        ShopDialogs.AskToSpend(
            nameText.Value, GameText.Of("shop_avatar_question"), offer.Price,
            () => GiftModel.Instance.CSBuyAvatarGift(sn), () => Window_ShopScript.Shown?.GoGem());
    }
}
