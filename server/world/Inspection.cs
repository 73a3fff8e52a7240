using Microsoft.Data.Sqlite;

namespace Tessaroon.Server;

/// <summary>Looks for damage in a whole database, and names the first that it finds.</summary>
internal static class Inspection
{
    /// <summary>Damage on the way from the disk, which SQLite can tell.</summary>
    public static string? FindBadPage(SqliteConnection database) => First(database, "PRAGMA integrity_check(1)") is var result and not "ok"
        ? result ?? "the check has no result"
        : null;

    /// <summary>Also a record that would keep its owner out of the game.</summary>
    public static string? FindDamage(SqliteConnection database)
    {
        if (FindBadPage(database) is { } page) return page;

        const string Unreadable = """
            SELECT name FROM slices WHERE NOT json_valid(json)
            UNION ALL SELECT kind FROM timers WHERE NOT json_valid(json) LIMIT 1
            """;
        return First(database, Unreadable) is { } name ? $"the record {name} cannot be read" : null;
    }

    private static string? First(SqliteConnection database, string sql)
    {
        using var command = new SqliteCommand(sql, database);
        return command.ExecuteScalar() as string;
    }
}
