namespace Tessaroon.Client;

/// <summary>The offer of the paid track among the shop's gems.</summary>
public sealed class BattlePassShopItem : ShopCell
{
    [Child("Rect_Time/Text")] private readonly TimeLeftText Text_Time = null!;
    [Child("GameButton_Get")] private readonly GameButton GameButton_Get = null!;
    [Child("GameButton_Get/Face/Text")] private readonly Text Text_Price = null!;
    private BattlePassData? m_BattlePassData;

    public void SetData()
    {
        Show();
        m_BattlePassData = BattlePassModel.Instance.BattlePassData;
        Text_Price.Value = ShopModel.Instance.PriceOf(m_BattlePassData?.giftSn ?? 0);
        Tick();
    }

    protected override void Connect() => GameButton_Get.Clicked += Window_BattlePassGift.Offer;

    protected override void Tick()
    {
        if (m_BattlePassData is { } pass) Text_Time.Show(pass.SecondsLeft);
    }
}
