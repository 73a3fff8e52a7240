namespace Tessaroon.Server;

/// <summary>The game's time in Unix milliseconds. What the console skips is stored, so that time never runs backwards.</summary>
internal sealed class GameClock(TimeProvider source, Database database)
{
    private long skipped = database.Number("SELECT CAST(json AS INTEGER) FROM slices WHERE owner = 0 AND name = 'skipped'");

    public long Now => source.GetUtcNow().ToUnixTimeMilliseconds() + skipped;

    public void Skip(Change change, TimeSpan time)
    {
        var total = skipped + (long)time.TotalMilliseconds;
        database.Write("INSERT OR REPLACE INTO slices VALUES (0, 'skipped', $1)", total);
        change.Then(() => skipped = total);
    }
}
