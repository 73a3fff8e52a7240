namespace Tessaroon.Client;

/// <summary>The season pass: its quests on one tab, the rewards of its levels on the other.</summary>
[Window(WindowType.Window_BattlePass, "Window_BattlePass/Window_BattlePass")]
[SideButton(
    "Star", rank: 5, Badge = RedDotType.BattlePass, Gate = nameof(IsOffered), SecondsLeft = nameof(SeasonLeft), Opener = nameof(Open))]
public sealed partial class Window_BattlePassScript : UIWindow
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Top/GameButton_Help")] private readonly GameButton GameButton_Help = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text Text_Title = null!;
    [Child("Rect_Top/Rect_Time/Text")] private readonly TimeLeftText Text_Time = null!;
    [Child("Rect_Top/Toggle_Menu/Item1")] private readonly Toggle Toggle_Challengs = null!;
    [Child("Rect_Top/Toggle_Menu/Item2")] private readonly Toggle Toggle_Rewards = null!;
    [Child("Rect_Top/Rect_Level")] private readonly PassHeader header = null!;
    [Child("Rect_Top/Rect_Level/Slider_Exp")] private readonly Transform bar = null!;
    [Child("Rect_Top/GameButton_Activate")] private readonly GameButton GameButton_Activate = null!;
    [Child("Rect_ListView/Rect_Challengs")] private readonly SceneObject Rect_Challengs = null!;
    [Child("Rect_ListView/Rect_Challengs/List")] private readonly RecyclingList ListView_Challengs = null!;
    [Child("Rect_ListView/Rect_Rewards")] private readonly SceneObject Rect_Rewards = null!;
    private Param m_Param;
    private MenuType m_MenuType;
    private List<BattlepassQuestInfo> m_DailyBattlepassQuestInfos = [], m_MainBattlepassQuestInfos = [];
    private int m_PayFlagCount, m_DailyCount;
    private bool m_IsFinish;
    private float barEndBesideButton;

    /// <summary>Where the stars start when the answer to a claimed quest arrives.</summary>
    private Vector2? m_ExpStartValue;

    public enum MenuType
    {
        MT_Challengs = 0,
        MT_Rewards = 1,
    }

    public override bool IsFullScreen => true;

    private static BattlePassModel Model => BattlePassModel.Instance;

    private static BattlePassData? Pass => Model.BattlePassData;

    /// <summary>After the season's end the button stays only while there is a reward to claim.</summary>
    private static bool IsOffered => Pass is { } pass && PlayerModel.Instance.Level >= Model.BATTLEPASS_ICON_APPEAR_LEVEL
        && PlayerInfoModel.Instance.CurrentTimestamp >= pass.StartTime / 1000 - Model.BATTLEPASS_ICON_APPEAR_BEFORE_SECS
        && (!pass.HasEnded || RedDotManager.Instance.GetPoint(RedDotType.BattlePass_Rewards) > 0);

    private static long SeasonLeft => Math.Max(Pass?.SecondsLeft ?? 0, 0);

    /// <summary>At the quests, unless only the rewards have something to claim.</summary>
    public static void Open()
    {
        var showsRewards = Pass is { } pass && pass.GetQuestRedPoint() == 0 && pass.GetLevelRewardRedPoint() > 0;
        WindowManager.ShowWindow(WindowType.Window_BattlePass, new Param(showsRewards ? MenuType.MT_Rewards : MenuType.MT_Challengs, true));
    }

    /// <summary>Whether the season is over. If it is, a tip says so.</summary>
    public static bool IsFinish()
    {
        if (Pass is { HasEnded: false }) return false;
        TipManager.Instance.ShowErrorTip("ui_battlepass_closed_title");
        return true;
    }

    protected override void OnInit()
    {
        barEndBesideButton = bar.OffsetMax.X;
        GameButton_Close.Clicked += Close;
        GameButton_Activate.Clicked += Window_BattlePassGift.Offer;
        GameButton_Help.Clicked += () => RewardDetails.ShowWords(
            "ui_battlepass_tip_feature_title", "ui_battlepass_tip_feature_desc",
            GameButton_Help.Transform.WorldPosition - new Vector2(0, 3.5f));
        Toggle_Challengs.Chosen += () =>
        {
            if (IsOpen) UpdateView(IsFinish() ? MenuType.MT_Rewards : MenuType.MT_Challengs, isMovePanel: true);
        };
        Toggle_Rewards.Chosen += () =>
        {
            if (IsOpen) UpdateView(MenuType.MT_Rewards, isMovePanel: true);
        };
        ListView_Challengs.Init(0, OnChallengsItemByIndex);
        InitRewards();
    }

    protected override void OnData()
    {
        m_Param = Data as Param? ?? new(MenuType.MT_Challengs, IsMovePanel: true);
        m_IsFinish = Pass is { HasEnded: true };
        m_MenuType = m_IsFinish ? MenuType.MT_Rewards : m_Param.MenuType;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCActivityBattlepassUpdate, OnSCActivityBattlepassUpdate);
        Listen(ApplicationCMD.SCActivityBattlepassQuestUpdate, OnSCActivityBattlepassUpdate);
        Listen(ApplicationCMD.SCActivityBattlepassGainQuestReward, OnSCActivityBattlepassGainQuestReward);
        Listen<SCActivityBattlepassGainLevelReward>(
            ApplicationCMD.SCActivityBattlepassGainLevelReward, OnSCActivityBattlepassGainLevelReward);
        Listen(ApplicationCMD.SCActivityBattlepassBuyLevelExp, OnSCActivityBattlepassBuyLevelExp);
        Listen(ApplicationCMD.SCActivityBattlepassGainStoreExp, () => UpdateView(m_MenuType, isMovePanel: true));
        RunTimer.Instance.AddClock(SetEndTime, WhileOpen);
        RunTimer.Instance.AddLateUpdate(OnLateUpdate, WhileOpen);

        Pass?.UpdateRedPoint();
        Text_Title.Value = GameText.Of(Pass?.BattlepassTemplate.Name);
        header.Draw();
        EndLevelPurchase();
        UpdateView(m_MenuType, m_Param.IsMovePanel);
        if (m_IsFinish) Text_Time.Say(GameText.Of("event_quest_end_txt_001"));
        SetEndTime();
    }

    protected override void OnLaterOpen()
    {
        if (Pass is not { StoreExp: > 0 and var points }) return;
        WindowManager.ShowWindow(WindowType.Window_BattlePassTwiceNotarize, new Window_BattlePassTwiceNotarizeScript.Param(
            GameText.Of(
                "ui_battlepass_expired_point_title"), GameText.Of("ui_battlepass_expired_point_content", points), points,
            () => Net.Send(new CSActivityBattlepassGainStoreExp(), true)));
    }

    private static int RowsOf(List<BattlepassQuestInfo> quests) =>
        (quests.Count + BattlePassQuestRow.Columns - 1) / BattlePassQuestRow.Columns;

    private void UpdateView(MenuType menuType, bool isMovePanel)
    {
        m_MenuType = menuType;
        var showsRewards = menuType == MenuType.MT_Rewards;
        Rect_Rewards.Active = showsRewards;
        Rect_Challengs.Active = !showsRewards;
        Toggle_Rewards.SetSilently(showsRewards);
        Toggle_Challengs.SetSilently(!showsRewards);

        GameButton_Activate.SceneObject.Active = Model.IsOnSale;
        bar.OffsetMax = bar.OffsetMax with { X = barEndBesideButton + (Model.IsOnSale ? 0 : GameButton_Activate.Transform.Width) };
        if (showsRewards) RefreshRewards(isMovePanel);
        else RefreshChallengs(isMovePanel);
    }

    private void RefreshChallengs(bool isMovePanel)
    {
        m_DailyBattlepassQuestInfos = Model.GetBattlepassQuestInfos((int)PassQuestType.Daily);
        m_MainBattlepassQuestInfos = Model.GetBattlepassQuestInfos((int)PassQuestType.Main);
        m_PayFlagCount = Model.IsOnSale ? 1 : 0;
        m_DailyCount = RowsOf(m_DailyBattlepassQuestInfos);
        ListView_Challengs.SetCount(m_PayFlagCount + m_DailyCount + RowsOf(m_MainBattlepassQuestInfos), isMovePanel);
    }

    private RecyclingItem OnChallengsItemByIndex(RecyclingList list, int index)
    {
        var row = index - m_PayFlagCount;
        if (row < 0)
        {
            var offer = list.NewItem("Item1");
            offer.Get<BattlePassChallengsItem1>()!.SetData(Window_BattlePassGift.Offer);
            return offer;
        }

        if (row < m_DailyCount)
        {
            var daily = list.NewItem("Item2");
            daily.Get<BattlePassChallengsItem2>()!.SetData(m_DailyBattlepassQuestInfos, row, Claim);
            return daily;
        }

        var main = list.NewItem("Item3");
        main.Get<BattlePassChallengsItem3>()!.SetData(m_MainBattlepassQuestInfos, row - m_DailyCount, Claim);
        return main;
    }

    private void Claim(BattlepassQuestInfo quest, Vector2 points)
    {
        m_ExpStartValue = points;
        Net.Send(new CSActivityBattlepassGainQuestReward { questSn = quest.Sn }, true);
    }

    private void SetEndTime()
    {
        if (m_IsFinish || Pass is not { } pass) return;
        if (!pass.HasEnded)
        {
            Text_Time.Show(pass.SecondsLeft, static time => GameText.Of("event_quest_end_time_001") + time);
            return;
        }

        m_IsFinish = true;
        pass.UpdateRedPoint();
        Text_Time.Say(GameText.Of("event_quest_end_txt_001"));
        UpdateView(MenuType.MT_Rewards, isMovePanel: m_MenuType != MenuType.MT_Rewards);
    }

    private void OnSCActivityBattlepassUpdate()
    {
        UpdateView(m_MenuType, isMovePanel: false);
        header.UpdateLevel();
    }

    private void OnSCActivityBattlepassGainQuestReward()
    {
        if (m_ExpStartValue is { } start) header.ClaimExpPlay(start);
        m_ExpStartValue = null;
    }

    /// <param name="IsMovePanel">Whether the list goes to its start, or for the rewards to the player's level.</param>
    public record struct Param(MenuType MenuType, bool IsMovePanel);
}
