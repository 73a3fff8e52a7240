namespace Tessaroon.Client;

/// <summary>The profile that the server has sent last.</summary>
public sealed class OtherPlayerInfoModel : Singleton<OtherPlayerInfoModel>, ISessionState
{
    private DPlayerInfo record = new();

    public long id => record.id;
    public string name => record.name ?? "";
    public int level => record.level;
    public int medal => record.medal;
    public string? imageId => record.imageId;
    public long avatarInfo => record.avatarInfo;
    public int globalRank => record.globalRank;

    /// <summary>0 for a player without an alliance.</summary>
    public long leagueId => record.leagueId;

    public string leagueName => record.leagueName ?? "";
    public int banner => record.banner;
    public int bannerBack => record.bannerBack;
    public AllianceMemberType rank => (AllianceMemberType)record.rank;
    public long joinTime => record.joinTime;

    /// <summary>Unix milliseconds; 0 while they are online, -1 when it is not known.</summary>
    public long lastActiveTime => record.lastActiveTimeSpecified ? record.lastActiveTime : -1;

    /// <summary>The defence team by position; null where nobody stands.</summary>
    public List<HeroData?> Team { get; private set; } = [];

    public int teamPower => LineUps.PowerOf(record.heros);
    public int teamCost => Team.Sum(hero => hero?.TeamCost ?? 0);

    public void OnSCGetPlayerInfo(SCGetPlayerInfo message) => SetPlayerInfo(message.result);

    /// <summary>Raises its event also for an answer without a profile, so that no window waits for ever.</summary>
    public void SetPlayerInfo(DPlayerInfo? info)
    {
        if (info is null) Log.Info("get player info null----------------");
        record = info ?? new();
        Team = LineUps.ByPosition(record.heros);
        NotificationManager.Instance.Notify(ApplicationCMD.GetOtherPlayerInfo);
    }

    public void OnSessionEnded()
    {
        record = new();
        Team = [];
    }
}
