namespace Tessaroon.Client;

/// <summary>The player's alliance as the server keeps it current, the one looked at last, and the latest search.</summary>
public sealed partial class AllianceModel : Singleton<AllianceModel>, ISessionState
{
    private const int ClothType = 1, SignType = 2;

    public bool HasLeague { get; private set; }
    public AllianceData MyAllianceData { get; } = new(isMySelf: true);
    public AllianceData OtherAllianceData { get; } = new(isMySelf: false);
    public List<AllianceInfo> SearchAllianceInfoList { get; set; } = [];

    /// <summary>Its keys are the members who are online.</summary>
    public Dictionary<long, long> AllianceMemberOnlineStatus { get; set; } = [];

    /// <summary>Empty while the player has no alliance, as are the two members.</summary>
    public AllianceInfo MyAllianceInfo => MyAllianceData.AllianceInfo;

    public AllianceMemberInfo MyAllianceMemberInfo => MyAllianceData.AllianceSelfInfo!;
    public AllianceMemberInfo MyAllianceLeaderInfo => MyAllianceData.AllianceLeaderInfo;
    public AllianceInfo OtherAllianceInfo => OtherAllianceData.AllianceInfo;

    public int AllianceNameMinLength => GameConstants.ALLIANCE_NAME_CHARACTER_NUMBER.Value.Min;
    public int AllianceNameMaxLength => GameConstants.ALLIANCE_NAME_CHARACTER_NUMBER.Value.Max;
    [Uncalled] public int AllianceDescMinLength => GameConstants.ALLIANCE_DESCRIPTION_CHARACTER_NUMBER.Value.Min;
    public int AllianceDescMaxLength => GameConstants.ALLIANCE_DESCRIPTION_CHARACTER_NUMBER.Value.Max;
    public int AllianceLabelMaxLength => GameConstants.ALLIANCE_LABELS_SELECTED_MAX_NUMBER.Value;
    public int RequiredMinTrophies => GameConstants.ALLIANCE_CUP_SECTION.Value.Min;
    public int RequiredMaxTrophies => GameConstants.ALLIANCE_CUP_SECTION.Value.Max;
    public int RequiredUnitTrophies => GameConstants.ALLIANCE_CUP_SECTION_UNIT.Value;
    public int AllianceMessageMaxLength => GameConstants.ALLIANCE_NOTICE_CHARACTER_NUMBER.Value;

    /// <summary>The cloths, with an empty entry at both ends so that a picker can bring each to its middle.</summary>
    public List<ConfAllianceFlag?> AllianceIconBgList => GetConfAllianceFlagList();

    /// <summary>The signs, likewise.</summary>
    public List<ConfAllianceFlag?> AllianceIconList => GetConfAllianceIconList();

    private static NotificationManager Events => NotificationManager.Instance;

    public void ResetHasLeague() => HasLeague = false;

    public List<ConfAllianceFlag?> GetConfAllianceFlagList() => FlagsOf(ClothType);

    public List<ConfAllianceFlag?> GetConfAllianceIconList() => FlagsOf(SignType);

    /// <summary>Counted without the empty entry; -1 for an unknown id and -2 for a sign.</summary>
    public int GetAllianceIconBgIndex(int id) => AllianceIconBgList.IndexOf(ConfAllianceFlag.Get(id)) - 1;

    public int GetAllianceIconIndex(int id) => AllianceIconList.IndexOf(ConfAllianceFlag.Get(id)) - 1;

    public int GetAllianceLanguageIndex(int id) => ConfAllianceLanguage.array.FindIndex(row => row.sn == id);

    public ConfAllianceLabel? GetConfAllianceLabel(int index) => ConfAllianceLabel.array.ElementAtOrDefault(index);

    [Uncalled]
    public List<int> GetAllianceLabelIds(List<int> labelIndexs) =>
        [.. labelIndexs.Select(GetConfAllianceLabel).OfType<ConfAllianceLabel>().Select(row => row.sn)];

