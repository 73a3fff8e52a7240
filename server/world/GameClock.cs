namespace Tessaroon.Server;

/// <summary>
/// The game's time in Unix milliseconds. It follows the computer's clock, but goes on where it was when that is set back: it never runs
/// backwards, not even over a restart. What it is ahead by then, and what the console skips, is kept as the skipped time.
/// </summary>
internal sealed class GameClock
{
    private const long Year = 366 * TimeSpan.MillisecondsPerDay;

    /// <summary>The last moment that a client's clock holds, in 2038.</summary>
    private const long End = int.MaxValue * 1000L;

    private readonly TimeProvider source;
    private readonly Database database;
    private long skipped;
    private long latest;

    public GameClock(TimeProvider source, Database database)
    {
        this.source = source;
        this.database = database;
        skipped = Stored("skipped");
        latest = Stored("latest");

        // An earlier version stored only what the console had skipped.
        if (latest == 0 && skipped > 0) latest = Computer + skipped;
    }

    public long Now
    {
        get
        {
            // A clock that was wrong by years and is right again needs no correction any more.
            var computer = Computer;
            if (Math.Abs(skipped) > Year && computer >= latest && computer <= End) skipped = 0;

            var now = computer + skipped;
            if (now >= latest && now <= End) latest = now;

            skipped = latest - computer;
            return latest;
        }
    }

    private long Computer => source.GetUtcNow().ToUnixTimeMilliseconds();

    public void Skip(TimeSpan time)
    {
        skipped += (long)time.TotalMilliseconds;
        latest += (long)time.TotalMilliseconds;
    }

    /// <summary>Each change that is stored takes the time along.</summary>
    public void Store() => database.Write(
        "INSERT INTO slices VALUES (0, 'latest', $1), (0, 'skipped', $2) ON CONFLICT DO UPDATE SET json = excluded.json", latest, skipped);

    private long Stored(string name) =>
        database.Number("SELECT CAST(json AS INTEGER) FROM slices WHERE owner = 0 AND name = $1", name);
}
