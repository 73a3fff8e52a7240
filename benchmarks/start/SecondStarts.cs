/*
 * Runs the game as a child process that stops at the city, and takes its figures from what it
 * prints. Measure starts it once to fill a new data folder, lets GrowCity enlarge the city with a
 * server of its own, and then starts it three times on the same folder. The medians of the
 * labelled numbers in those reports are held against limits.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>A program of the game with its own server, from its start into the city. The first start only fills the data folder.</summary>
internal static class SecondStarts
{
    private const int Starts = 3;

    /// <param name="program">The command that starts the game.</param>
    public static Figure[] Measure(string[] program, double secondsLimit)
    {
        using var folder = new DataFolder();
        // Its report is dropped. It has to come before GrowCity, which needs a first player in the
        // folder.
        Start(program, folder.Path);
        GrowCity(folder.Path);
        var reports = Enumerable.Range(0, Starts).Select(_ => Start(program, folder.Path)).ToArray();
        return
        [
            Median("second start: to a touchable city", "city ready after", Yardstick.Stretch(secondsLimit), "s"),
            Median("second start: longest frame after the window shows", "longest frame", Yardstick.Stretch(Felt.Standstill), "ms"),
            Median("second start: most resident memory, with the server", "most resident", 700, "MB"),
        ];

        Figure Median(string what, string label, double limit, string unit)
        {
            // A line such as "longest frame 41.5 ms" gives 41.5; the label must begin the line,
            // and a space must follow the number.
            var found = reports.Select(report => Regex.Match(report, $"^{label} ([0-9.]+) ", RegexOptions.Multiline)).ToList();
            // A single report without the line makes the figure unmet, rather than throwing.
            if (!found.TrueForAll(each => each.Success)) return new(what, "no city", "needs a screen", Met: false);
            var values = found.Select(each => double.Parse(each.Groups[1].Value, CultureInfo.InvariantCulture));
            // Index 3 / 2 = 1 is the middle one: 2.1, 2.4 and 3.0 give 2.4.
            var median = values.Order().ElementAt(Starts / 2);
            return new(what, $"{median} {unit}", $"limit {limit:0.#} {unit}", median <= limit);
        }
    }

    /// <summary>Makes the first player of the folder one of day 30.</summary>
    private static void GrowCity(string dataFolder)
    {
        using var server = new LocalServer(new(dataFolder));
        if (server.Command("grow 1") is var answer and not "ok") throw new InvalidOperationException($"The city does not grow: {answer}");
    }

    private static string Start(string[] program, string dataFolder)
    {
        // The first element of the program is the executable and the rest go ahead of the options,
        // so both a lone program and "dotnet" with a library work.
        string[] arguments = [.. program[1..], "--until", "city", "--size", "540x960", "--data", dataFolder];
        using var game = Process.Start(new ProcessStartInfo(program[0], arguments) { RedirectStandardOutput = true })!;
        var report = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        return report;
    }
}
