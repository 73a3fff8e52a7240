namespace Tessaroon.Builder;

/// <summary>Copies the files of "content/packaged" as they are: the build configuration and the version file.</summary>
public sealed class PackagedFileStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources)
    {
        var folder = Path.Combine(sources, "packaged");
        return
            from file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*", SearchOption.AllDirectories) : []
            let name = Path.GetRelativePath(folder, file).Replace(Path.DirectorySeparatorChar, '/')
            select new Job($"file {name}", output => output.Save(name, File.ReadAllBytes(file))) { Sources = [file] };
    }
}
