using System.IO.Compression;

namespace Tessaroon.Config.Tests;

/// <summary>Starts each test with empty tables, two empty folders in memory and an empty log.</summary>
public abstract class TableTest
{
    protected TableTest()
    {
        ConfigUtil.OpenDownloaded = name => Downloaded.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;
        ConfigUtil.OpenPackaged = name => Packaged.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;
        ConfigUtil.WarningLog = ConfigUtil.ErrorLog = Log.Add;
        foreach (var table in ConfFact.Tables) table.Clear();
    }

    protected Dictionary<string, byte[]> Downloaded { get; } = [];

    protected Dictionary<string, byte[]> Packaged { get; } = [];

    protected List<string> Log { get; } = [];

    protected static void Store(Dictionary<string, byte[]> folder, ITable table, params IEnumerable<IConfRow> rows)
    {
        foreach (var file in TableWriter.Write(table, rows, rowsPerSegment: 2)) folder[file.Name] = file.Bytes;
    }

    protected static byte[] Deflated(string hex) => Deflated(Convert.FromHexString(hex.Replace(" ", "")));

    protected static byte[] Deflated(byte[] plain)
    {
        var stored = new MemoryStream();
        using (var deflate = new DeflateStream(stored, CompressionLevel.Fastest))
        {
            deflate.Write(plain);
        }

        return stored.ToArray();
    }

    protected static byte[] Inflated(byte[] stored)
    {
        var plain = new MemoryStream();
        new DeflateStream(new MemoryStream(stored), CompressionMode.Decompress).CopyTo(plain);
        return plain.ToArray();
    }

    protected static IEnumerable<ConfKey> Texts(string english, params string[] keys) =>
        keys.Select(key => new ConfKey { sn = key, English = english });
}
