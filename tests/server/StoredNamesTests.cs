using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessaroon.Server.Tests;

public sealed class StoredNamesTests
{
    private static readonly JsonSerializerOptions Strict = new() { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    /// <summary>
    /// A line has a class in which players keep something, and all that version 1.0.9.2 stores there. A later version adds its own.
    /// </summary>
    [Fact]
    public void What_players_have_is_still_found_under_the_names_by_which_it_was_stored()
    {
        var server = typeof(LocalServer);
        foreach (var line in File.ReadLines(Path.Combine(AppContext.BaseDirectory, "stored.txt")))
        {
            var name = line.Split(' ')[0];
            var type = server.Assembly.GetType($"{server.Namespace}.{name}");
            Assert.True(type is not null, $"{name} has gone, and with it what players have stored under this name.");
            JsonSerializer.Deserialize(line[name.Length..], type, Strict);
        }
    }
}