    public string GetAllianceTypeString(AllianceType allianceType) =>
        GameText.Of(allianceType == AllianceType.InviteOnly ? "alliance_panel_invite_only_desc_001" : "alliance_panel_open_desc_001");

    public int GetOpenAllianceNeedLevel() => ConfGameFunction.Get(AllianceRules.Function)?.needLevel ?? 1;

    public bool IsOpenAlliance() => PlayerModel.Instance.Level >= GetOpenAllianceNeedLevel();

    public int GetAllianceCreateCost() => GameConstants.ALLIANCE_CREATE_COST.Value;

    public bool IsHaveJurisdiction(AllianceJurisdiction jurisdiction) =>
        AllianceRules.Allows(ConfAllianceRank.Get((int)MyAllianceMemberInfo.Type), ConfAllianceJurisdiction.Get(jurisdiction.ToString()));

    public void SCLeagueInit(SCLeagueInit leagueInit)
    {
        HasLeague = leagueInit.hasLeague;
        MyAllianceData.Clear();
        if (HasLeague)
        {
            MyAllianceData.SetAllianceInfo(leagueInit.leagueInfo);

            // The badge of a notice outlasts the session, until the player has seen it.
            var isUnseen = MyAllianceInfo.IsNewNotice && Settings.GetInt(NewChatModel.NoticePopUpKey) == 0;
            RedDotManager.Instance.SetPoint(RedDotType.AllianceMeeageChat, isUnseen ? 1 : 0);
            MyAllianceData.SetAllianceMemberInfos(leagueInit.members);
            MyAllianceData.SetAllianceMemberRequestInfos(leagueInit.requests);
            MyAllianceData.SetAllianceTitanData(leagueInit.bossInfo);
        }

        // The role's data names the alliance, which was not known at the login itself.
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_LOGIN_GAME, "", "", "", "");
        Events.Notify(ApplicationCMD.ALLIANCE_REFRESH, leagueInit);
        Events.Notify(ApplicationCMD.ALLIANCE_INIT);
    }

    public void SCLeagueUpdate(SCLeagueUpdate leagueUpdate)
    {
        if (leagueUpdate.updateInfo is not { } update) return;

        HasLeague = update.hasLeague;
        if (HasLeague)
        {
            Apply(update);
            Events.Notify(ApplicationCMD.ALLIANCE_UPDATE, leagueUpdate);
        }
        else
        {
            // Joining has ended every request.
            askedLeagues.Clear();
            MyAllianceData.Clear();
        }

        Events.Notify(ApplicationCMD.ALLIANCE_REFRESH, leagueUpdate);
    }

    public void OnSessionEnded()
    {
        ResetHasLeague();
        MyAllianceData.Clear();
        MyAllianceData.AllianceTitanData.ForgetResults();
        OtherAllianceData.Clear();
        SearchAllianceInfoList = [];
        AllianceMemberOnlineStatus = [];
        changeRankType = default;
        askedLeagues.Clear();
        ForgetWar();
    }

    private static List<ConfAllianceFlag?> FlagsOf(int type) =>
        ConfAllianceFlag.array.Count == 0 ? [] : [null, .. ConfAllianceFlag.array.Where(row => row.type == type), null];

    private void Apply(DLeagueUpdateInfo update)
    {
        MyAllianceData.SetAllianceInfo(update.leagueInfo);
        MyAllianceData.SetAllianceMemberInfos([.. update.memberAdd, .. update.memberMod]);
        MyAllianceData.RemoveAllianceMemberInfos(update.memberDel);
        MyAllianceData.SetAllianceMemberRequestInfos(update.requestAdd);
        MyAllianceData.RemoveAllianceMemberRequestInfos(update.requestDel);
        if (update.bossInfo is not null) MyAllianceData.SetAllianceTitanData(update.bossInfo);
        if (update.needUpdateOnline) MyAllianceData.SetAllianceMemberOnline(update.onlineMember);
    }
}
