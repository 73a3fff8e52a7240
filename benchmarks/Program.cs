using System.Globalization;
using Tessaroon.Benchmarks;
using Tessaroon.Config;

// The rows look the same on every machine, and SlotBenchmark can read them.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var benchmarks = Implementations.Of<IBenchmark>().OrderBy(benchmark => benchmark.Name, StringComparer.Ordinal).ToList();
var names = benchmarks.ConvertAll(benchmark => benchmark.Name);
if (args is [] || args.Any(name => name != "all" && !names.Contains(name)))
{
    Console.Error.WriteLine("Usage: dotnet run --project benchmarks -- NAME...|all");
    Console.Error.WriteLine($"Names: {string.Join(", ", names)}");
    return 2;
}

var chosen = benchmarks.FindAll(each => args.Contains("all") || args.Contains(each.Name));
if (VirtualScreen.IsNeeded && chosen.Exists(each => each.NeedsScreen)) return VirtualScreen.Run(args);
Console.WriteLine(Figure.Heading);
if (chosen is not [var only]) return chosen.ConvertAll(each => OwnProcess.Meets(each.Name)).Contains(false) ? 1 : 0;

var allMet = true;
foreach (var figure in only.Run())
{
    Console.WriteLine(figure.Row);
    allMet &= figure.Met != false;
}

return allMet ? 0 : 1;
