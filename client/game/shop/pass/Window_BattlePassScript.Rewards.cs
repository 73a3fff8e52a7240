namespace Tessaroon.Client;

// The rewards: their list, the look ahead below it, and buying a level.
public sealed partial class Window_BattlePassScript
{
    /// <summary>The list begins with a gap and the row of level 0.</summary>
    private const int LeadingRows = 2;

    private const int FanfareSound = 2009;
    private const float UnlockSeconds = 2, LongestSnap = 1, LuckSeconds = 0.25f;

    [Child("Rect_ListView/Rect_Rewards/List")] private readonly RecyclingList ListView_Rewards = null!;
    [Child("Rect_ListView/Rect_Rewards/Rect_Bottom/Rect_Content")] private readonly GameButton GameButton_RewardsBottom = null!;
    [Child("Rect_ListView/Rect_Rewards/Rect_Bottom/Rect_Content")] private readonly PassLookAhead lookAhead = null!;
    [Child("effect_UI_unlock_2")] private readonly SceneObject Rect_RewardsUnlockEffect = null!;
    [Child("Rect_ModalBlocker")] private readonly SceneObject Rect_ModalBlocker = null!;
    private List<BattlepassLevelInfo> m_BattlepassLevelInfos = [];
    private int m_ReceivedLevel;
    private bool m_IsLuckEffect;

    /// <summary>The review level at that position, else the first one.</summary>
    public int GetCurReviewLevel(int index)
    {
        if (Pass?.ReviewLevels is not { Count: > 0 } levels) return 0;
        return index >= 0 && index < levels.Count ? levels[index] : levels[0];
    }

    private static void Window_TwiceTokenConfirm1()
    {
        if (IsFinish() || Pass is not { } pass) return;
        ShopDialogs.AskToSpend(
            GameText.Of("pay_confirm_title_001"), GameText.Of("ui_battlepass_buylevel_desc", pass.MissingExp, pass.Level + 1),
            pass.NextLevelPrice,
            spend: () =>
            {
                if (!IsFinish() && ShopModel.Instance.PurchaseGuard.PassesOrTells()) Net.Send(new CSActivityBattlepassBuyLevelExp(), true);
            },
            goToGems: () => WindowMemoryManager.ShowWindow(
                WindowType.Window_BattlePass, new Param(MenuType.MT_Rewards, IsMovePanel: false),
                WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems)));
    }

    private void InitRewards()
    {
        ListView_Rewards.NearestChanged += _ => PreviewFrom(ListView_Rewards.NearestIndex);
        ListView_Rewards.SnapFinished += _ =>
        {
            ListView_Rewards.Snaps = false;
            PlayLuckEffect();
        };
        ListView_Rewards.Init(0, OnRewardsItemByIndex);
        GameButton_RewardsBottom.Clicked += OnRewardsBottomClick;
    }

    private void RefreshRewards(bool isMovePanel)
    {
        m_BattlepassLevelInfos = Model.GetBattlepassLevelInfos();
        ListView_Rewards.SetCount(m_BattlepassLevelInfos.Count + LeadingRows, isMovePanel);
        if (isMovePanel)
        {
            // From the first reward that waits, so that none is overlooked above the edge.
            var waiting = m_BattlepassLevelInfos.Find(level => level.Level <= Pass?.Level && level.HasReward(Model.IsPayFlag));
            var level = waiting?.Level ?? Pass?.Level ?? 0;
            ListView_Rewards.MoveTo(level > 3 ? level : 0);
        }

        ListView_Rewards.UpdateSnap();
        lookAhead.Fill(Pass?.ReviewLevels.ConvertAll(Pass.GetBattlepassLevelInfo) ?? []);
        PreviewFrom(ListView_Rewards.NearestIndex);
    }

    private RecyclingItem OnRewardsItemByIndex(RecyclingList list, int index)
    {
        var item = list.NewItem($"Item{Math.Min(index, LeadingRows)}");
        item.Get<BattlePassRewardsItem1>()?.SetData(Pass, Window_TwiceTokenConfirm1);
        if (index < LeadingRows || Pass is not { } pass) return item;
        var level = m_BattlepassLevelInfos[index - LeadingRows];
        item.Get<BattlePassRewardsItem2>()!.SetData(pass, level, m_ReceivedLevel, Claim, Window_TwiceTokenConfirm1);
        return item;

        void Claim() => Net.Send(new CSActivityBattlepassGainLevelReward { level = level.Level }, true);
    }

    /// <summary>Looks ahead to the first review level beyond the row in the middle.</summary>
    private void PreviewFrom(int row)
    {
        if (Pass is not { ReviewLevels: [.., var last] } pass) return;
        lookAhead.TurnTo(GetCurReviewLevel(pass.GetReviewLevelsIndex(Math.Min(row - LeadingRows + 2, last))));
    }

    /// <summary>Once that level is in the middle, the preview shows the next one, so repeated taps walk through them all.</summary>
    private void OnRewardsBottomClick() => GlideTo(lookAhead.Level);

    /// <summary>Snapping is on only for this movement. Otherwise the list could not rest at its ends.</summary>
    private void GlideTo(int level)
    {
        ListView_Rewards.Snaps = true;
        ListView_Rewards.SnapTo(level + LeadingRows - 1);
    }

    private void OnLateUpdate()
    {
        if (m_MenuType == MenuType.MT_Rewards) ListView_Rewards.UpdateSnap();
    }

    private void OnSCActivityBattlepassGainLevelReward(SCActivityBattlepassGainLevelReward answer)
    {
        if (m_MenuType != MenuType.MT_Rewards) return;
        m_ReceivedLevel = answer.level;
        RefreshRewards(isMovePanel: false);
        m_ReceivedLevel = 0;
    }

    private void OnSCActivityBattlepassBuyLevelExp()
    {
        Rect_RewardsUnlockEffect.Active = false;
        Rect_RewardsUnlockEffect.Active = true;
        Rect_ModalBlocker.Active = true;
        SoundManager.Instance.PlaySound(FanfareSound);
        CurrentRow()?.PlayBottom(BattlePassRewardsRow.Unlock);
        SetTimeout(MoveOnToNewLevel, UnlockSeconds);
    }

    private void MoveOnToNewLevel()
    {
        m_IsLuckEffect = true;
        Rect_RewardsUnlockEffect.Active = false;
        GlideTo(Pass?.Level ?? 0);

        // A list that cannot move any further may never say that it has arrived.
        SetTimeout(PlayLuckEffect, LongestSnap);
    }

    private void PlayLuckEffect()
    {
        if (!m_IsLuckEffect) return;
        m_IsLuckEffect = false;
        CurrentRow()?.PlayBottom(BattlePassRewardsRow.Luck);
        SetTimeout(EndLevelPurchase, LuckSeconds);
    }

    private void EndLevelPurchase()
    {
        m_IsLuckEffect = false;
        Rect_RewardsUnlockEffect.Active = Rect_ModalBlocker.Active = false;
    }

    private BattlePassRewardsRow? CurrentRow() =>
        ListView_Rewards.ShownItems.Select(item => item.Get<BattlePassRewardsRow>()).FirstOrDefault(row => row is { HasPlate: true });
}
