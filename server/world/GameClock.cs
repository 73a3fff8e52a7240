namespace Tessaroon.Server;

/// <summary>
/// The game's time in Unix milliseconds. It follows the computer's clock, which may be wrong or set anew at any moment. So it never runs
/// backwards, not even after a restart, and no leap is longer than a year.
/// </summary>
internal sealed class GameClock
{
    private const long LongestLeap = 366 * TimeSpan.MillisecondsPerDay;

    private readonly TimeProvider source;
    private readonly Database database;
    private long skipped;
    private long latest;

    public GameClock(TimeProvider source, Database database)
    {
        this.source = source;
        this.database = database;
        skipped = Stored("skipped");
        latest = Stored("latest") is > 0 and var time ? time : Computer + skipped;
    }

    public long Now
    {
        get
        {
            var computer = Computer;
            var now = computer + skipped;

            // Such a leap mostly means that the clock was years behind and is right again. Then it counts without a correction.
            if (now > latest + LongestLeap) now = computer;

            latest = Math.Clamp(now, latest, latest + LongestLeap);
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
