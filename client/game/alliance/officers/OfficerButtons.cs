namespace Tessaroon.Client;

/// <summary>What the player may do to a fellow member whose profile is open, each behind a question.</summary>
internal sealed class OfficerButtons
{
    private const string KickKey = "player_info_alliance_officer_btn_001", PromoteKey = "player_info_alliance_officer_btn_002",
        DemoteKey = "player_info_alliance_officer_btn_003", RecallKey = "player_info_alliance_officer_btn_004";

    [Child("gameButton_Left")] private readonly GameButton leftButton = null!;
    [Child("gameButton_Left/Text_gameButton_Left")] private readonly Text leftButtonText = null!;
    [Child("gameButton_Right")] private readonly GameButton rightButton = null!;
    [Child("GameButton_LeagueDismiss")] private readonly GameButton leagueDismissButton = null!;

    public OfficerButtons(SceneObject root)
    {
        root.Bind(this);
        leftButton.Clicked += onHandleClickLeftButton;
        rightButton.Clicked += onHandleClickRightButton;
        leagueDismissButton.Clicked += onHandleClickLeagueDismiss;
    }

    private static AllianceModel Model => AllianceModel.Instance;
    private static AllianceNotificationModel Notifications => AllianceNotificationModel.Instance;
    private static OtherPlayerInfoModel Member => OtherPlayerInfoModel.Instance;
    private static string Name => ChatWords.Name(Member.name);
    private static long Now => TimeHelper.DateTimeToJavaLongTime(PlayerInfoModel.Instance.NewServerTime);

    private static bool IsLongAway =>
        Member.lastActiveTime != 0 && Now - Member.lastActiveTime >= GameConstants.RECELL_LEADER_NEED_INACTIVE_TIME.Value;

    /// <returns>Whether there is any button to show.</returns>
    public bool setButtonState()
    {
        var isFellow = Model.HasLeague && Member.leagueId == Model.MyAllianceInfo.Id && Member.id != PlayerModel.Instance.ID;
        var outranks = isFellow && Model.MyAllianceMemberInfo.Type < Member.rank;
        var isSleepingLeader = isFellow && Member.id == Model.MyAllianceLeaderInfo.Id && IsLongAway;
        leftButtonText.Value = GameText.Of(Member.rank == AllianceMemberType.Member ? KickKey : DemoteKey);
        return Offer(leftButton, outranks, AllianceJurisdiction.Kick)
            | Offer(rightButton, outranks, AllianceJurisdiction.ChangeRank)
            | Offer(leagueDismissButton, isSleepingLeader, AllianceJurisdiction.Recell);
    }

    private static bool Offer(GameButton button, bool applies, AllianceJurisdiction right) =>
        button.SceneObject.Active = applies && Model.IsHaveJurisdiction(right);

    private static void onHandleClickLeftButton()
    {
        var id = Member.id;
        var leagueId = Member.leagueId;
        if (Member.rank == AllianceMemberType.Member)
        {
            Notifications.Ask(GameText.Of("alliance_kick_panel_desc_001", Name), KickKey, () => Model.CSLeagueKick(id, leagueId));
            return;
        }

        var question = GameText.Of("alliance_member_demote_desc_001", Name, AllianceWords.Rank(Member.rank + 1));
        Notifications.Ask(question, DemoteKey, RankChange(Member.rank + 1, AllianceError.Error10));
    }

    private static void onHandleClickRightButton()
    {
        var rank = Member.rank - 1;
        if (rank == AllianceMemberType.Leader)
        {
            var question = GameText.Of(
                "alliance_member_promote_desc_002", Name, AllianceWords.Rank(rank), AllianceWords.Rank(Member.rank));
            Notifications.Ask(question, PromoteKey, RankChange(rank, AllianceError.Error14));
        }
        else if (rank == AllianceMemberType.CoLeader && !Model.MyAllianceInfo.IsCanAppointCoLeader)
        {
            Notifications.ShowErrorTip(AllianceError.Error13);
        }
        else
        {
            WindowManager.ShowWindow(WindowType.Window_AllianceTwiceNotarize, new Window_AllianceTwiceNotarizeScript.Param
            {
                TitleID = AllianceNotificationModel.Title,
                InfoID = GameText.Of("alliance_member_promote_desc_001", Name, AllianceWords.Rank(rank)),
                BlueAc = RankChange(rank, AllianceError.Error9),
                BlueID = PromoteKey,
                CancelID = AllianceNotificationModel.CancelKey,
                OpenType = OpenAllianceTwiceNotarizeType.TwoButton_Blue,
            });
        }
    }

    private static void onHandleClickLeagueDismiss()
    {
        if (Now - Model.MyAllianceMemberInfo.JoinTime < GameConstants.RECELL_LEADER_NEED_JOIN_TIME.Value)
        {
            Notifications.Tell(GameText.Of("alliance_recall_panel_desc_003"));
            return;
        }

        var id = Member.id;
        var leagueId = Member.leagueId;
        Notifications.Ask(GameText.Of("alliance_recall_panel_desc_001", Name), RecallKey, () => Model.CSLeagueDismiss(leagueId, id));
    }

    /// <summary>Keeps the member's id, as the profile may show somebody else by the time the question is answered.</summary>
    private static Action RankChange(AllianceMemberType rank, AllianceError tip)
    {
        var id = Member.id;
        var leagueId = Member.leagueId;
        return () => Model.CSLeagueChangeRank(id, rank, leagueId, tip);
    }
}
