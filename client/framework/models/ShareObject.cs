/*
 * Turns a dictionary of values into one settings string and back. The constructor parses what is
 * stored under the path into Data; callers change Data, and nothing is stored until Flush writes
 * the whole of it again. GetLocal hands out one object per path, so its callers share the same
 * Data.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A few named values, kept as one setting of this device: "a|Int32|5,b|Boolean|True,c|String|Null".</summary>
public sealed class ShareObject
{
    private const string Empty = "Null";

    private readonly string path;

    public ShareObject(string path)
    {
        this.path = path;
        ParseLocalData();
    }

    public IDictionary<string, object?> Data { get; } = new OrderedDictionary<string, object?>();
    public int Size => Data.Count;

    public static ShareObject GetLocal(string path)
    {
        var shared = Singleton<Dictionary<string, ShareObject>>.Instance;
        return shared.TryGetValue(path, out var found) ? found : shared[path] = new(path);
    }

    /// <param name="path">Without one, every setting of this device is deleted.</param>
    [Uncalled]
    public static void Clear(string? path)
    {
        if (path is null) Settings.DeleteAll();
        else GetLocal(path).Clear();
    }

    /// <summary>Deletes what is stored; <see cref="Data"/> stays.</summary>
    [Uncalled]
    public void Clear() => Settings.Delete(path);

    /// <summary>Without entries, what was stored before stays.</summary>
    public void Flush()
    {
        if (Size == 0) return;
        var pieces = Data.Select(entry => $"{Escape(entry.Key)}|{(entry.Value ?? "").GetType().Name}|{TextOf(entry.Value)}");
        Settings.Set(path, string.Join(',', pieces));
        Settings.Save();
    }

    /// <summary>
    /// Null is written as the bare word, so the text "Null" becomes "%4Eull", which unescapes to
    /// "Null" again when read.
    /// </summary>
    private static string TextOf(object? value) => value switch
    {
        null => Empty,
        Empty => "%4Eull",
        float number => number.ToString("G7", CultureInfo.InvariantCulture),
        _ => Escape(Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""),
    };

    /// <summary>
    /// The percent sign goes first, or it would escape the escapes: "5%,a" becomes "5%25%2Ca", not
    /// "5%25%252Ca".
    /// </summary>
    private static string Escape(string text) => text.Replace("%", "%25").Replace(",", "%2C").Replace("|", "%7C");

    private void ParseLocalData()
    {
        // A key that occurs twice keeps its last value. An entry that cannot be read is left out
        // of Data, so the next Flush that writes drops it from the setting.
        foreach (var piece in Settings.GetText(path).Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (piece.Split('|') is [var key, var type, var text] && Parse(type, text) is (true, var value))
                Data[Uri.UnescapeDataString(key)] = value;
            else EngineLog.Warning($"The setting {path} holds an entry that cannot be read: {piece}");
        }
    }

    /// <summary>
    /// Only these three types come back as themselves; an Int64 of 5 returns as the text "5". An
    /// Int32 entry of 3000000000 does not fit and counts as unreadable.
    /// </summary>
    private static (bool Read, object? Value) Parse(string type, string text) => (type, text) switch
    {
        (_, Empty) => (true, null),
        (nameof(Int32), _) => (int.TryParse(text, CultureInfo.InvariantCulture, out var whole), whole),
        (nameof(Boolean), _) => (bool.TryParse(text, out var flag), flag),
        (nameof(Single), _) => (float.TryParse(text, CultureInfo.InvariantCulture, out var number), number),
        _ => (true, Uri.UnescapeDataString(text)),
    };
}
