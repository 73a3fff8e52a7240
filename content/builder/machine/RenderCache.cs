using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Builder;

/// <summary>
/// Keeps what took long to make under a hash of all that it was made from. Any number of builds and clones may share it;
/// a damaged or unwritable cache only costs time.
/// </summary>
public sealed class RenderCache(string folder, long limit = 256 << 20)
{
    private const int ChecksumSize = SHA256.HashSizeInBytes;

    private int made;

    /// <summary>How many things were asked for that it did not have.</summary>
    public int Made => made;

    /// <summary>In the user's cache folder, or where TESSAROON_CACHE says.</summary>
    public static RenderCache OfUser() => new(Variable("TESSAROON_CACHE") ?? Path.Combine(UserCaches(), "tessaroon", "content"));

    public static string Hash(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>Changes with the code of the type's assembly, and is the same in every clone.</summary>
    public static string CodeOf(Type type) => type.Module.ModuleVersionId.ToString();

    /// <param name="key">Names everything that the result depends on.</param>
    public byte[] Get(string key, Func<byte[]> make)
    {
        var file = Path.GetFullPath(Path.Combine(folder, Hash(key)));
        byte[]? bytes = null;
        Try(() => bytes = Read(file));
        if (bytes is not null) return bytes;

        bytes = make();
        Interlocked.Increment(ref made);
        Try(() => Disk.Write(file, [.. SHA256.HashData(bytes), .. bytes]));
        return bytes;
    }

    /// <summary>Drops what has been unused longest, until the rest is within the limit.</summary>
    public void Trim() => Try(() =>
    {
        if (made == 0) return;
        var total = 0L;
        foreach (var file in new DirectoryInfo(folder).GetFiles().Where(IsOurs).OrderByDescending(file => file.LastWriteTimeUtc))
        {
            total += file.Length;
            if (total > limit) Try(file.Delete);
        }
    });

    private static bool IsOurs(FileInfo file) =>
        Path.GetFileNameWithoutExtension(file.Name) is { Length: 2 * ChecksumSize } name && name.All(char.IsAsciiHexDigitLower);

    private static byte[]? Read(string file)
    {
        if (!File.Exists(file)) return null;
        var kept = File.ReadAllBytes(file).AsSpan();
        if (kept.Length < ChecksumSize || !kept.StartsWith(SHA256.HashData(kept[ChecksumSize..]))) return null;
        Try(() => File.SetLastWriteTimeUtc(file, DateTime.UtcNow));
        return kept[ChecksumSize..].ToArray();
    }

    private static void Try(Action access)
    {
        try
        {
            access();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Another build was quicker, or the folder is read-only: the result is the same without the cache.
        }
    }

    private static string? Variable(string name) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? value : null;

    private static string UserCaches()
    {
        if (OperatingSystem.IsWindows()) return Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) is { Length: > 0 } known ? known : Path.GetTempPath();
        if (OperatingSystem.IsMacOS()) return Path.Combine(home, "Library", "Caches");
        return Variable("XDG_CACHE_HOME") ?? Path.Combine(home, ".cache");
    }
}
