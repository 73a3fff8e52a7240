using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>
/// The game's time in Unix milliseconds: the computer's clock and what the console has skipped. It never runs backwards, not even over a
/// restart. While the clock is behind the latest moment, or shows a time that nobody can believe, the game goes on from that moment.
/// </summary>
internal sealed class GameClock
{
    private const long Day = TimeSpan.MillisecondsPerDay, Year = 366 * Day;

    /// <summary>The year 2036. The clients' clocks end two years later, and a game that was there once could not come back.</summary>
    private const long Unbelievable = 2_082_758_400_000;

    // A clock that starts anew whenever the computer does would add one each time.
    private const int MostCorrections = 8;

    private readonly ServerOptions options;
    private readonly Database database;

    // What had to be added to the clock, beginning with the 0 for a right one. The last is in use. A clock that is set right falls back to
    // an earlier one, so that the game does not leap ahead.
    private readonly List<long> corrections;
    private long skipped;
    private long latest;

    // The farthest that the game has ever gone ahead at once. The player was away, or the clock was wrong.
    private long leap;

    public GameClock(ServerOptions options, Database database)
    {
        this.options = options;
        this.database = database;
        corrections = Stored<List<long>>("corrections") ?? [0];
        skipped = Stored<long>("skipped");
        latest = Stored<long>("latest");
        leap = Stored<long>("leap");

        // An earlier version stored only what the console had skipped.
        if (latest == 0 && skipped > 0) latest = Computer + skipped;
    }

    public long Now
    {
        get
        {
            var clock = Computer + skipped;
            var used = corrections.FindIndex(correction => IsBelievable(clock + correction) && !IsForSlowerClock(clock, correction));
            if (used < 0)
            {
                // Time goes on from the latest moment.
                used = Math.Min(corrections.Count, MostCorrections);
                corrections.Insert(used, latest - clock);
            }

            corrections.RemoveRange(used + 1, corrections.Count - used - 1);
            var now = Math.Max(latest, clock + corrections[used]);
            if (latest > 0) leap = Math.Max(leap, now - latest);
            return latest = now;
        }
    }

    private long Computer => options.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    public void Skip(TimeSpan time)
    {
        skipped += (long)time.TotalMilliseconds;
        latest += (long)time.TotalMilliseconds;
    }

    /// <summary>Each change that is stored takes the time along.</summary>
    public void Store() => database.Write(
        "INSERT INTO slices VALUES (0, 'latest', $1), (0, 'leap', $2), (0, 'skipped', $3), (0, 'corrections', $4) " +
        "ON CONFLICT DO UPDATE SET json = excluded.json",
        latest,
        leap,
        skipped,
        JsonSerializer.Serialize(corrections));

    /// <summary>The game waits for a clock that was set back by less than a minute, as many are by themselves.</summary>
    private bool IsBelievable(long time) => time > latest - TimeSpan.MillisecondsPerMinute && time < Math.Max(Unbelievable, latest + Year);

    /// <summary>
    /// The latest moment may come from a clock that was ahead. A right one then misses it by that leap at most. With a greater correction,
    /// which was made for a clock that was behind, the game would leap again.
    /// </summary>
    /// <example>
    /// A clock was 30 days ahead and then 330 behind, for which 360 were added. When it is set right, it shows 30 days less than the latest
    /// moment, or 330 more with the 360. The game has leapt by 30 once, but never by 330. So the 360 are for the slower clock.
    /// </example>
    private bool IsForSlowerClock(long clock, long correction)
    {
        var nextLeap = clock + correction - latest;
        var mostMissed = Math.Min(nextLeap, leap + Day);
        return nextLeap > Day && correction > leap + Day && corrections.Exists(other => Math.Abs(clock + other - latest) < mostMissed);
    }

    /// <summary>The city opens without what cannot be read.</summary>
    private T? Stored<T>(string name)
    {
        var json = database.Read("SELECT json FROM slices WHERE owner = 0 AND name = $1", row => row.GetString(0), name);
        try
        {
            return json is [var text] ? JsonSerializer.Deserialize<T>(text) : default;
        }
        catch (JsonException error)
        {
            options.Log($"the clock's record {name} cannot be read: {error.Message}");
            return default;
        }
    }
}
