namespace Tessaroon.Client;

/// <summary>The table of the tarot. The server draws; this window shuffles, lets the light run and turns the card that was drawn.</summary>
[Window(WindowType.Window_TarotDrawCard, "Window_Tarot/Window_TarotDrawCard")]
public sealed partial class Window_TarotDrawCard : TarotWindow
{
    private const int LeastClosedForARun = 3;
    private const float LookSeconds = 0.5f;
    private const int FlyingIcons = 5;

    [Child("Window/Rect_Food")] private readonly SceneObject foodCounter = null!;
    [Child("Window/Rect_Mineral")] private readonly SceneObject ironCounter = null!;
    [Child("Window/Rect_Middle")] private readonly TarotTable table = null!;
    [Child("Window/Text_FlopDesc")] private readonly Text Text_FlopDesc = null!;
    [Child("Window/Text_ResetTime")] private readonly Text Text_ResetTime = null!;
    [Child("Window/GameButton_Record")] private readonly GameButton GameButton_Record = null!;
    [Child("Window/StartGroup")] private readonly SceneObject startGroup = null!;
    [Child("Window/StartGroup/GameButton_Start")] private readonly GameButton GameButton_Start = null!;
    [Child("Window/StartGroup/Text_StartDesc")] private readonly Text Text_StartDesc = null!;
    [Child("Window/FlopGroup")] private readonly SceneObject flopGroup = null!;
    [Child("Window/FlopGroup/Text_Complete")] private readonly SceneObject complete = null!;
    [Child("Window/FlopGroup/Buttons")] private readonly SceneObject buttons = null!;
    [Child("Window/FlopGroup/Buttons/GameButton_Flop")] private readonly GameButton GameButton_Flop = null!;
    [Child("Lock")] private readonly SceneObject lockGo = null!;

    /// <summary>The rewards of the card that is being turned.</summary>
    private List<DBonus>? cardDropInfo;

    /// <summary>For a player who has left the table before the card was up.</summary>
    public static void ShowLate(List<DBonus> rewards) =>
        RewardPopUp.Show(rewards, FromType.FROM_TAROT, ok: () => SayWhatIsLost(rewards));

    /// <summary>A player who leaves while a card is turning still sees its reward.</summary>
    public override void OnBack()
    {
        var unseen = cardDropInfo;
        WindowManager.HideWindow(WindowType.Window_TarotRewardsRecord);
        WindowManager.HideWindow(WindowType.Window_TarotGainDiamond);
        Close();
        if (unseen is not null) ShowLate(unseen);
    }

