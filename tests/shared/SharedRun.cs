using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Tessaroon.Tests;

/// <summary>
/// Lets several processes share the tests of one project, since a process holds only one game at a time. All are given the same
/// empty folder in TESSAROON_CLAIMS, and a batch of tests is run by the one that is first to make its file there.
/// </summary>
public sealed class SharedRun(IMessageSink diagnostics) : XunitTestFramework(diagnostics)
{
    /// <summary>A batch is a class, or this many tests of a large one.</summary>
    private const int BatchSize = 20;

    private static readonly string? Claims = Environment.GetEnvironmentVariable("TESSAROON_CLAIMS");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name)
    {
        // Decoding the same pictures for each new game would take more time than all the rest.
        DecodedPictures.MostBytes = 200 << 20;
        return Claims is null ? base.CreateExecutor(name) : new Executor(name, SourceInformationProvider, DiagnosticMessageSink);
    }

    private static bool Claim(string batch)
    {
        var file = Path.Combine(Claims!, batch);
        try
        {
            File.Open(file, FileMode.CreateNew, FileAccess.Write, FileShare.ReadWrite).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(file))
        {
            return false;
        }
    }

    private sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(name, sources, diagnostics)
    {
        protected override async void RunTestCases(
            IEnumerable<IXunitTestCase> tests, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    private sealed class Runner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> all, IMessageSink diagnostics, IMessageSink results,
        ITestFrameworkExecutionOptions options) : XunitTestAssemblyRunner(assembly, all, diagnostics, results, options)
    {
        protected override async Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> tests, CancellationTokenSource cancellation)
        {
            var summary = new RunSummary();
            foreach (var ofClass in tests.GroupBy(test => test.TestMethod.TestClass.Class.Name))
            {
                foreach (var (index, batch) in ofClass.OrderBy(test => test.UniqueID, StringComparer.Ordinal).Chunk(BatchSize).Index())
                {
                    if (!Claim($"{ofClass.Key}.{index}")) continue;
                    summary.Aggregate(await base.RunTestCollectionAsync(bus, collection, batch, cancellation));
                }
            }

            return summary;
        }
    }
}
