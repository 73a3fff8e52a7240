using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>One transaction: a request, a timer or a command. What it alters is stored together, and only then are messages sent.</summary>
public sealed class Change
{
    private const long Nobody = 0;

    private readonly Dictionary<long, Player> players = [];
    private readonly Dictionary<(long Owner, string Name), (object Value, string Json)> slices = [];
    private readonly Dictionary<string, object> surveys = [];
    private readonly List<Action> afterwards = [];

    internal Change(World world) => (World, Now) = (world, world.Clock.Now);

    /// <summary>Unix milliseconds; the same throughout the change.</summary>
    public long Now { get; }

    /// <summary>The players who have a game connection.</summary>
    public IReadOnlyList<Player> InGame => [.. World.InGame.Keys.Select(Player)];

    /// <summary>The players who have a chat connection.</summary>
    public IReadOnlyList<Player> InChat => [.. World.InChat.Keys.Select(Player)];

    /// <summary>Every player of the world, present or not.</summary>
    public IReadOnlyList<Player> Everybody => [.. World.Accounts.AllIds().Select(Player)];

    /// <summary>All chance of the server comes from here, so that a test can set it.</summary>
    public Random Dice => World.Options.Dice;

    internal World World { get; }

    /// <summary>Who asked for this change, and the vector of the frame if it was encrypted.</summary>
    internal (long PlayerId, byte[]? Vector) Cause { get; set; }

    /// <summary>Any player, present or not; null for an id that nobody has.</summary>
    public Player? Find(long playerId) => World.Accounts.Exists(playerId) ? Player(playerId) : null;

    /// <summary>A slice that belongs to no player, such as a chat room. Alter it in place.</summary>
    public T Shared<T>(string key)
        where T : class, new() => Slice<T>(Nobody, $"{typeof(T).FullName} {key}");

    /// <summary>Starts a timer that belongs to no player, or moves the equal one. <see cref="Registry.WorldTimer"/> handles it.</summary>
    public void SetTimer(object timer, long due) => World.Timers.Set(Nobody, timer, due);

    public void CancelTimer(object timer) => World.Timers.Cancel(Nobody, timer);

    internal Player Player(long id) => players.TryGetValue(id, out var known) ? known : players[id] = new Player(this, id);

    /// <summary>That slice of every player who has one, by id, in one query. Only for reading: what is altered may not be stored.</summary>
    internal Dictionary<long, T> Survey<T>()
    {
        var name = typeof(T).FullName!;
        if (!surveys.TryGetValue(name, out var known))
        {
            surveys[name] = known = World.Database.Read(
                "SELECT id, json FROM accounts CROSS JOIN slices ON owner = id AND name = $1",
                row => (row.GetInt64(0), Parse<T>(row.GetString(1), name)),
                name).ToDictionary();
        }

        var all = (Dictionary<long, T>)known;
        foreach (var (key, slice) in slices.Where(each => each.Key.Name == name))
        {
            all[key.Owner] = (T)slice.Value;
        }

        return all;
    }

    /// <summary>Whether this change has altered a slice of that player whose class is marked by <typeparamref name="T"/>.</summary>
    internal bool HasAltered<T>(long owner) => slices.Any(each => each.Key.Owner == owner && each.Value is (T slice, var stored)
        && TextOf(slice) != TextOf(JsonSerializer.Deserialize(stored, slice.GetType())!));

    internal T Slice<T>(long owner, string name)
        where T : class, new()
    {
        if (!slices.TryGetValue((owner, name), out var slice))
        {
            var stored = World.Database.Read(
                "SELECT json FROM slices WHERE owner = $1 AND name = $2", row => row.GetString(0), owner, name);
            var json = stored is [var text] ? text : JsonSerializer.Serialize(new T());
            slices[(owner, name)] = slice = (Parse<T>(json, name), json);
        }

        return (T)slice.Value;
    }

    /// <summary>Runs once the change is stored, and never if it is not.</summary>
    internal void Then(Action action) => afterwards.Add(action);

    /// <summary>True when the change has altered anything that is stored.</summary>
    internal bool Commit()
    {
        StoreSlices();
        var hasAltered = World.Database.HasWritten;
        if (hasAltered && Cause.Vector is { } vector && !World.Sessions.MarkDone(Cause.PlayerId, vector))
        {
            throw new FrameException("a request is replayed that has been carried out");
        }

        foreach (var player in players.Values)
        {
            // The answer to a mere question is not worth a write: who misses it asks again.
            player.Post(keep: hasAltered || player.Id != Cause.PlayerId);
        }

        if (World.Database.HasWritten) World.Clock.Store();

        World.Database.Commit();
        afterwards.ForEach(action => action());
        return hasAltered;
    }

    private static string TextOf(object slice) => JsonSerializer.Serialize(slice, slice.GetType());

    private T Parse<T>(string json, string name)
    {
        try
        {
            return (T)StoredRecord.Read(name, json, typeof(T));
        }
        catch (JsonException error)
        {
            throw new StorageException(StorageTrouble.DamagedRecord, World.Database.FilePath, error.Message);
        }
    }

    private void StoreSlices()
    {
        foreach (var ((owner, name), (value, before)) in slices)
        {
            var json = TextOf(value);
            if (json != before)
            {
                World.Database.Write(
                    "INSERT INTO slices VALUES ($1, $2, $3) ON CONFLICT DO UPDATE SET json = excluded.json", owner, name, json);
            }
        }
    }
}