    protected override void OnInit()
    {
        base.OnInit();
        ResourceHarvestManager.Instance.SetTarotTarget(foodCounter, ironCounter);
        GameButton_Record.Clicked += () => WindowManager.ShowWindow(WindowType.Window_TarotRewardsRecord);
        GameButton_Start.Clicked += () => Net.Send(new CSActivityTarotStart(), true);
        GameButton_Flop.Clicked += OnClickFlop;
        table.BackTapped += () =>
        {
            // The server draws, so a tapped card would cost a key and another one would turn.
            if (buttons.Active) TipManager.Instance.ShowErrorTip(GameText.Of("tarot_card_tapped", GameText.Of("tarot_turn")), isKey: false);
        };
        GameButton_Play.Clicked += OnClickPlay;
        GameButton_Play.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("ad_video_error_001");
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.TarotShuffle, TarotShuffle);
        Listen<List<DBonus>>(ApplicationCMD.TarotOpen, TarotOpen);
        Listen(ApplicationCMD.START_GET_REWARD_VIDEO, AdPlayFinish);
        Listen<int>(ApplicationCMD.GET_AD_REWARD_SUCCESS, OnGetAdRewardSuccess);
        RefreshTarotInfo();
    }

    protected override void OnLaterOpen()
    {
        base.OnLaterOpen();
        OfferNewGems();
    }

    protected override void OnClose()
    {
        base.OnClose();
        cardDropInfo = null;
        foreach (var counter in Counters) counter.Release();
    }

    protected override void SetEndTime()
    {
        base.SetEndTime();
        Text_ResetTime.Value =
            GameText.Of("tarot_suit_reset_in_txt_002") + TimeHelper.ToTimeText4(ActivityModel.SecondsUntil(Tarot.tarotDayEndTime));
        if (diamonShowResetTime) KeyLine.Value = Text_ResetTime.Value;
        SetAdCDTime();
    }

    private void RefreshTarotInfo()
    {
        lockGo.Active = false;
        SetInfo();
        table.Lay(Tarot.selectSns.Count);
        var faces = Tarot.tarotState == ActivityModel.TarotState.Select ? Tarot.selectSns : Tarot.openSns;
        foreach (var (index, card) in table.Cards.Index()) card.SetData(Tarot.tarotState, faces.ElementAtOrDefault(index));
    }

    private void SetInfo()
    {
        var turns = Tarot.sumFlopCount;
        var films = Tarot.sumPlayAdvertCount;
        Text_FlopDesc.Value = GameText.Of("tarot_suit_flopped_time_txt", Tarot.currentFlopCount, turns);
        Text_StartDesc.Value = GameText.Of("tarot_suit_flop_desc", turns, films, turns - films);
        startGroup.Active = Tarot.tarotState == ActivityModel.TarotState.Select;
        flopGroup.Active = !startGroup.Active;
        complete.Active = Tarot.currentFlopCount >= turns;
        buttons.Active = !complete.Active;
        ShowKeys();
    }

    private void OnClickFlop()
    {
        if (remainFlopKeyCount > 0) TurnCard();
        else if (HasNewGems) OfferNewGems();
        else TipManager.Instance.ShowErrorTip("tarot_suit_item_not_enough");
    }

    private static void TurnCard()
    {
        if (Tarot.KeyGuard.Passes()) Net.Send(new CSActivityTarotOpen(), true);
    }

    private void TarotShuffle()
    {
        lockGo.Active = true;
        SetInfo();
        table.Shuffle(WhileOpen).Then(EndFilm);
    }

    private void TarotOpen(List<DBonus> dropInfo)
    {
        cardDropInfo = dropInfo;
        foreach (var counter in Counters) counter.Hold();
        var drawn = Tarot.openPos - 1;
        var rewardSn = Tarot.openSns.ElementAtOrDefault(drawn);
        if (rewardSn < 1 || table.Cards.ElementAtOrDefault(drawn) is not { } card)
        {
            PlayeGetReward();
            return;
        }

        lockGo.Active = true;
        ShowKeys();
        var closed = Enumerable.Range(0, Tarot.selectSns.Count).Where(each => each == drawn || Tarot.openSns.ElementAtOrDefault(each) < 1);
        var stops = Tarot.selectSns.Count - Tarot.currentFlopCount >= LeastClosedForARun ? TarotTable.StopsOf([.. closed], drawn) : [];
        table.Reveal(WhileOpen, stops, drawn, () => card.SetFrontSide(rewardSn, false, 0)).Wait(LookSeconds).Then(PlayeGetReward);
    }

    private void PlayeGetReward()
    {
        var rewards = cardDropInfo ?? [];
        cardDropInfo = null;
        foreach (var counter in Counters) counter.Release();
        RefreshTarotInfo();

        // Until the reward is taken, for its window may need a moment to open.
        lockGo.Active = true;
        RewardPopUp.Show(rewards, FromType.FROM_TAROT, ok: () =>
        {
            lockGo.Active = false;
            FlyGoods(rewards);
            SayWhatIsLost(rewards);
            OfferNewGems();
        });
    }

    /// <summary>A store takes only what it has room for, so less may arrive than the card shows.</summary>
    private static void SayWhatIsLost(List<DBonus> arrived)
    {
        if (Tarot.GetRewardConfig(Tarot.openSns.ElementAtOrDefault(Tarot.openPos - 1)) is not { bonusType: (int)RootType.RESOURCE } card) return;
        if (arrived.Where(reward => reward.amountType == card.bonusSn).Sum(reward => reward.amount) >= card.bonusAmount) return;
        TipManager.Instance.ShowErrorTip(Loot.LineAboutFull([new() { amountType = card.bonusSn }]), isKey: false);
    }

    /// <summary>Bread and iron fly from their card to the counters.</summary>
    private void FlyGoods(List<DBonus> rewards)
    {
        if (!IsOpen || table.Cards.ElementAtOrDefault(Tarot.openPos - 1) is not { } card) return;
        foreach (var goods in rewards.Where(reward => (RootType)reward.type == RootType.RESOURCE))
        {
            if ((eHarvestType)goods.amountType == eHarvestType.Food) FlyTo(eHarvestTarget.TarotFood, goods.amount);
            if ((eHarvestType)goods.amountType == eHarvestType.Iron) FlyTo(eHarvestTarget.TarotIron, goods.amount);
        }

        void FlyTo(eHarvestTarget counter, long amount) =>
            ResourceHarvestManager.Instance.Play(counter, amount, card.Transform, default, FlyingIcons);
    }

    private void EndFilm()
    {
        RefreshTarotInfo();
        OfferNewGems();
    }
}
