namespace Tessaroon.Client;

/// <summary>Takes the start of a fight from the server, and sees to it that its result gets back there.</summary>
public sealed partial class BattleServerModel : Singleton<BattleServerModel>, ISessionState
{
    private const string AnyToken = "-1";

    /// <summary>The tutorial's fight costs nobody a hero. It keeps no result, and is the only one that is shown again without.</summary>
    private static readonly int TutorialStars = Rules.Fight.StarsFor(isWon: true, heroesAsleep: 0);

    private readonly PaymentGuard startGuard = new();
    private bool isAwaitingAnswer, hasLostSession;

    public DStageLevelBattle? dStageLevelBattle { get; private set; }

    /// <summary>The fight that runs, or the last one as it ended. Null after a login.</summary>
    public Fight? Fight { get; private set; }

    /// <summary>Whether the level had not been won before.</summary>
    public bool IsFirst { get; private set; }

    /// <summary>Those of the last result, for a window that comes after a new login, when <see cref="Fight"/> is forgotten.</summary>
    public int Stars { get; private set; } = TutorialStars;

    /// <summary>The rows of the heroes of the last result, for the same window. The tutorial's fight has none.</summary>
    public List<int> Heroes { get; private set; } = [];

    /// <summary>A local fight sends and keeps nothing.</summary>
    public bool IsLocal { get; private set; }

    /// <summary>The server has answered the result of the last fight.</summary>
    public bool IsAnswered { get; private set; }

    private static IRowSource Rows => LoadedRows.Instance;

    /// <summary>Asks the server for a fight, unless it is asked already: each request that arrives begins one and takes its price.</summary>
    public void AskForStart(msg_base request)
    {
        if (startGuard.Passes()) Net.Send(request, isWait: true);
    }

    /// <summary>The server has begun the fight or refused it.</summary>
    public void OnStartAnswered() => startGuard.Release();

    /// <summary>Takes the fight and raises BEFORE_BATTLEUT; who asked for it calls <see cref="BattleManager.OpenScreen"/>.</summary>
    public void SCStageLevelBattle(SCStageLevelBattle message)
    {
        if (!message.result)
        {
            GuideManager.Instance.OnFightRefused();
            return;
        }

        TakeLevel(message, isLocal: false);
        LevelAnalytics.OnStart(message.info?.levelId ?? 0);
        NotificationManager.Instance.Notify(ApplicationCMD.BEFORE_BATTLEUT);
    }

    public void TakeLevel(SCStageLevelBattle message, bool isLocal)
    {
        Take(FightStarts.Of(Rows, message), isLocal);
        dStageLevelBattle = message.info;
        BattleServerTeamData.BattleTeamModel.Instance.Init(message.battleTeam ?? new());
        IsFirst = message.isFirst;
    }

    /// <param name="battlefield">The row of <see cref="ConfBattleMap"/> on which the raid is shown.</param>
    public void SCPvpBattle(SCPvpBattle message, int battlefield)
    {
        if (message.result) Take(FightStarts.Of(Rows, message) with { Battlefield = battlefield });
    }

    /// <summary>Takes the fight and raises BEFORE_BATTLEUT; the war map opens the screen when its flight has landed.</summary>
    public void SCLeagueWarBattle(SCLeagueWarBattle message)
    {
        if (!message.result) return;
        Take(FightStarts.Of(Rows, message));
        NotificationManager.Instance.Notify(ApplicationCMD.BEFORE_BATTLEUT);
    }

    /// <summary>Makes any fight the one that the battle screen will play.</summary>
    public void Take(FightStart start, bool isLocal = false)
    {
        Fight = new(start);
        IsLocal = isLocal;
        dStageLevelBattle = null;
        IsFirst = IsAnswered = isAwaitingAnswer = false;
        BattleManager.Instance.IsInBattle = true;
        BattleManager.Instance.isFledBattle = false;
        Keep(milliseconds: 0);
    }

    /// <summary>Takes the answer to a result. False if none is awaited: the result was sent twice, and this is the second answer.</summary>
    public bool SCBattleResult(SCBattleResult message)
    {
        if (!isAwaitingAnswer) return false;
        isAwaitingAnswer = false;
        IsAnswered = true;
        if (KeptResult.Read() is { } kept)
        {
            Stars = Rules.Fight.StarsFor(message.win, kept.heros.Count(hero => hero.endHp == 0));
            Heroes = kept.heros.ConvertAll(hero => hero.sn);
        }

        KeptResult.Forget();
        BattleManager.Instance.IsInBattle = false;
        return true;
    }

    /// <summary>Sends the kept result, if it is the one that the server asks for.</summary>
    public void SendBattleDataLocal(string token)
    {
        if (KeptResult.Read() is not { } result || (token != AnyToken && token != result.token)) return;
        isAwaitingAnswer = true;
        Net.Send(new CSBattleResult { result = result }, true);
    }

    /// <summary>Sends a result again that has no answer yet. If the server had it already, it repeats its first answer.</summary>
    public void OnReconnected()
    {
        if (isAwaitingAnswer) SendBattleDataLocal(AnyToken);
    }

    /// <summary>The server has forgotten the session. A fight is played to its end first; the next login then brings its result.</summary>
    public void OnReconnectRefused()
    {
        hasLostSession = BattleManager.Instance.IsInBattle && !isAwaitingAnswer && ScreenManager.IsOpen(ScreenType.BATTLE_SCREEN);
        if (hasLostSession) NetConnectManager.Instance.AwaitPlayer();
        else NetConnectManager.Instance.UnConnectTipLoginError();
    }

    public void OnSessionEnded()
    {
        Fight = null;
        dStageLevelBattle = null;
        Stars = TutorialStars;
        Heroes = [];
        IsFirst = IsLocal = IsAnswered = isAwaitingAnswer = hasLostSession = false;
    }

    internal void Ping()
    {
        if (BattleManager.Instance.IsInBattle && !IsLocal && !hasLostSession) BattlePingManager.Instance.SendBattlePing();
    }

    /// <summary>Keeps the fight as it stands. If the game is killed before the end, it counts as left, and its energy comes back.</summary>
    internal void Keep(int milliseconds)
    {
        if (IsLocal || Fight is null) return;
        KeptResult.Keep(FightReport.Of(Fight, milliseconds));
        if (Fight.IsOver) Settings.Save();
    }

    /// <summary>The fight is over or left, and the screen has shown it.</summary>
    internal void Finish(int milliseconds)
    {
        if (Fight is not { } fight) return;
        Keep(milliseconds);
        BattleManager.Instance.isFledBattle = !fight.IsOver;
        if (IsLocal) BattleManager.Instance.IsInBattle = false;
        BattleManager.Instance.OnEnded(fight);

        // After a kick nothing is sent: its dialog stays as it is, and the next login brings the result.
        if (hasLostSession) NetConnectManager.Instance.UnConnectTipLoginError();
        else if (!IsLocal && !NetConnectManager.Instance.isKickPlayerTip) SendBattleDataLocal(AnyToken);
    }
}
