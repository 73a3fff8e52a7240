using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>Where a feature says what it answers. Each handler runs as one <see cref="Change"/>.</summary>
public sealed class Registry
{
    private readonly string feature = "";

    internal Registry(IEnumerable<IFeature> extra)
    {
        foreach (var each in Implementations.Of<IFeature>().Concat(extra))
        {
            feature = each.GetType().Name;
            each.Register(this);
        }
    }

    internal Dictionary<Type, RequestHandler> GameRequests { get; } = [];

    internal Dictionary<Type, RequestHandler> ChatRequests { get; } = [];

    internal Dictionary<string, Action<Player, string, long>> TimerHandlers { get; } = [];

    internal Dictionary<string, Action<Player>> NewPlayerSteps { get; } = [];

    internal List<Action<Player, DHuman>> HumanSteps { get; } = [];

    internal List<(LoginStage Stage, Action<Player> Step)> LoginSteps { get; } = [];

    internal List<Action<Player>> ChatLoginSteps { get; } = [];

    internal List<(LoginStage Stage, Action<Player> Step)> GrowSteps { get; } = [];

    internal Dictionary<Type, List<Action<Player, IDeed>>> DeedListeners { get; } = [];

    internal List<Action<Player>> RequestChecks { get; } = [];

    internal Dictionary<int, Func<Player, Reward, RewardSource, int>> RewardKinds { get; } = [];

    internal Dictionary<ExchangeKind, Action<Player, ExchangeValues>> Exchanges { get; } = [];

    internal List<Func<Player, int, int, bool>> GearUses { get; } = [];

    internal List<(HeroDuties Duty, Func<Player, IEnumerable<long>> Heroes)> HeroDuties { get; } = [];

    internal Dictionary<BattleType, FightKind> FightKinds { get; } = [];

    internal Dictionary<string, ConsoleCommand> Commands { get; } = [];

    internal Func<Player, AllianceSeat?> AllianceSeatOf { get; private set; } = _ => null;

    /// <summary>Answers a request on the game connection. <paramref name="refused"/> is sent when the handler throws.</summary>
    public void Request<T>(Action<Player, T> answer, Func<T, msg_base>? refused = null)
        where T : msg_base => GameRequests.Add(typeof(T), HandlerOf(answer, (request, _) => refused?.Invoke(request)));

    /// <summary>As the other, for an answer that carries the <see cref="Refusal.Code"/>.</summary>
    public void Request<T>(Action<Player, T> answer, Func<T, int, msg_base> refused)
        where T : msg_base => GameRequests.Add(typeof(T), HandlerOf(answer, refused));

    /// <summary>As a request of the game, on the chat connection.</summary>
    public void ChatRequest<T>(Action<Player, T> answer, Func<T, msg_base>? refused = null)
        where T : msg_base => ChatRequests.Add(typeof(T), HandlerOf(answer, (request, _) => refused?.Invoke(request)));

    /// <summary>Runs behind every request of a player, which it refuses as a whole by throwing.</summary>
    public void RequestCheck(Action<Player> check) => RequestChecks.Add(check);

    /// <summary>Answers one kind of <see cref="CSExchangeFunc"/>. Its result message is taken care of.</summary>
    public void Exchange(ExchangeKind kind, Action<Player, ExchangeValues> answer) => Exchanges.Add(kind, answer);

    /// <summary>Listens to one class of deed, within the change in which it is done.</summary>
    public void Deed<T>(Action<Player, T> listen)
        where T : IDeed
    {
        DeedListeners.TryAdd(typeof(T), []);
        DeedListeners[typeof(T)].Add((player, deed) => listen(player, (T)deed));
    }

    /// <summary>Reports the new day to a player who is online at midnight. The others get the same report at their login.</summary>
    public void Midnight(Action<Player> report) => Deed<DayBegan>((player, _) =>
    {
        if (player.IsOnline) report(player);
    });

    /// <summary>Gives the rewards of one of <see cref="RewardTypes"/>, also when their list is full.</summary>
    public void Reward(int type, Action<Player, Reward> give) => LimitedReward(type, (player, reward, _) =>
    {
        give(player, reward);
        return reward.Count;
    });

    /// <summary>For rewards that may not all arrive: <paramref name="give"/> says how many did.</summary>
    public void LimitedReward(int type, Func<Player, Reward, RewardSource, int> give) => RewardKinds.Add(type, give);

    /// <summary>Says whether a troop or an artifact, by <see cref="RewardTypes"/> and id, is carried and cannot be used up.</summary>
    public void GearInUse(Func<Player, int, int, bool> isInUse) => GearUses.Add(isInUse);

    /// <summary>Names the heroes whom the feature keeps busy, so that others do not take them away.</summary>
    public void HeroDuty(HeroDuties duty, Func<Player, IEnumerable<long>> heroes) => HeroDuties.Add((duty, heroes));

    /// <summary>Settles the fights of one <c>battleType</c>, which the feature starts with <see cref="Fights.BeginFight"/>.</summary>
    public void Fight(FightKind kind) => FightKinds.Add(kind.Type, kind);

    /// <summary>Handles timers of one record class. The number is the time at which it was due, which may be long ago.</summary>
    public void Timer<T>(Action<Player, T, long> ring) =>
        TimerHandlers.Add(Timers.KindOf(typeof(T)), (player, json, due) => ring(player, JsonSerializer.Deserialize<T>(json)!, due));

    /// <summary>Handles the timers of <see cref="Change.SetTimer"/>, which belong to no player.</summary>
    public void WorldTimer<T>(Action<Change, T, long> ring) => Timer<T>((nobody, timer, due) => ring(nobody.Change, timer, due));

    /// <summary>Adds the feature's share to the player of day 30 that "grow" makes. Growing twice gives nothing twice.</summary>
    public void Grow(LoginStage stage, Action<Player> grow) => GrowSteps.Add((stage, grow));

    /// <summary>Gives what a player starts with. Players who are older than the feature get it at their next login.</summary>
    public void NewPlayer(Action<Player> equip) => NewPlayerSteps.Add(feature, equip);

    /// <summary>Fills the feature's members of the record in the character login result.</summary>
    public void Human(Action<Player, DHuman> describe) => HumanSteps.Add(describe);

    /// <summary>Pushes the feature's share of the initial data.</summary>
    public void Login(LoginStage stage, Action<Player> push) => LoginSteps.Add((stage, push));

    public void ChatLogin(Action<Player> push) => ChatLoginSteps.Add(push);

    /// <summary>Tells the chat in which alliance a player is, or null. It is asked anew for every line.</summary>
    public void AllianceSeat(Func<Player, AllianceSeat?> seatOf) => AllianceSeatOf = seatOf;

    /// <summary>Adds the console command "name PLAYER arguments".</summary>
    public void Command(string name, string arguments, string help, Action<Player, Arguments> run) =>
        Commands.Add(name, new ConsoleCommand($"{name} PLAYER {arguments}".TrimEnd(), help, run));

    private static RequestHandler HandlerOf<T>(Action<Player, T> answer, Func<T, int, msg_base?> refused)
        where T : msg_base => new((player, request) => answer(player, (T)request), (request, code) => refused((T)request, code));
}
