namespace Tessaroon.Client;

/// <summary>Offers the paid track of the season, with the best that lies on it.</summary>
[Window(WindowType.Window_BattlePassGift, "Window_BattlePass/Window_BattlePassGift", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BattlePassGift : ConfirmationWindow<ValueTuple>
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Prizes")] private readonly PrizeCell[] prizes = null!;
    [Child("Time/Text")] private readonly TimeLeftText timeLeft = null!;
    [Child("GameButton_Buy")] private readonly GameButton GameButton_Buy = null!;
    [Child("GameButton_Buy/Text")] private readonly Text price = null!;

    private static BattlePassData? Pass => BattlePassModel.Instance.BattlePassData;

    public static void Offer()
    {
        if (!Window_BattlePassScript.IsFinish()) WindowManager.ShowWindow(WindowType.Window_BattlePassGift);
    }

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Buy.Clicked += () =>
        {
            if (PayGuard.Passes() && Pass is { } pass) ShopNetManager.Instance.RequestRechargeOrder(pass.giftSn);
        };
    }

    protected override void initUI()
    {
        Say(GameText.Of("shop_pack_pass_name"), GameText.Of("ui_battlepass_gift_desc"));
        price.Value = ShopModel.Instance.PriceOf(Pass?.giftSn ?? 0);
        RunTimer.Instance.AddClock(ShowTimeLeft, WhileOpen);
        ShowTimeLeft();

        // All of the track summed up: first what comes only once, then what there is most of.
        var all = BattlePassModel.Instance.GetBattlepassLevelInfos()
            .GroupBy(level => (Kind: level.BattlePassRewardType, Id: level.BattlePassRewardId), level => level.BattlePassRewardCount)
            .Select(same => (same.Key.Kind, same.Key.Id, Count: same.Sum()))
            .OrderByDescending(prize => (RootType)prize.Kind == RootType.HEADICON).ThenByDescending(prize => prize.Count).ToList();
        prizes.Fill(all, (cell, prize) => cell.Show(prize.Kind, prize.Id, prize.Count));
    }

    private void ShowTimeLeft()
    {
        if (Pass is { HasEnded: true }) Close();
        else timeLeft.Show(Pass?.SecondsLeft ?? 0, static time => GameText.Of("event_quest_end_time_001") + time);
    }
}
