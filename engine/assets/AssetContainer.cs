using System.IO.Compression;
using System.IO.Hashing;

namespace Tessaroon.Engine;

/// <summary>An open container file: 15 bytes that mean nothing, then a zip archive. The file itself is not held open.</summary>
public sealed class AssetContainer : AssetShelf
{
    public const int Offset = 15;

    private const int LargestFile = 256 << 20;

    /// <summary>Milliseconds without a reading after which the archive leaves the memory.</summary>
    private const long RestsAfter = 5000;

    private readonly Lock gate = new();
    private readonly string file;
    private readonly int offset;
    private readonly HashSet<string> names;
    private Dictionary<string, ZipArchiveEntry>? entries;
    private long lastReading = Environment.TickCount64;

    private AssetContainer(string file, int offset)
    {
        this.file = file;
        this.offset = offset;
        entries = Unpack();
        names = [.. entries.Keys];
    }

    public override IEnumerable<string> Names => names;

    /// <summary>Null when there is no such file; also, and logged, when it is broken or its name leaves the folder.</summary>
    public static AssetContainer? Open(string folder, string name, int offset = Offset) => ContentError.Guard(name, () =>
    {
        if (!AssetNames.StaysInside(name)) throw new ContentError("The name leaves its folder");
        var file = Path.Combine(folder, name);
        return File.Exists(file) ? new AssetContainer(file, offset) : null;
    });

    public override byte[]? Read(string name) => Read(name, LargestFile);

    /// <exception cref="ContentError">It is damaged, or has more bytes than <paramref name="largest"/> when it is unpacked.</exception>
    public byte[]? Read(string name, int largest)
    {
        if (!names.Contains(name)) return null;

        // All entries read through the one stream of the archive.
        lock (gate)
        {
            entries ??= Unpack();
            lastReading = Environment.TickCount64;
            if (!entries.TryGetValue(name, out var entry)) return null;
            if (entry.Length > largest) throw new ContentError($"It claims to be {entry.Length} bytes long");
            if (Inflate(entry) is { } bytes) return bytes;
        }

        Host.ReportDamage(file);
        throw new ContentError("The file is damaged");
    }

    /// <summary>Lets go of the archive if nothing has been read for a while. The next reading fetches the file again.</summary>
    public void Rest()
    {
        if (entries is null || Environment.TickCount64 - lastReading < RestsAfter || !gate.TryEnter()) return;
        entries = null;
        gate.Exit();
    }

    public override string Describe(string name) => name;

    /// <summary>Null when the bytes are not those that were packed.</summary>
    private static byte[]? Inflate(ZipArchiveEntry entry)
    {
        var bytes = new byte[entry.Length];
        try
        {
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
        }
        catch (Exception error) when (error is InvalidDataException or EndOfStreamException)
        {
            return null;
        }

        return Crc32.HashToUInt32(bytes) == entry.Crc32 ? bytes : null;
    }

    private Dictionary<string, ZipArchiveEntry> Unpack()
    {
        var bytes = File.ReadAllBytes(file);
        if (bytes.Length <= offset) throw new ContentError("This is no container: it is too short");
        var found = new Dictionary<string, ZipArchiveEntry>();
        foreach (var entry in new ZipArchive(new MemoryStream(bytes, offset, bytes.Length - offset)).Entries)
        {
            if (!AssetNames.StaysInside(entry.FullName)) throw new ContentError($"'{entry.FullName}' leaves its folder");
            found[AssetNames.Normalise(entry.FullName)] = entry;
        }

        return found;
    }
}
