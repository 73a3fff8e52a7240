using Tessaroon.Builder;
using Tessaroon.Engine;

namespace Tessaroon.Content.Tests;

/// <summary>A builder with folders and a cache of its own, whose only step holds the jobs that a test gives it.</summary>
public sealed class Workshop : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("tessaroon-").FullName;

    public BuildFolders Folders => new(root, In("rendered"), In("data"));
    public string Containers => In("data/" + AssetNames.ContainerFolder);
    public string Code { get; set; } = "first";

    public string In(string name) => Path.GetFullPath(name, root);

    public RenderCache Cache(long limit = long.MaxValue) => new(In("cache"), limit);

    public BuildReport Build(params Job[] jobs) => new ContentBuild(Folders, Cache()) { CodeStamp = Code }.Run([new Step(jobs)]);

    public void Dispose() => Directory.Delete(root, recursive: true);

    private sealed class Step(Job[] jobs) : IBuildStep
    {
        public IEnumerable<Job> Jobs(string sources) => jobs;
    }
}
