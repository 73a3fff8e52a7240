/*
 * Keeps named stopwatches in one shared dictionary and, apart from these, measures single calls
 * through Timed. Start must come first for a key, since the other methods pass over one they do
 * not know. The StopwatchFunc overloads that return a value set it inside the timed call, so it
 * stays null when that call throws.
 */
using System.Diagnostics;
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Stopwatches by name, and calls that are timed. A call that fails is logged and counts 0 ms.</summary>
public static class StopwatchHelper
{
    public delegate void StopwatchTestFunc();

    public delegate object? StopwatchTestReturnObjectFunc();

    private static Dictionary<string, Stopwatch> Watches => Singleton<Dictionary<string, Stopwatch>>.Instance;

    /// <summary>
    /// Replaces a watch of the same name, so the time begins at 0 again and does not add up.
    /// </summary>
    public static void Start(string key) => Watches[key] = Stopwatch.StartNew();

    public static void Stop(string key) => Watches.GetValueOrDefault(key)?.Stop();

    public static void Reset(string key) => Watches.GetValueOrDefault(key)?.Reset();

    /// <summary>
    /// Works while the watch runs, too: 1500 ms give 1.5, an unknown key gives 0.
    /// </summary>
    public static float ElapsedSeconds(string key) => Watches.GetValueOrDefault(key)?.ElapsedMilliseconds / 1000f ?? 0;

    public static void StopwatchFunc(StopwatchTestFunc? func, out long milliseconds) => Timed(() => func?.Invoke(), out milliseconds);

    public static object? StopwatchFunc(StopwatchTestReturnObjectFunc? func, out long milliseconds)
    {
        object? result = null;
        // Without a function the result is a boxed 0, while a failed call leaves null.
        Timed(() => result = func is null ? 0 : func(), out milliseconds);
        return result;
    }

    public static object? StopwatchFunc(object? objClass, MethodInfo? mi, object?[]? parameters, out long milliseconds) =>
        StopwatchFunc(objClass, mi, parameters, out _, out milliseconds);

    public static object? StopwatchFunc(
        object? objClass, MethodInfo? mi, object?[]? parameters, out object?[]? outrefParameters, out long milliseconds)
    {
        object? result = null;
        // Invoke writes out values back into parameters, where they are picked by position; a
        // plain ref parameter is not marked as out and is not among them. A failed call or a
        // missing method gives null, not an empty array.
        outrefParameters = Timed(() => result = mi?.Invoke(objClass, parameters), out milliseconds) && mi is not null
            ? [.. mi.GetParameters().Where(each => each.IsOut || each.IsRetval).Select(each => parameters![each.Position])]
            : null;
        return result;
    }

    private static bool Timed(Action call, out long milliseconds)
    {
        var watch = Stopwatch.StartNew();
        try
        {
            call();
            milliseconds = watch.ElapsedMilliseconds;
            return true;
        }
        catch (Exception failure)
        {
            EngineLog.Exception("A timed call", failure);
            milliseconds = 0;
            return false;
        }
    }
}
