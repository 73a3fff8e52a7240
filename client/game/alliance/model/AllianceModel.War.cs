namespace Tessaroon.Client;

// The requests and answers of wars and titan hunts. Their state is in AllianceWarData and AllianceTitanData.
public sealed partial class AllianceModel
{
    /// <summary>The screen from which the titan hunt was entered.</summary>
    public int TitanBackScreenId { get; set; }

    /// <summary>The screen from which the war map was entered.</summary>
    public int WarBackScreenId { get; set; }

    /// <summary>Whom the player has attacked last in this war.</summary>
    public WarMemberInfo? CurAtkWarMemberInfo { get; set; }

    /// <summary>The defenders of the latest war battle by position; null where nobody stands.</summary>
    public List<HeroData?> TeamHeroDatas { get; private set; } = [];

    public DMatchInfo? MatchInfo { get; private set; }
    public int MedalLv { get; private set; }
    public int WarSkillId { get; private set; }

    /// <summary>Whether the alliance's war is in the stage <c>BattleBegan</c>.</summary>
    public bool IsWarBattleOn => War.AllianceWarInfo.WarStage == AllianceWarStage.BattleBegan;

    /// <summary>Whether any button leads the player to the team that defends in wars.</summary>
    public bool IsWarDefenceInReach => War.AllianceWarInfo.WarStage switch
    {
        AllianceWarStage.BattleBefore => !War.AllianceWarInfo.Spectator,
        AllianceWarStage.BattleBegan or AllianceWarStage.BattleEnd => false,
        _ => MyAllianceInfo.IsWar,
    };

    public bool IsWarClose => ApplicationModel.Instance.LEAGUE_WAR_CLOSE;

    /// <summary>Whether wars ask for a newer client than this one.</summary>
    public bool IsWarNoticeVersion =>
        ApplicationModel.Instance.GetSwitch(SwitchConstants.LEAGUE_WAR_NOTICE_VERSION) is { Length: > 0 } and not "0" and var version
        && CommonUtil.CompareVersions(GlobalConstants.ClientVersion, version) < 0;

    private AllianceWarData War => MyAllianceData.AllinaceWarData;

    public void CSSetJoinWar(bool joinWar) => Net.Send(new CSSetJoinWar { joinWar = joinWar }, isWait: false);

    public void CSLockTarget(long targetId) => Ask(new CSLockTarget { targetId = targetId });

    public void CSReleaseLock(long targetId) => Ask(new CSReleaseLock { targetId = targetId });

    public void CSCanAttackTarget(long targetId) => Ask(new CSCanAttackTarget { targetId = targetId });

    public void CSLeagueWarBattle(TeamData teamData, long targetId) =>
        BattleServerModel.Instance.AskForStart(new CSLeagueWarBattle { targetId = targetId, heros = teamData.SwitchWarBattleData() });

    public void CSObtainCountReward() => Ask(new CSObtainCountReward());

    public void CSObtainChestReward() => Ask(new CSObtainChestReward());

    /// <summary>It also comes when the game has connected again, and then the map of the war may be open.</summary>
    public void SCLeagueWarInit(SCLeagueWarInit message)
    {
        War.SCLeagueWarInit(message);
        Events.Notify(ApplicationCMD.AllianceWarUpdate);
    }

    public void SCLeagueWarUpdate(SCLeagueWarUpdate message) => War.SCLeagueWarUpdate(message);

    public void SCUpdateWarGrid(SCUpdateWarGrid message) => War.SCUpdateWarGrid(message);

    public void SCDeleteWarGrid(SCDeleteWarGrid message) => War.SCDeleteWarGrid(message);

    public void SCAddWarLog(SCAddWarLog message)
    {
        War.SCAddWarLog(message);
        Events.Notify(ApplicationCMD.AllianceWarLockTarget, message);
    }

    public void SCLockTarget(SCLockTarget message) => Events.Notify(ApplicationCMD.AllianceWarLockTarget, message);

    public void SCAttackTargetMovie(SCAttackTargetMovie message) => Events.Notify(ApplicationCMD.AllianceWarAttackTargetMovie, message);

    public void SCCanAttackTarget(SCCanAttackTarget message) => Events.Notify(ApplicationCMD.AllianceWarCanAttackTarget, message);

    public void SCLeagueWarBattle(SCLeagueWarBattle message)
    {
        if (message is { result: true, opponentInfo: { } opponent })
        {
            MatchInfo = opponent;
            MedalLv = CommonUtil.CalculateMedalLv(opponent.medal);
            TeamHeroDatas = LineUps.ByPosition(opponent.heros);
            WarSkillId = message.skillId;
        }

        BattleServerModel.Instance.SCLeagueWarBattle(message);
    }

