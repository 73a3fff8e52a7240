using Tessaroon.Benchmarks;

var benchmarks = typeof(IBenchmark).Assembly.GetTypes()
    .Where(type => type.IsAssignableTo(typeof(IBenchmark)) && !type.IsAbstract)
    .Select(type => (IBenchmark)Activator.CreateInstance(type)!)
    .OrderBy(benchmark => benchmark.Name, StringComparer.Ordinal)
    .ToList();
var names = benchmarks.ConvertAll(benchmark => benchmark.Name);
if (args is [] || args.Any(name => name != "all" && !names.Contains(name)))
{
    Console.Error.WriteLine("Usage: dotnet run --project benchmarks -- NAME...|all");
    Console.Error.WriteLine($"Names: {string.Join(", ", names)}");
    return 2;
}

var allMet = true;
PrintRow("what", "measured", "limit or rival", "");
foreach (var figure in benchmarks.Where(each => args.Contains("all") || args.Contains(each.Name)).SelectMany(each => each.Run()))
{
    PrintRow(figure.What, figure.Measured, figure.Against, figure.Met ? "met" : "MISSED");
    allMet &= figure.Met;
}

return allMet ? 0 : 1;

static void PrintRow(string what, string measured, string against, string verdict) =>
    Console.WriteLine($"{what,-62} {measured,-22} {against,-40} {verdict}".TrimEnd());
