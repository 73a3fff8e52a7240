namespace Tessaroon.Benchmarks;

/// <summary>One row of the report: what was measured, the result, what it is held against, and whether it holds.</summary>
public sealed record Figure(string What, string Measured, string Against, bool? Met)
{
    public static string Heading => Columns("what", "measured", "limit or rival", "");

    public string Row => Columns(What, Measured, Against, Met switch { true => "met", false => "MISSED", null => "" });

    public static Figure Within(string what, Timing measured, double milliseconds) =>
        new(what, measured.ToString(), $"limit {milliseconds} ms", measured.Milliseconds <= milliseconds);

    public static Figure NotSlower(string what, Timing measured, string rivalName, Timing rival) =>
        new(what, measured.ToString(), $"{rivalName} {rival}", measured.Milliseconds <= rival.Milliseconds);

    /// <summary>For what has no limit, but belongs to the truth of the rows above it.</summary>
    public static Figure Aside(string what, double milliseconds) =>
        new($"  {what}", $"{milliseconds:0.000} ms", "", Met: null);

    private static string Columns(string what, string measured, string against, string verdict) =>
        $"{what,-70} {measured,-28} {against,-40} {verdict}".TrimEnd();
}
