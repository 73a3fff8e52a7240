using System.Xml.Linq;

namespace Tessaroon.Client;

/// <summary>The list of optional content: which assets come from the content server, in which bundles, with which sums.</summary>
internal sealed class RemoteFileList
{
    private readonly List<DownLoadBlob> blobs = [];

    public Dictionary<string, string> _relativeFileToRemoteFile { get; } = [];
    public Dictionary<string, string> _remoteFileToRelativeFile { get; } = [];
    public Dictionary<string, string[]> _remoteFileToDepABs { get; } = [];
    public Dictionary<string, string> _remoteABFileToMd5 { get; } = [];

    /// <summary>Fetched only when they are needed, never in the background.</summary>
    public HashSet<string> _hdResRemoteFile { get; } = [];

    /// <summary>The bundles for the background, group by group.</summary>
    public IEnumerable<string> InGroupOrder => blobs.OrderBy(blob => blob.order).SelectMany(blob => blob._filelist);

    /// <summary>An empty text is an empty list.</summary>
    /// <exception cref="InvalidDataException">A key comes twice, a bundle has no sum, or its name leaves the folder.</exception>
    public static RemoteFileList Parse(string text)
    {
        var list = new RemoteFileList();
        if (text == "") return list;
        var root = UpdateFiles.ParseXml(text);
        foreach (var entry in root.Elements("HD").Elements())
        {
            list.AddEntry(entry);
            list._hdResRemoteFile.Add(entry.Required("remoteFile"));
        }

        foreach (var group in root.Elements("ADD").Elements())
            list.blobs.Add(new(OrderOf(group), [.. group.Elements().SelectMany(list.AddEntry)]));
        foreach (var sum in root.Elements("fileToMd5").Elements())
            AddOnce(list._remoteABFileToMd5, Checked(sum.Required("file")), sum.Required("md5"));

        var unknown = list._remoteFileToDepABs.Values.SelectMany(bundles => bundles).Except(list._remoteABFileToMd5.Keys).FirstOrDefault();
        return unknown is null ? list : throw new InvalidDataException($"\"{unknown}\" has no sum");
    }

    private static int OrderOf(XElement group) => group.Name.LocalName is [_, >= '0' and <= '9' and var digit, ..]
        ? digit - '0'
        : throw new InvalidDataException($"<{group.Name}> names no order");

    private static string Checked(string bundle) =>
        AssetNames.StaysInside(bundle) ? bundle : throw new InvalidDataException($"\"{bundle}\" leaves the folder of the bundles");

    private static void AddOnce<T>(Dictionary<string, T> table, string key, T value)
    {
        if (!table.TryAdd(key, value)) throw new InvalidDataException($"\"{key}\" is listed twice");
    }

    /// <returns>The bundles that the entry needs.</returns>
    private string[] AddEntry(XElement entry)
    {
        var assetName = entry.Required("relativeFile");
        var remoteFile = entry.Required("remoteFile");
        AddOnce(_relativeFileToRemoteFile, assetName, remoteFile);
        AddOnce(_remoteFileToRelativeFile, remoteFile, assetName);
        return _remoteFileToDepABs[remoteFile] = [.. entry.Elements().Select(needed => needed.Required("ab"))];
    }

    private sealed record DownLoadBlob(int order, string[] _filelist);
}
