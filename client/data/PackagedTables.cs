using System.Security.Cryptography;

namespace Tessaroon.Client;

/// <summary>
/// The table files that came with the program. A flipped bit often leaves one readable, with another price in it, so each is compared
/// with the sum that the builder has listed.
/// </summary>
internal sealed class PackagedTables(string root)
{
    private readonly TableSource files = ConfigUtil.FilesBelow(root);
    private readonly Lazy<Dictionary<string, FileLists.Entry>> list =
        new(() => FileLists.ReadLocal(Path.Combine(root, TableFile.Folder, TableFile.ListName)));

    /// <inheritdoc cref="TableSource"/>
    /// <exception cref="InvalidDataException">The file is not the one that was packaged.</exception>
    public Stream? Open(string fileName)
    {
        var file = files(fileName);
        if (file is null || !list.Value.TryGetValue(fileName, out var entry)) return file;
        if (Convert.ToHexString(MD5.HashData(file)) == entry.Md5)
        {
            file.Position = 0;
            return file;
        }

        file.Dispose();
        throw new InvalidDataException("the file differs from the packaged one");
    }
}
