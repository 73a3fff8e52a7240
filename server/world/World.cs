using Microsoft.Data.Sqlite;

namespace Tessaroon.Server;

/// <summary>Everything behind the ports. Whoever touches it holds <see cref="Gate"/>, so features never think about threads.</summary>
internal sealed class World : IDisposable
{
    // A timer that keeps setting itself into the past must not keep everybody else out.
    private const int MostTimersAtOnce = 10_000;

    private static readonly TimeSpan Tick = TimeSpan.FromMilliseconds(100);

    private readonly Timer ticker;
    private readonly Copier? copier;
    private readonly HashSet<string> toldDamage = [];
    private long latestLook;
    private bool isDisposed;

    public World(ServerOptions options, string site)
    {
        // Making the rows takes a while, and nobody needs them before the first login.
        Task.Run(() => GameRows.Shipped);
        Options = options;
        Site = site;
        Registry = new Registry(options.Features);
        Database = new Database(options);
        Accounts = new Accounts(Database);
        Sessions = new Sessions(Database);
        Timers = new Timers(Database);
        Clock = new GameClock(options, Database);
        Presence = new Presence(this);
        ticker = new Timer(_ => OnTick(), null, Tick, Tick);
        copier = options.KeepsCopies ? new Copier(this) : null;
    }

    public Lock Gate { get; } = new();

    public ServerOptions Options { get; }

    /// <summary>The address of the web port, without a closing slash.</summary>
    public string Site { get; }

    public Registry Registry { get; }

    public Database Database { get; }

    public Accounts Accounts { get; }

    public Sessions Sessions { get; }

    public Timers Timers { get; }

    public GameClock Clock { get; }

    public Presence Presence { get; }

    /// <summary>What was wrong with the file when a change last failed on it; null again when one has been stored since.</summary>
    public StorageException? WriteError { get; private set; }

    /// <summary>The unreadable record that has kept the latest player out. Unlike <see cref="WriteError"/>, it holds up no timer.</summary>
    public StorageException? ReadError { get; set; }

    public Dictionary<long, Connection> InGame { get; } = [];

    public Dictionary<long, Connection> InChat { get; } = [];

    /// <summary>Does all of <paramref name="work"/> or, when it throws, nothing of it.</summary>
    public void Transact(Action<Change> work)
    {
        lock (Gate)
        {
            var change = new Change(this);
            try
            {
                work(change);
                WriteError = change.Commit() ? null : WriteError;
            }
            catch (SqliteException error) when (StorageException.TroubleIn(error) is { } trouble)
            {
                // The file stays open here, so the player has to quit before putting another in its place.
                if (trouble == StorageTrouble.Damaged) trouble = StorageTrouble.DamagedRecord;

                // Once for each kind of trouble: on a full disk every timer and request fails alike.
                if (WriteError?.Trouble != trouble) Options.Log($"{Database.FilePath} cannot be used: {error.Message}");

                throw WriteError = new StorageException(trouble, Database.FilePath, error.Message);
            }
            catch (StorageException damage)
            {
                if (toldDamage.Add(damage.Message)) Options.Log(damage.Message);

                throw;
            }
            finally
            {
                Database.RollBack();
            }
        }
    }

    /// <summary>As <see cref="Transact"/>, but a failure is logged and reported as false.</summary>
    public bool Run(Action<Change> work)
    {
        try
        {
            Transact(work);
            return true;
        }
        catch (StorageException)
        {
            return false;
        }
        catch (Exception error)
        {
            Options.Log($"a change failed: {error}");
            return false;
        }
    }

    public bool Run(long playerId, Action<Player> work) => Run(change => work(change.Player(playerId)));

    public void Answer(Connection from, Dictionary<Type, RequestHandler> handlers, msg_base request, byte[]? vector = null)
    {
        var playerId = from.PlayerId;
        var name = request.GetType().Name;
        if (playerId == 0 || !handlers.TryGetValue(request.GetType(), out var handler))
        {
            from.Log(playerId == 0 ? $"{name} came before the login" : $"nothing answers {name}");
            from.Send(new SCSystemError { errorCode = request._msgid() });
            return;
        }

        RunDueTimers();
        try
        {
            Transact(change =>
            {
                change.Cause = (playerId, vector);
                handler.Answer(change.Player(playerId), request);
                Registry.RequestChecks.ForEach(check => check(change.Player(playerId)));
            });
        }
        catch (Exception error) when (error is not FrameException)
        {
            if (error is not StorageException) from.Log(error is Refusal ? $"{name} refused: {error.Message}" : $"{name} failed: {error}");

            // The reason first: the client shows one tip a second, and has only a general one for the answer.
            if (Refusal.TipFor(error) is { } tip) from.Send(tip);

            var code = (error as Refusal)?.Code ?? (int)AnswerCode.Explained;
            if (handler.Refused(request, code) is { } answer) from.Send(answer);
        }
    }

    /// <summary>Ends a player's session, on both connections.</summary>
    public void Kick(long playerId, LoginVerdict reason) => Run(playerId, player => player.Kick(reason));

    /// <summary>A busy world is left alone until the next tick. Ticks that waited for it would pile up and take every worker thread.</summary>
    private void OnTick()
    {
        if (!Gate.TryEnter()) return;

        try
        {
            RunDueTimers();
        }
        finally
        {
            Gate.Exit();
        }
    }

    public void RunDueTimers()
    {
        lock (Gate)
        {
            TellLeap();
            if (!isDisposed) Presence.Tell();

            for (var count = 0; count < MostTimersAtOnce && !isDisposed && FirstDueTimer() is { } timer; count++)
            {
                if (Run(timer.PlayerId, player => Ring(player, timer))) continue;

                // A timer that fails is taken away, or it would fail again at every tick. One that could not be stored waits for the disk.
                if (WriteError is not null || !Run(_ => Take(timer))) return;
            }
        }
    }

    public void Dispose()
    {
        ticker.Dispose();
        copier?.Dispose();
        lock (Gate)
        {
            isDisposed = true;

            // The clock may have been set right since the latest change, and the time until the next opening counts from then.
            Run(_ => Clock.Store());
            Database.Dispose();
        }
    }

    /// <summary>
    /// Clients set their clocks by pings. When the computer has slept or its clock was set ahead, they must not wait for their next one:
    /// the timers that ring now say how long their next step takes, which only fits the new time.
    /// </summary>
    private void TellLeap()
    {
        var now = Clock.Now;
        if (now - latestLook > TimeSpan.MillisecondsPerSecond)
        {
            foreach (var connection in InGame.Values.ToArray()) connection.Send(new SCPing { date = now });
        }

        latestLook = now;
    }

    // An exception on the ticker's thread would end the process, and with it a game that runs its own server.
    private Timers.Stored? FirstDueTimer()
    {
        try
        {
            return Timers.FirstDue(Clock.Now);
        }
        catch (SqliteException error)
        {
            Options.Log($"the timers in {Database.FileName} cannot be read: {error.Message}");
            return null;
        }
    }

    private void Ring(Player player, Timers.Stored timer)
    {
        Take(timer);
        Registry.TimerHandlers[timer.Kind](player, timer.Json, timer.Due);
    }

    /// <summary>In a damaged file a timer may stay after all, and would ring for ever.</summary>
    private void Take(Timers.Stored timer)
    {
        if (!Timers.Remove(timer.PlayerId, timer.Kind, timer.Json))
        {
            var detail = $"the timer {timer.Kind} cannot be taken away";
            throw new StorageException(StorageTrouble.DamagedRecord, Database.FilePath, detail);
        }
    }
}
