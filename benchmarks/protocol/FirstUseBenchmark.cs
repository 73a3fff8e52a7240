/*
 * Measures what the first use of the contracts costs, which a process can show only once. The
 * parent makes one body for each contract and starts five child processes in turn, each running
 * this same benchmark by its name. A child finds the mark in its environment, reads the bodies
 * from standard input, times one pass and reports it as JSON on standard error.
 */
using System.Diagnostics;
using System.Text.Json;
using Google.Protobuf;
using Tessaroon.Protocol;
using Tessaroon.Rival;

namespace Tessaroon.Benchmarks;

/// <summary>Makes, reads and writes every contract once, with all members set, in a process that has not used any yet.</summary>
public sealed class FirstUseBenchmark : IBenchmark
{
    private const string ChildMark = "TESSAROON_FIRST_USE_CHILD";
    private const int Processes = 5;

    public string Name => "messages-first-use";

    public IEnumerable<Figure> Run()
    {
        if (Environment.GetEnvironmentVariable(ChildMark) is not null)
        {
            var received = JsonSerializer.Deserialize<Dictionary<string, byte[]>>(Console.OpenStandardInput())!;
            Console.Error.Write(JsonSerializer.Serialize(Timing.Once(() => UseAll(received))));
            return [];
        }

        // OptionalShare stays 1 here, and NextDouble is below 1, so no optional member is left
        // out.
        var samples = new Samples(seed: 1);
        var bodies = Samples.Contracts.ToDictionary(contract => contract.Name, contract => samples.Make(contract).ToByteArray());
        var timings = Enumerable.Range(0, Processes).Select(_ => MeasureInChild(bodies)).OrderBy(timing => timing.Milliseconds).ToList();
        // The timings are sorted, so index 5 / 2 = 2 is the median.
        return [Figure.Within($"first use of all {bodies.Count} contracts, in a new process", timings[Processes / 2], milliseconds: 300)];
    }

    private static void UseAll(Dictionary<string, byte[]> bodies)
    {
        foreach (var (name, body) in bodies)
        {
            MessageCodec.Write(MessageCodec.Merge(MessageFactory.New(name)!, body));
        }
    }

    private Timing MeasureInChild(Dictionary<string, byte[]> bodies)
    {
        using var child = Process.Start(new ProcessStartInfo("dotnet", [typeof(FirstUseBenchmark).Assembly.Location, Name])
        {
            Environment = { [ChildMark] = "1" },
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        child.StandardInput.Write(JsonSerializer.Serialize(bodies));
        // The child reads to the end of its input and would wait for ever if this stayed open.
        child.StandardInput.Close();
        var report = child.StandardError.ReadToEnd();
        child.WaitForExit();
        return child.ExitCode == 0 ? JsonSerializer.Deserialize<Timing>(report) : throw new InvalidOperationException(report);
    }
}