    public void SCLeagueWarReward(SCLeagueWarReward message)
    {
        War.SCLeagueWarReward(message);
        MessageQueueManager.Instance.AddMessage(MessageQueueType.AllianceWarResults, isCheck: true, message);
    }

    public void SCObtainChestReward(SCObtainChestReward message)
    {
        if (!message.result)
        {
            Explain((AnswerCode)message.errorCode);
            return;
        }

        RewardPopUp.Show(
            message.dropInfo, FromType.FROM_ALLIANCEWAR, title: GameText.Of("alliance_war_chest_title"),
            subtitle: GameText.Of("alliance_war_chest_level_txt", message.joinPercent));
    }

    public void SCLeagueBossResultMsg(SCLeagueBossResultMsg message)
    {
        MyAllianceData.AllianceTitanData.ClearAllianceTitanResult();
        MyAllianceData.SetAllianceTitanResult(message);
        Notifications.ShowAllianceTitanHuntResults(null);
    }

    /// <summary>The gems come by themselves.</summary>
    public void SCObtainCountReward(SCObtainCountReward message)
    {
        if (!message.result) Explain((AnswerCode)message.errorCode);
    }

    // Nothing needs these four; they are there for a patch to fill. A refusal comes with a tip of the server.
    [Uncalled]
    public void CSAttackTarget(long targetId) { }

    public void SCSetJoinWar(SCSetJoinWar message) { }

    public void SCReleaseLock(SCReleaseLock message) { }

    public void SCAttackTarget(SCAttackTarget message) { }

    public void UpdateWarRedPoint() => War.UpdateWarRedPoint();

    /// <summary>True when wars are switched off; the player has then been told.</summary>
    public bool WarCloseTip()
    {
        if (!IsWarClose) return false;

        TipManager.Instance.Dialog(
            GameText.Of("Function_close_title"), GameText.Of("Function_close_text_tips"),
            GameText.Of(AllianceNotificationModel.OkKey), LeaveClosedWar, isClose: true);
        return true;
    }

    /// <summary>True when the War tab is not for the player; they have then been told why.</summary>
    public bool ShowAllianceWarTwiceNotarize()
    {
        var level = GameConstants.ALLIANCE_WAR_NEED_HUMAN_LEVEL.Value;
        var score = GameConstants.ALLIANCE_WAR_NEED_WAR_SCORE.Value;
        var reason = MyAllianceInfo switch
        {
            { IsWar: false } => War.AllianceWarInfo.EnemyWarButtleInfo.AllianceId > 0 ? null : GameText.Of("alliance_war_out_desc"),
            _ when PlayerModel.Instance.Level < level => GameText.Of("alliance_war_join_error_001", level),
            var info when info.WarScore < score => GameText.Of("alliance_war_join_error_002", score),
            { CurMemberNum: > AllianceRules.MostMembers } => GameText.Of("alliance_war_join_error_003"),
            _ => null,
        };
        if (reason is not null) Notifications.Tell(reason);
        return reason is not null;
    }

    public bool AllianceBossShowHarpoonHit() => ApplicationModel.Instance.TitanExtDropSwitch
        && HomeModel.Instance.GetBuildingCount(eBuildingType.HunterLodge)
            + HomeModel.Instance.GetBackupBuildingCount(eBuildingType.HunterLodge) > 0;

    private void LeaveClosedWar()
    {
        TipManager.Instance.HideDialog();
        TipManager.Instance.HideErrorTip();
        if (ScreenManager.CurrentScreen == ScreenType.SCREEN_ALLIANCE_WAR) LeaveWarMap();
        if (!HasLeague) return;

        Window_AllianceScript.Open(IsWarNoticeVersion ? Window_AllianceScript.MenuType.Members : Window_AllianceScript.MenuType.War);
    }

    /// <summary>Back to the screen from which the war map was entered.</summary>
    public void LeaveWarMap()
    {
        var jumps = JumpManager.Instance;
        switch (WarBackScreenId)
        {
            case ScreenType.SELECT_GATE or ScreenType.SELECT_GATE_S2 or ScreenType.SELECT_GATE_S3:
                jumps.EnterMapScreen(isMask: true, chapterId: 0, isEffect: false);
                break;
            case ScreenType.SCREEN_QUEST:
                jumps.EnterQuestScreen(isMask: true, questId: 0, levelId: 0, isEffect: false);
                break;
            default:
                jumps.EnterHomeScreen(isMask: true, isHideAllWindow: true);
                break;
        }
    }

    private void ForgetWar()
    {
        TitanBackScreenId = 0;
        WarBackScreenId = 0;
        CurAtkWarMemberInfo = null;
        TeamHeroDatas = [];
        MatchInfo = null;
        MedalLv = 0;
        WarSkillId = 0;
    }
}
