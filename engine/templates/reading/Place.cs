namespace Tessaroon.Engine;

/// <summary>A line of a file. Inside a piece it also knows where that piece was used.</summary>
internal sealed record Place(string File, int Line, Place? UsedAt = null)
{
    /// <summary>What the template at hand has reported, so that a mistake in a piece or a repeat is told once.</summary>
    [ThreadStatic] private static HashSet<(string, int, string)>? told;

    public static T TellingEachOnce<T>(Func<T> read)
    {
        var outer = told;
        told = [];
        try
        {
            return read();
        }
        finally
        {
            told = outer;
        }
    }

    public void Report(string message)
    {
        if (told?.Add((File, Line, message)) == false) return;
        var outermost = UsedAt;
        while (outermost?.UsedAt is { } outer) outermost = outer;
        EngineLog.Error($"{this}: {message}{(outermost is null ? "" : $" (in the piece used at {outermost})")}");
    }

    /// <summary>A failure is reported at this line and spoils nothing else.</summary>
    public bool Guard(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception error)
        {
            Report(error.GetBaseException().Message);
            return false;
        }
    }

    public override string ToString() => $"{File}:{Line}";
}
