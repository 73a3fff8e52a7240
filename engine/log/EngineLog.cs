namespace Tessaroon.Engine;

/// <summary>The one log of the process. Any thread may write; subscribers are called on the thread that wrote.</summary>
public static class EngineLog
{
    [ThreadStatic] private static bool delivering;

    public static event Action<LogLine>? Written;

    public static void Info(string text) => Write(new(LogLevel.Plain, text));

    public static void Warning(string text) => Write(new(LogLevel.Warning, text));

    public static void Error(string text) => Write(new(LogLevel.Error, text));

    /// <param name="what">Names the thing that failed, such as an object's path or a file.</param>
    public static void Exception(string what, Exception exception) =>
        Write(new(LogLevel.Exception, $"{what}: {exception.GetType().Name}: {exception.Message}", exception.ToString()));

    public static void Write(LogLine line)
    {
        // A subscriber that logs would otherwise call itself for ever.
        if (delivering) return;
        delivering = true;
        foreach (var subscriber in Delegate.EnumerateInvocationList(Written))
        {
            try
            {
                subscriber(line);
            }
            catch (Exception exception)
            {
                Console.Error.WriteLine($"A log subscriber failed: {exception}");
            }
        }
        delivering = false;
    }
}
