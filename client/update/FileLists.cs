using System.Globalization;
using System.Text;
using System.Xml.Linq;

namespace Tessaroon.Client;

/// <summary>The two lists of an update, by file name: what the server offers, and what has been fetched and found good.</summary>
internal static class FileLists
{
    /// <exception cref="InvalidDataException">It is no list. Nor is an empty answer, which would delete every download.</exception>
    public static OrderedDictionary<string, Entry> ParseRemote(string text)
    {
        var list = UpdateFiles.ParseXml(text).Elements().FirstOrDefault() ?? throw new InvalidDataException("The file list is missing");
        var files = new OrderedDictionary<string, Entry>();
        foreach (var entry in list.Elements()) files[entry.Required("file")] = new(entry.Required("md5"), Math.Max(SizeOf(entry), 1));
        return files;
    }

    /// <summary>A list that cannot be read counts as empty, so its files are fetched again.</summary>
    public static Dictionary<string, Entry> ReadLocal(string path)
    {
        var files = new Dictionary<string, Entry>();
        try
        {
            if (!File.Exists(path)) Log.Info("ParseUpdateInnerFileList none");
            else foreach (var entry in Entries()) files.TryAdd(entry.Required("filename"), new(entry.Required("md5"), SizeOf(entry)));
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{path} cannot be read: {exception.Message}");
        }

        return files;

        IEnumerable<XElement> Entries() => UpdateFiles.ParseXml(File.ReadAllText(path)).Elements();
    }

    public static void WriteLocal(string path, Dictionary<string, Entry> files)
    {
        var entries = files.Select(file => new XElement(
            "file", new XAttribute("filename", file.Key), new XAttribute("md5", file.Value.Md5), new XAttribute("size", file.Value.Size)));
        UpdateFiles.Try(path, () => SafeFile.Write(path, Encoding.UTF8.GetBytes(new XElement("FileList", entries).ToString())));
    }

    private static long SizeOf(XElement entry) =>
        long.TryParse(entry.Attribute("size")?.Value, CultureInfo.InvariantCulture, out var size) ? size : 0;

    public sealed record Entry(string Md5, long Size);
}
