using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>Reads stored JSON in the one way that decides both whether a player gets in and whether a copy is sound.</summary>
internal static class StoredRecord
{
    /// <exception cref="JsonException">The message names the record.</exception>
    public static object Read(string name, string json, Type type)
    {
        try
        {
            return JsonSerializer.Deserialize(json, type) ?? throw new JsonException("It is null.");
        }
        catch (JsonException error)
        {
            throw new JsonException($"the record {name} cannot be read: {error.Message}", error);
        }
    }
}
