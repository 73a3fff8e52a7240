/*
 * Compares the built programs with copies in which the client library is replaced by the unwoven
 * one. Run makes the copies first, then SideBySide starts the benchmark program of either folder
 * as a child process and picks a number from its printed rows. The desktop program is copied as
 * well, because the start benchmark looks for it in a folder named like its own.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>What the empty patch slots cost: the benchmarks of city and start, in turn with the woven client and the unwoven one.</summary>
public sealed class SlotBenchmark : IBenchmark
{
    private const int Rounds = 3;
    private const string Unwoven = "unwoven", Client = "Tessaroon.Client.dll";

    private static readonly string Artifacts = Path.Combine(ContentFolders.Repository!, "artifacts");
    /// <summary>
    /// The name of the folder this program runs from, which also names the matching folders of the
    /// other projects in bin and obj.
    /// </summary>
    private static readonly string Woven = new DirectoryInfo(AppContext.BaseDirectory).Name;

    public string Name => "slots";
    public bool NeedsScreen => true;

    public IEnumerable<Figure> Run()
    {
        CopyUnwoven("Tessaroon.Benchmarks");
        CopyUnwoven("Tessaroon.Desktop");
        var (frame, plainFrame) = SideBySide("city", "a frame with [0-9]+ walkers");
        // Against 4.00 ms unwoven, up to 4.20 ms will do. If a median is NaN, the comparison is
        // false and the figure is unmet.
        var isAsFast = frame <= 1.05 * plainFrame;
        yield return new("a frame of the grown city, woven", $"{frame:0.000} ms", $"1.05 times unwoven {plainFrame:0.000} ms", isAsFast);

        var (start, plainStart) = SideBySide("start", "second start: to a touchable city");
        var isAsSoon = start <= plainStart + 0.2;
        yield return new("second start to the city, woven", $"{start} s", $"0.2 s more than unwoven {plainStart} s", isAsSoon);
    }

    /// <summary>Beside the built program, where it finds the same data.</summary>
    private static void CopyUnwoven(string project)
    {
        var (from, to) = (Path.Combine(Artifacts, "bin", project, Woven), Path.Combine(Artifacts, "bin", project, Unwoven));
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }

        // Has to follow the loop, since it overwrites the woven library that the loop has copied.
        File.Copy(Path.Combine(Artifacts, "obj", "Tessaroon.Client", Woven, Unwoven, Client), Path.Combine(to, Client), overwrite: true);
    }

    private static (double Woven, double Unwoven) SideBySide(string benchmark, string row)
    {
        // The two builds take turns within a round, so that a change in the machine's speed does
        // not fall on one of them alone.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Woven: Measure(Woven), Unwoven: Measure(Unwoven))).ToList();
        return (Median(rounds.Select(round => round.Woven)), Median(rounds.Select(round => round.Unwoven)));

        // NaN sorts before all numbers, so one failed run of three still leaves a number in the
        // middle, while two make the median NaN.
        static double Median(IEnumerable<double> values) => values.Order().ElementAt(Rounds / 2);

        double Measure(string build)
        {
            var program = Path.Combine(Artifacts, "bin", "Tessaroon.Benchmarks", build, "Tessaroon.Benchmarks.dll");
            using var child = Process.Start(new ProcessStartInfo("dotnet", [program, benchmark]) { RedirectStandardOutput = true })!;
            // The lazy part stops at the first number followed by "ms" or "s", which is the
            // measured value if it stands ahead of the limit in the row.
            var found = Regex.Match(child.StandardOutput.ReadToEnd(), $"^{row}.*? ([0-9.]+) m?s", RegexOptions.Multiline);
            return found.Success ? double.Parse(found.Groups[1].Value, CultureInfo.InvariantCulture) : double.NaN;
        }
    }
}
