using System.Text.Json.Nodes;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>A package whose files go along with the game.</summary>
/// <param name="Title">Its name and version.</param>
/// <param name="Folder">Where the package lies unpacked on this machine.</param>
public sealed record ShippedPackage(string Title, string Folder)
{
    private const string Game = "Tessaroon.Desktop", Runtime = "runtimepack.";

    private static string Artifacts => Path.Combine(ContentFolders.Repository!, "artifacts");

    /// <param name="build">The folder of a build of the game, such as "debug" or "release_win-x64".</param>
    public static List<ShippedPackage> In(string build)
    {
        var stores = Assets(Game)!["packageFolders"]!.AsObject().Select(store => store.Key).ToList();
        var parts = Json(Path.Combine(Artifacts, "bin", Game, build, "Tessaroon.deps.json"))!["libraries"]!.AsObject();
        return
        [
            .. from part in parts
            from title in (string?)part.Value!["type"] == "project" ? EmbeddedBy(part.Key.Split('/')[0]) : [part.Key.Replace(Runtime, "")]
            select new ShippedPackage(title.Replace('/', ' '), FolderOf(title)),
        ];

        string FolderOf(string title) =>
            stores.Select(store => Path.Combine(store, title.ToLowerInvariant())).FirstOrDefault(Directory.Exists)
            ?? throw new InvalidDataException($"The package {title} is not on this machine.");
    }

    /// <summary>The path of a native library of the package, or null.</summary>
    public string? Library(TargetSystem system, string name) =>
        new[] { system.Id, system.Family }.Select(id => Path.Combine(Folder, "runtimes", id, "native", name)).FirstOrDefault(File.Exists);

    /// <summary>A library of ours downloads a package without referring to it when it carries files of that package inside.</summary>
    private static IEnumerable<string> EmbeddedBy(string project) =>
        from framework in Assets(project)?["project"]!["frameworks"]!.AsObject() ?? []
        from download in framework.Value!["downloadDependencies"]?.AsArray() ?? []
        let name = (string)download!["name"]!
        where !name.StartsWith("Microsoft.NETCore.App.", StringComparison.Ordinal)
            && !name.StartsWith("Microsoft.AspNetCore.App.", StringComparison.Ordinal)
        select $"{name}/{((string)download["version"]!).Trim('[', ']').Split(',')[0]}";

    private static JsonNode? Assets(string project) => Json(Path.Combine(Artifacts, "obj", project, "project.assets.json"));

    private static JsonNode? Json(string file) => File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file)) : null;
}
