using System.IO.Compression;

namespace Tessaroon.Engine;

/// <summary>An open container file: 15 bytes that mean nothing, then a zip archive. The file itself is not held open.</summary>
public sealed class AssetContainer : AssetShelf
{
    public const int Offset = 15;

    private const int LargestFile = 256 << 20;

    private readonly Dictionary<string, ZipArchiveEntry> entries = [];

    private AssetContainer(string name, byte[] bytes, int offset)
    {
        Name = name;
        if (bytes.Length <= offset) throw new ContentError("This is no container: it is too short");
        foreach (var entry in new ZipArchive(new MemoryStream(bytes, offset, bytes.Length - offset)).Entries)
        {
            if (!AssetNames.StaysInside(entry.FullName)) throw new ContentError($"'{entry.FullName}' leaves its folder");
            entries[AssetNames.Normalise(entry.FullName)] = entry;
        }
    }

    public string Name { get; }
    public override IEnumerable<string> Names => entries.Keys;

    /// <summary>Null when there is no such file; also, and logged, when it is broken or its name leaves the folder.</summary>
    public static AssetContainer? Open(string folder, string name, int offset = Offset) => ContentError.Guard(name, () =>
    {
        if (!AssetNames.StaysInside(name)) throw new ContentError("The name leaves its folder");
        var file = Path.Combine(folder, name);
        return File.Exists(file) ? new AssetContainer(name, File.ReadAllBytes(file), offset) : null;
    });

    /// <summary>The answer comes in a later frame, also when it is null.</summary>
    public static void OpenAsync(string folder, string name, IOwner owner, Action<AssetContainer?> done, int offset = Offset) =>
        MainThread.Work(owner, name, () => Open(folder, name, offset), done);

    public override byte[]? Read(string name) => Read(name, LargestFile);

    /// <exception cref="ContentError">Unpacked, it has more bytes than <paramref name="largest"/>.</exception>
    public byte[]? Read(string name, int largest)
    {
        if (!entries.TryGetValue(name, out var entry)) return null;
        if (entry.Length > largest) throw new ContentError($"It claims to be {entry.Length} bytes long");
        var bytes = new byte[entry.Length];

        // All entries read through the one stream of the archive.
        lock (entries)
        {
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
        }
        return bytes;
    }

    public override string Describe(string name) => name;
}
