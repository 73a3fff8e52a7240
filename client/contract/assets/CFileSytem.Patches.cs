/*
 * Reads text and deflated files from the outer root folder first and from a backup folder when
 * that gives nothing. ReadDownloaded does the first step for both kinds, with the reader passed in
 * as a delegate. Paths are kept below their folder by FileHelper.Below, and file work runs inside
 * Try, which receives the text for its log. Writing goes through SafeFile.
 */
using System.IO.Compression;
using System.Text;

namespace Tessaroon.Client;

public static partial class CFileSytem
{
    private const long NotFound = 404;

    /// <exception cref="ArgumentException">The path leaves its folder.</exception>
    public static string RelativePathToOutterPath(string relativePath) =>
        FileHelper.Below(CPathManager.Instance.outerRootDir, relativePath);

    /// <exception cref="ArgumentException">The path leaves its folder.</exception>
    public static string RelativePathToBackupPath(string backupDir, string relativePath) => FileHelper.Below(backupDir, relativePath);

    /// <summary>Empty when neither copy can be read.</summary>
    public static string ReadAStringFileWithBackup(string relativeFile, string? backUpDir)
    {
        // Only null leads on to the backup, so a downloaded file that reads well hides the
        // packaged copy.
        if (ReadDownloaded(relativeFile, "string", ReadStrictly) is { } downloaded) return downloaded;
        if (string.IsNullOrEmpty(backUpDir)) return "";
        return Try($"read string file error2 {relativeFile} ", () =>
        {
            var path = RelativePathToBackupPath(backUpDir, relativeFile);
            Log.Info($"ReadAStringFileWithBackup========={path}");
            return ReadStrictly(path);
        }) ?? "";
    }

    /// <summary>The inflated content, or null.</summary>
    /// <param name="retCode">404 when the packaged copy was needed and there is none, which is not logged.</param>
    public static byte[]? ReadBinaryFileWithBackup(string relativeFile, out long retCode, string? backUpDir)
    {
        // The code stays 0 for success and also for a null from a failed read or a missing backup
        // folder, so callers must check the result too.
        retCode = 0;
        if (ReadDownloaded(relativeFile, "binary", DecompressFile) is { } downloaded) return downloaded;
        // The backup path is built outside Try, where its ArgumentException would reach the
        // caller, so a name that fails StaysInside answers null first.
        if (string.IsNullOrEmpty(backUpDir) || !AssetNames.StaysInside(relativeFile)) return null;
        var path = RelativePathToBackupPath(backUpDir, relativeFile);
        if (File.Exists(path)) return Try($"read binary file error2 {relativeFile} ", () => DecompressFile(path));
        retCode = NotFound;
        return null;
    }

    public static byte[] DecompressFile(string path) => DecompressBytes(File.ReadAllBytes(path));

    /// <summary>
    /// Expects a raw deflate stream, without a zlib or gzip header.
    /// </summary>
    public static byte[] DecompressBytes(byte[] data)
    {
        using var inflating = new DeflateStream(new MemoryStream(data), CompressionMode.Decompress);
        using var content = new MemoryStream();
        inflating.CopyTo(content);
        return content.ToArray();
    }

    public static byte[]? ReadBinaryFile(string filePath) => Try(null, () => File.ReadAllBytes(UtilityPath.GetDir(filePath)));

    public static bool WriteAStringFile(string relativeFile, string text) =>
        Try($"write string file error1 {relativeFile} ", () => Write(RelativePathToOutterPath(relativeFile), text));

    /// <summary>
    /// Uses the path as given, while WriteAStringFile places its path below the outer root folder.
    /// </summary>
    public static bool WriteStringToFile(string file, string text) => Try($"write string file error1 {file} ", () => Write(file, text));

    /// <summary>
    /// A missing source answers false without an attempt. An existing target is overwritten.
    /// </summary>
    public static bool CopyFile(string sourcePath, string destPath) => File.Exists(sourcePath) && Try("", () =>
    {
        // File.Copy makes no folders, so the target's folder is seen to first.
        CheckDirectory(destPath);
        File.Copy(sourcePath, destPath, overwrite: true);
    });

    private static void Write(string path, string text) => SafeFile.Write(path, Encoding.UTF8.GetBytes(text));

    // Bytes that are no text are the one sign of damage that a text file can give.
    private static string ReadStrictly(string path) => File.ReadAllText(path, new UTF8Encoding(false, throwOnInvalidBytes: true));

    /// <summary>
    /// The path is built inside the delegate, so the exception for one that leaves the folder is
    /// raised within Try. A missing file gives null without an exception.
    /// </summary>
    private static T? ReadDownloaded<T>(string relativeFile, string kind, Func<string, T> read) where T : class =>
        Try($"read {kind} file error1 {relativeFile} ",
            () => RelativePathToOutterPath(relativeFile) is var path && File.Exists(path) ? read(path) : null);
}
