using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>An entry of the developer login's list. A deployment names its servers in a file of the data folder.</summary>
internal sealed record DeveloperServer(string Name, string Ip, string? ChatIp = null, string? AssetUrl = null)
{
    private const string FileName = "DeveloperServers.json";
    private const int Entries = 19;

    /// <summary>Places that the file does not fill stand for the server that the game was started with.</summary>
    public static IReadOnlyList<DeveloperServer> ReadAll()
    {
        var listed = ReadFile();
        return [.. Enumerable.Range(0, Entries).Select(i => listed.ElementAtOrDefault(i) ?? new($"Server {i}", GlobalConstants.Ip))];
    }

    private static DeveloperServer[] ReadFile()
    {
        var file = Path.Combine(Host.Current.DataFolder, FileName);
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<DeveloperServer[]>(File.ReadAllText(file)) ?? [] : [];
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} cannot be read: {exception.Message}");
            return [];
        }
    }
}
