/*
 * Keeps one JSON object in memory and mirrors it to a file in the data folder of the current host.
 * The first access loads it and ties Close to the end of that host; Close saves and forgets it, so
 * the next access loads afresh. Setters go through Store, which marks the object as changed and
 * has Save run a second later.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tessaroon.Engine;

/// <summary>
/// Integers, floats and texts by key, kept on this device. Changes reach the disk within a second, and when the game ends.
/// </summary>
public static class Settings
{
    public const string FileName = "settings.json";

    private static JsonObject? values;
    private static DelayedCall? pendingSave;
    private static bool changed;

    private static JsonObject Values => values ??= Load();
    private static string FilePath => Path.Combine(Host.Current.DataFolder, FileName);

    public static bool Has(string key) => Values.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public static long GetLong(string key, long fallback = 0) => Get(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Get(key, fallback);

    public static string GetText(string key, string fallback = "") => Get(key, fallback);

    public static void Set(string key, int value) => Store(key, value);

    public static void Set(string key, long value) => Store(key, value);

    /// <summary>JSON has no NaN or infinity; they are stored as 0.</summary>
    public static void Set(string key, float value) => Store(key, float.IsFinite(value) ? value : 0);

    public static void Set(string key, string value) => Store(key, value);

    public static void Delete(string key)
    {
        if (Values.Remove(key)) SaveSoon();
    }

    /// <param name="but">Beginnings of keys that stay.</param>
    public static void DeleteAll(params string[] but)
    {
        var leaving = Values.Select(each => each.Key).Where(key => !but.Any(start => key.StartsWith(start, StringComparison.Ordinal)));
        // The keys are listed before the first is removed, because the query reads the very object
        // that shrinks here. With "sound." as argument, "sound.volume" stays and "Sound.volume"
        // goes.
        foreach (var key in leaving.ToList()) Values.Remove(key);
        SaveSoon();
    }

    public static void Save()
    {
        if (!changed) return;
        try
        {
            SafeFile.Write(FilePath, System.Text.Encoding.UTF8.GetBytes(Values.ToJsonString(new() { WriteIndented = true })));
            // Reached only after a complete write. After a failure the mark stays, so the next
            // Save tries again.
            changed = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"{FilePath} could not be saved: {exception.Message}");
        }
    }

    /// <summary>Another window of the game may have written them since this one read them.</summary>
    public static void ReadAgain()
    {
        // Unsaved changes win over the file, and values not yet loaded are read at their first use
        // anyway. If the file cannot be read, those in memory stay.
        if (!changed && values is not null) values = Read() ?? values;
    }

    /// <summary>
    /// A missing key, a JSON null and a value of another kind all give the fallback: a text asked
    /// for as an int, for example.
    /// </summary>
    private static T Get<T>(string key, T fallback) =>
        Values[key] is JsonValue value && value.TryGetValue<T>(out var found) ? found : fallback;

    private static void Store(string key, JsonNode value)
    {
        if (JsonNode.DeepEquals(Values[key], value)) return;
        Values[key] = value;
        SaveSoon();
    }

    private static void SaveSoon()
    {
        changed = true;
        // A waiting save is not put off by further changes: those made after 0, 0.4 and 0.9
        // seconds all go out with the first one's save.
        if (pendingSave is not { IsPending: true } && Host.Current.IsAlive) pendingSave = DelayedCalls.Add(Host.Current, 1, Save);
    }

    private static JsonObject Load()
    {
        Host.Current.Ended += Close;
        return Read() ?? [];
    }

    /// <summary>Null, with a line in the log, when the file is damaged or cannot be read.</summary>
    private static JsonObject? Read()
    {
        try
        {
            if (!File.Exists(FilePath)) return [];
            // A file with a key twice, or with an array at the top, counts as damaged too.
            return JsonNode.Parse(File.ReadAllBytes(FilePath), documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject
                ?? throw new JsonException("It holds no object.");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"{FilePath} cannot be read: {exception.Message}");
            return null;
        }
    }

    private static void Close()
    {
        // Save must come first: it needs both the values and the mark that are cleared below.
        Save();
        values = null;
        changed = false;
    }
}
