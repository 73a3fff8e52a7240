namespace Tessaroon.Engine;

/// <summary>One entry of the log; only exceptions carry a stack.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, string Stack = "")
{
    public override string ToString()
    {
        if (Level == LogLevel.Plain) return Text;
        var message = $"{Level.ToString().ToLowerInvariant()}: {Text}";
        return Stack == "" ? message : $"{message}\n{Stack}";
    }
}
