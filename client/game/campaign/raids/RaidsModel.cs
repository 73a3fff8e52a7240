namespace Tessaroon.Client;

/// <summary>Whom the player may raid next. The server offers one opponent at a time, and forgets him when the fight begins.</summary>
public sealed class RaidsModel : Singleton<RaidsModel>, ISessionState
{
    private readonly PaymentGuard askGuard = new();
    private int revengeLogId, medalsBefore;

    /// <summary>Null while the server looks, and when nobody was found.</summary>
    public DMatchInfo? Opponent { get; private set; }

    /// <summary>Whom the present fight is against; null in any other, and in one of an earlier session.</summary>
    public DMatchInfo? Raided { get; private set; }

    /// <summary>An answer is on its way.</summary>
    public bool IsLooking { get; private set; }

    public bool IsRevenge => revengeLogId > 0;

    private PvpLogType RaidType => IsRevenge ? PvpLogType.REVERGE : PvpLogType.MATCH;

    /// <summary>There is no tournament, so nobody is in its team.</summary>
    public bool HeroInToutnamentTeam(long heroId) => false;

    /// <summary>Asks the server for an opponent, unless one has been found already or is being looked for.</summary>
    /// <param name="logId">The raid to be paid back; 0 asks for anybody who is about as strong as the player.</param>
    public void Look(int logId)
    {
        if (Opponent is not null && revengeLogId == logId) return;
        if (revengeLogId != logId) askGuard.Release();
        revengeLogId = logId;
        var request = new CSPvpMatch { pvpBattleType = (int)RaidType };
        if (IsRevenge) request.pvpBattleParam = logId;
        Ask(request);
    }

    public void LookForAnother() => Ask(new CSPvpRematch { pvpBattleType = (int)RaidType, pvpBattleParam = revengeLogId });

    /// <summary>Its answer opens the battle screen.</summary>
    public void Raid(int teamId) =>
        BattleServerModel.Instance.AskForStart(new CSPvpBattle { teamId = teamId, pvpBattleType = (int)RaidType });

    /// <summary>Ignores a late answer about another raid than the one that is asked for now.</summary>
    public void SCPvpMatchResult(SCPvpMatchResult message)
    {
        if (message.pvpBattleParam == revengeLogId) Take(message.result ? message.opponentInfo : null);
    }

    /// <summary>Stops looking, and forgets who was found.</summary>
    public void GiveUp() => Take(null);

    /// <summary>Begins the fight that the server has let the player have.</summary>
    public void SCPvpBattle(SCPvpBattle message)
    {
        if (!message.result) return;
        BattleServerModel.Instance.SCPvpBattle(message, ConfRaidRank.Get(RankOf(Opponent?.medal ?? 0))?.battlefield ?? 0);
        Raided = Opponent;
        medalsBefore = PlayerModel.Instance.MedalNum;
        Opponent = null;
        BattleManager.Instance.OpenScreen();
    }

    /// <summary>Tells the analytics how the raid has changed both players.</summary>
    public void OnResult(SCBattleResult result)
    {
        if (Raided is not { } other) return;
        var after = medalsBefore + result.medalChange;
        var theirs = other.medal
            + (result.win ? -RaidRules.Loss(other.medal, medalsBefore) : RaidRules.Gain(other.medal, medalsBefore));
        DataCollectionManager.Instance.RaidDataCollection(
            DataCollectionManager.RaidEnded, medalsBefore, after, RankOf(medalsBefore), RankOf(after),
            other.medal, theirs, RankOf(other.medal), RankOf(theirs), result.win ? 1 : 0);
        Raided = null;
    }

    public void OnSessionEnded()
    {
        revengeLogId = medalsBefore = 0;
        Opponent = Raided = null;
        IsLooking = false;
        askGuard.Release();
    }

    private static int RankOf(int medals) => CommonUtil.CalculateMedalLv(medals);

    /// <summary>Sends nothing while an answer is on its way. Each request brings somebody else, and a raid goes to the last one.</summary>
    private void Ask(msg_base request)
    {
        Opponent = null;
        IsLooking = true;
        if (askGuard.Passes()) Net.Send(request, isWait: false);
    }

    private void Take(DMatchInfo? found)
    {
        askGuard.Release();
        Opponent = found;
        IsLooking = false;
        NotificationManager.Instance.Notify(ApplicationCMD.PvpMatch);
    }
}
