using System.Formats.Tar;
using System.IO.Compression;

namespace Tessaroon.Tools;

/// <summary>Packs a folder so that the receiver's system unpacks it by itself and may run the program in it.</summary>
public static class FolderArchive
{
    private const UnixFileMode Readable = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead;
    private const UnixFileMode Runnable = Readable | UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute;

    /// <param name="archive">A name with .zip or .tar.gz. No unfinished archive ever has it.</param>
    /// <param name="program">The file in the folder that can be run.</param>
    public static void Pack(string folder, string archive, string program)
    {
        var draft = archive + ".draft";
        using (var file = File.Create(draft))
        {
            if (Path.GetExtension(archive) == ".zip") ZipFile.CreateFromDirectory(folder, file, CompressionLevel.Optimal, includeBaseDirectory: true);
            else PackTar(folder, file, program);
        }
        File.Move(draft, archive, overwrite: true);
    }

    // Entry by entry, because a folder on Windows does not know what can be run.
    private static void PackTar(string folder, Stream archive, string program)
    {
        using var compressed = new GZipStream(archive, CompressionLevel.Optimal);
        using var tar = new TarWriter(compressed);
        foreach (var path in Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.GetRelativePath(folder, path).Replace('\\', '/');
            using var content = File.OpenRead(path);
            tar.WriteEntry(new PaxTarEntry(TarEntryType.RegularFile, $"{Path.GetFileName(folder)}/{name}")
            {
                DataStream = content,
                Mode = name == program ? Runnable : Readable,
                ModificationTime = File.GetLastWriteTimeUtc(path),
            });
        }
    }
}
