using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Tessaroon.Server;

/// <summary>Looks for damage in a whole database, and names the first that it finds.</summary>
internal static class Inspection
{
    /// <summary>Damage on the way from the disk, which SQLite can tell.</summary>
    public static string? FindBadPage(SqliteConnection database)
    {
        using var command = new SqliteCommand("PRAGMA integrity_check(1)", database);
        return command.ExecuteScalar() is var result and not "ok" ? result as string ?? "the check has no result" : null;
    }

    /// <summary>Also a record that would keep a person out of the game. One of a neighbour or an alliance keeps nobody out.</summary>
    public static string? FindDamage(SqliteConnection database)
    {
        if (FindBadPage(database) is { } page) return page;

        // Timers need no look: their whole text is also in an index, and SQLite has compared the two.
        const string Records = "SELECT name, json FROM slices JOIN accounts ON id = owner WHERE instr(uid, $1) = 0";
        using var command = new SqliteCommand(Records, database);
        command.Parameters.AddWithValue("$1", $"{Neighbours.Mark}");
        using var row = command.ExecuteReader();
        while (row.Read())
        {
            // Nobody reads what a class has left behind that is gone.
            var name = row.GetString(0);
            if (typeof(Inspection).Assembly.GetType(name) is not { } type) continue;

            try
            {
                StoredRecord.Read(name, row.GetString(1), type);
            }
            catch (JsonException error)
            {
                return error.Message;
            }
        }

        return null;
    }
}
