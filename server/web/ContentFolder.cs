using System.Security.Cryptography;
using System.Text.Json;
using System.Xml.Linq;

namespace Tessaroon.Server;

/// <summary>The game's packaged data under the addresses of a content server. Lists are made from the files as they are now.</summary>
internal sealed class ContentFolder(string folder, Action<string> log)
{
    private const string Manifest = "assetbundles";
    private const string OnDemandList = "filelist_add.xml";
    private const string OnDemandFolder = "gameassets_add";

    private readonly string tables = Path.Combine(folder, "exceldata");
    private readonly string bundles = Path.Combine(folder, "gameassets", "android", "assetbundles");

    public ContentVersion Version
    {
        get
        {
            var file = Path.Combine(folder, "VersionData.txt");
            try
            {
                return (File.Exists(file) ? JsonSerializer.Deserialize<ContentVersion>(File.ReadAllText(file)) : null) ?? new();
            }
            catch (JsonException error)
            {
                log($"{file} cannot be read: {error.Message}");
                return new();
            }
        }
    }

    /// <summary>The client's version stands in every address, but there is only one content to give.</summary>
    public WebAnswer? Get(string[] path) => path switch
    {
        ["exceldata", _, "android", "filelist_config.xml"] => List(tables, IsTable),
        ["exceldata", _, "android", "exceldata", .. var name] => WebAnswer.FileIn(tables, string.Join('/', name)),
        [_, "android", "assetbundles", "assets", "filelist_inner.xml"] => List(bundles, IsFetchedAtStart),
        [_, "android", "assetbundles", "assets", OnDemandList] =>
            WebAnswer.FileIn(bundles, $"assets/{OnDemandList}") ?? WebAnswer.Text("text/xml", "<r><HD/><ADD/><fileToMd5/></r>"),
        [_, "android", "assetbundles", .. var name] => WebAnswer.FileIn(bundles, string.Join('/', name)),
        _ => null,
    };

    /// <summary>"201.png" is the picture of that row of the head pictures.</summary>
    public WebAnswer? Face(string file) => int.TryParse(Path.GetFileNameWithoutExtension(file), out var head) && Faces.Row(head) is { } row
        ? WebAnswer.FileIn(Path.Combine(folder, "faces"), $"{row.image}.png")
        : null;

    private static bool IsTable(string name) => name.EndsWith(TableFile.Extension, StringComparison.Ordinal);

    private static bool IsFetchedAtStart(string name) =>
        name is not (Manifest or $"assets/{OnDemandList}") && !name.Contains(OnDemandFolder, StringComparison.Ordinal);

    /// <summary>No list for a folder that is not there: an empty one would tell the client to delete what it has.</summary>
    private static WebAnswer? List(string root, Func<string, bool> isListed)
    {
        if (!Directory.Exists(root)) return null;

        var entries =
            from file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            let name = Path.GetRelativePath(root, file).Replace(Path.DirectorySeparatorChar, '/')
            where isListed(name)
            select Entry(file, name);
        return WebAnswer.Text("text/xml", new XElement("r", new XElement("l", entries)).ToString());
    }

    private static XElement Entry(string path, string name)
    {
        using var file = File.OpenRead(path);
        var sum = Convert.ToHexString(MD5.HashData(file));
        return new XElement("f", new XAttribute("file", name), new XAttribute("md5", sum), new XAttribute("size", file.Length));
    }
}
