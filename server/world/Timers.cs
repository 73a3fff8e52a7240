using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessaroon.Server;

/// <summary>Stored timers. Each is a small record of its feature, and equal records of one player are the same timer.</summary>
internal sealed class Timers(Database database)
{
    // Without zeros, the text of the timers that wait stays as it is when their record gains a property.
    // That property may have no default other than 0, since what is left out is read as the default.
    private static readonly JsonSerializerOptions Sparse = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    // No timer is due before this time, which spares most requests the query.
    private long earliest;

    public void Set(long playerId, object timer, long due)
    {
        database.Write("INSERT OR REPLACE INTO timers VALUES ($1, $2, $3, $4)", playerId, KindOf(timer.GetType()), TextOf(timer), due);
        earliest = Math.Min(earliest, due);
    }

    public void Cancel(long playerId, object timer) => Remove(playerId, KindOf(timer.GetType()), TextOf(timer));

    /// <summary>False if there is no such timer.</summary>
    public bool Remove(long playerId, string kind, string json) => database.Write(
        "DELETE FROM timers WHERE player = $1 AND kind = $2 AND json = $3 RETURNING 1", _ => true, playerId, kind, json).Count > 0;

    /// <summary>The timer that has been due longest.</summary>
    public Stored? FirstDue(long now)
    {
        if (now < earliest) return null;

        // If the file is damaged and this throws, the next try waits: ten lines a second would help nobody.
        earliest = now + TimeSpan.MillisecondsPerMinute;
        var first = database.Read(
            "SELECT player, kind, json, due FROM timers ORDER BY due, rowid LIMIT 1",
            row => new Stored(row.GetInt64(0), row.GetString(1), row.GetString(2), row.GetInt64(3))).SingleOrDefault();
        earliest = first?.Due ?? long.MaxValue;
        return now < earliest ? null : first;
    }

    public static string KindOf(Type type) => type.FullName!;

    private static string TextOf(object timer) => JsonSerializer.Serialize(timer, timer.GetType(), Sparse);

    public sealed record Stored(long PlayerId, string Kind, string Json, long Due);
}
