namespace Tessaroon.Benchmarks;

/// <summary>One row of the report: what was measured, the result, what it is held against, and whether it holds.</summary>
public sealed record Figure(string What, string Measured, string Against, bool? Met)
{
    /// <summary>Wide enough for what differs from run to run and from machine to machine, and too narrow for half as much again.</summary>
    private const double Leeway = 1.3;

    public static string Heading => Columns("what", "measured", "limit or rival", "");

    public string Row => Columns(What, Measured, Against, Met switch { true => "met", false => "MISSED", null => "" });

    /// <summary>For times that a player notices. A slower machine gets as much more as it needs for everything.</summary>
    public static Figure Within(string what, Timing measured, double milliseconds) =>
        Below(what, measured, Yardstick.Stretch(milliseconds));

    /// <summary>For work that is to stay as quick as it is. No player notices if it becomes slower by a half, but this does.</summary>
    /// <param name="usual">The milliseconds that it takes on the machine for which all limits are written.</param>
    public static Figure AsQuick(string what, Timing measured, double usual) =>
        Below(what, measured, usual * Leeway * Yardstick.Slowness());

    public static Figure NotSlower(string what, Timing measured, string rivalName, Timing rival) =>
        new(what, measured.ToString(), $"{rivalName} {rival}", measured.Milliseconds <= rival.Milliseconds);

    /// <summary>For what has no limit, but belongs to the truth of the rows above it.</summary>
    public static Figure Aside(string what, double milliseconds) =>
        new($"  {what}", $"{milliseconds:0.000} ms", "", Met: null);

    private static Figure Below(string what, Timing measured, double limit) =>
        new(what, measured.ToString(), $"limit {limit:0.###} ms", measured.Milliseconds <= limit);

    private static string Columns(string what, string measured, string against, string verdict) =>
        $"{what,-70} {measured,-28} {against,-40} {verdict}".TrimEnd();
}
