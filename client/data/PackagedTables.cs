using System.Security.Cryptography;

namespace Tessaroon.Client;

/// <summary>
/// The table files that came with the program. A flipped bit often leaves one readable, with another price in it, so each is compared
/// with the sum that the builder has listed.
/// </summary>
internal sealed class PackagedTables(string root)
{
    private readonly TableSource files = ConfigUtil.FilesBelow(root);
    private Dictionary<string, FileLists.Entry>? list;

    /// <inheritdoc cref="TableSource"/>
    /// <exception cref="InvalidDataException">The file is not the one that was packaged.</exception>
    public Stream? Open(string fileName)
    {
        if (files(fileName) is not { } file) return null;
        var sum = Convert.ToHexString(MD5.HashData(file));
        file.Position = 0;

        // A build may have written both anew since the list was read, and Ctrl+R asks for its tables.
        if (Fits(list ??= ReadList()) || Fits(list = ReadList())) return file;
        file.Dispose();
        throw new InvalidDataException("the file differs from the packaged one");

        bool Fits(Dictionary<string, FileLists.Entry> sums) => !sums.TryGetValue(fileName, out var entry) || entry.Md5 == sum;
    }

    private Dictionary<string, FileLists.Entry> ReadList() => FileLists.ReadLocal(Path.Combine(root, TableFile.Folder, TableFile.ListName));
}
