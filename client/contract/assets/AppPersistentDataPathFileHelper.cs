/*
 * Turns names into paths below the persistent data folder and passes them to the file classes.
 * Methods that take a name resolve it through FullPath, except that GetLocalAssetBundle hands the
 * folder and the name to AssetContainer separately. The ByFullPath methods use their path as
 * given. Nothing is remembered between calls.
 */
namespace Tessaroon.Client;

/// <summary>Files by their names below the writable folder. Errors go to the caller, also that of a name that leaves the folder.</summary>
public static class AppPersistentDataPathFileHelper
{
    public static string BasePath => CPathManager.Instance.persistentDataPath + "/";

    public static string FullPath(string path) => FileHelper.Below(CPathManager.Instance.persistentDataPath, path);

    public static bool ExistsDir(string path) => Directory.Exists(FullPath(path));

    public static void CreateDir(string path) => Directory.CreateDirectory(FullPath(path));

    public static void DeleteDir(string path, bool recursive)
    {
        // A missing folder is no error, but one with content throws unless recursive is true.
        if (ExistsDir(path)) Directory.Delete(FullPath(path), recursive);
    }

    public static bool ExistsFile(string fileName) => File.Exists(FullPath(fileName));

    public static bool ExistsFileByFullPath(string fileName) => File.Exists(fileName);

    public static AssetContainer? GetLocalAssetBundle(string fileName) => AssetContainer.Open(BasePath, fileName);

    /// <summary>
    /// For "a/b.x" the folder is "a" and the name "b.x".
    /// </summary>
    public static AssetContainer? GetLocalAssetBundleByFullPath(string fileName) =>
        AssetContainer.Open(Path.GetDirectoryName(fileName) ?? "", Path.GetFileName(fileName));

    public static byte[]? GetLocalFile(string fileName) => ExistsFile(fileName) ? File.ReadAllBytes(FullPath(fileName)) : null;

    /// <summary>A new or emptied file, which the caller closes.</summary>
    public static FileStream CreateLocalFile(string namePath)
    {
        // File.Create throws when the folder is missing, so CheckDirectory has to come first.
        CFileSytem.CheckDirectory(FullPath(namePath));
        return File.Create(FullPath(namePath));
    }

    public static void CreateLocalFile(string fileName, byte[]? bytes) => SafeFile.Write(FullPath(fileName), bytes);

    public static void DeleteFile(string fileName) => DeleteFileByFullPath(FullPath(fileName));

    public static void DeleteFileByFullPath(string fileName)
    {
        // File.Delete accepts a missing file but throws for a missing folder; this check covers
        // both.
        if (File.Exists(fileName)) File.Delete(fileName);
    }

    public static int GetLocalFileSize(string path) => GetLocalFileSizeByFullPath(FullPath(path));

    /// <summary>
    /// Throws FileNotFoundException for a missing file, where GetLocalFile answers null.
    /// </summary>
    public static int GetLocalFileSizeByFullPath(string fullPath) => (int)new FileInfo(fullPath).Length;

    public static FileStream? GetLocalFileStream(string fileName) => ExistsFile(fileName) ? File.OpenRead(FullPath(fileName)) : null;
}
