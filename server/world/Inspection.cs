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
            if (FaultOf(row.GetString(0), row.GetString(1)) is { } fault) return fault;
        }

        return null;
    }

    /// <summary>The same for the records of one player.</summary>
    public static string? FindDamage(Database database, long player) => database
        .Read("SELECT name, json FROM slices WHERE owner = $1", row => FaultOf(row.GetString(0), row.GetString(1)), player)
        .Find(fault => fault is not null);

    private static string? FaultOf(string name, string json)
    {
        // Nobody reads what a class has left behind that is gone.
        if (typeof(Inspection).Assembly.GetType(name) is not { } type) return null;

        try
        {
            StoredRecord.Read(name, json, type);
            return null;
        }
        catch (JsonException error)
        {
            return error.Message;
        }
    }
}
