using System.IO.Compression;
using System.Text;

namespace Tessaroon.Engine;

/// <summary>Packs files into a container. The same files always give the same bytes, so that updates can go by checksums.</summary>
public sealed class AssetContainerWriter
{
    private static readonly DateTimeOffset NoTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);

    public IReadOnlyDictionary<string, byte[]> Files => files;

    /// <param name="name">An asset path with its extension: "GameAssets/Sound/Click.ogg".</param>
    public AssetContainerWriter Add(string name, byte[] bytes)
    {
        if (!AssetNames.StaysInside(name)) throw new ArgumentException($"'{name}' leaves its folder", nameof(name));
        if (!files.TryAdd(AssetNames.Normalise(name), bytes)) throw new ArgumentException($"'{name}' is packed twice", nameof(name));
        return this;
    }

    public AssetContainerWriter Add(string name, string text) => Add(name, Encoding.UTF8.GetBytes(text));

    public byte[] ToBytes()
    {
        using var archive = new MemoryStream();
        using (var zip = new ZipArchive(archive, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, bytes) in files)
            {
                var packedAlready = Path.GetExtension(name) is ".png" or ".jpg" or ".ogg";
                var entry = zip.CreateEntry(name, packedAlready ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
                entry.LastWriteTime = NoTime;
                using var stream = entry.Open();
                stream.Write(bytes);
            }
        }
        return [.. "Tessaroon pack\n"u8, .. archive.GetBuffer().AsSpan(0, (int)archive.Length)];
    }

    public void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, ToBytes());
    }
}
