using System.Collections.Concurrent;
using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>Does the jobs whose receipts no longer hold, writes the manifest, and removes what no job has made.</summary>
public sealed class ContentBuild(BuildFolders folders, RenderCache cache)
{
    /// <summary>Changes with any of our code.</summary>
    public string CodeStamp { get; init; } = Stamps(Directory.GetFiles(AppContext.BaseDirectory, "Tessaroon.*.dll"));

    public BuildReport Run(IEnumerable<IBuildStep> steps)
    {
        using var alone = Disk.Lock(folders.Lock);
        var failures = new ConcurrentQueue<string>();
        var jobs = new Dictionary<string, Job>();
        foreach (var step in steps)
        {
            Attempt(step.GetType().Name, failures, () =>
            {
                foreach (var job in step.Jobs(folders.Sources)) jobs.Add(job.Name, job);
            });
        }

        // Taken before any work, so that a source that is saved meanwhile is read again by the next build.
        var inputs = jobs.Values.ToDictionary(job => job.Name, job => CodeStamp + Stamps(job.Sources));
        var ledger = Receipt.ReadLedger(folders.Ledger);
        var receipts = new ConcurrentDictionary<string, Receipt>(
            ledger.Where(entry => inputs.TryGetValue(entry.Key, out var current) && entry.Value.Holds(current)));
        var due = jobs.Values.Where(job => !receipts.ContainsKey(job.Name)).ToArray();
        if (due.Length > 0)
        {
            Work.Each(due, job => Attempt(job.Name, failures, () => receipts[job.Name] = Do(job, inputs[job.Name])));
            cache.Trim();
        }

        if (due.Length > 0 || receipts.Count != ledger.Count) Receipt.WriteLedger(folders.Ledger, receipts);
        if (failures.IsEmpty) Attempt("manifest", failures, () => Finish(receipts));
        return new([.. due.Select(job => job.Name).Where(receipts.ContainsKey)], [.. failures.Order()]);
    }

    private static string Stamps(IEnumerable<string> files) =>
        RenderCache.Hash(string.Join('\n', files.Order(StringComparer.Ordinal).Select(file => $"{file} {Disk.Stamp(file)}")));

    private static void Attempt(string name, ConcurrentQueue<string> failures, Action work)
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            foreach (var line in BuildError.Lines(error)) failures.Enqueue($"{name}: {line}");
        }
    }

    private Receipt Do(Job job, string inputs)
    {
        var output = new Output(folders, cache);
        job.Make(output);
        foreach (var (file, bytes) in output.Files) Disk.Write(file, bytes);
        return new(inputs, output.Files.Keys.ToDictionary(file => file, Disk.Stamp), output.Containers, output.Mentions);
    }

    private void Finish(IDictionary<string, Receipt> receipts)
    {
        var manifestFile = Path.GetFullPath($"{AssetNames.ContainerFolder}/{AssetNames.ManifestContainer}", folders.Data);
        var files = new HashSet<string> { manifestFile };
        foreach (var file in receipts.Values.SelectMany(receipt => receipt.Files.Keys))
            if (!files.Add(file)) throw new BuildError($"Two jobs write {file}");

        var containers = receipts.Values.SelectMany(receipt => receipt.Containers).ToDictionary();
        foreach (var (container, mentioned) in receipts.Values.SelectMany(receipt => receipt.Mentions))
        {
            containers[container] =
                [.. containers[container].Union(mentioned.Where(each => each != container && containers.ContainsKey(each)))];
        }
        foreach (var (container, needs) in containers)
        {
            if (needs.FirstOrDefault(needed => !containers.ContainsKey(needed)) is { } missing)
                throw new BuildError($"{container} needs {missing}, which no job makes");
        }

        Disk.Write(manifestFile, new AssetManifest(containers).Pack().ToBytes());
        Disk.KeepOnly(folders.Data, files);
        Disk.KeepOnly(folders.Rendered, files);
    }
}
