namespace Tessaroon.Engine;

/// <summary>One entry of the log; only exceptions carry a stack.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, string Stack = "")
{
    public override string ToString() =>
        Level == LogLevel.Plain ? Text : $"{Level.ToString().ToLowerInvariant()}: {Text}{(Stack == "" ? "" : "\n" + Stack)}";
}
