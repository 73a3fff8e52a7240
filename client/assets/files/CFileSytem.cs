namespace Tessaroon.Client;

/// <summary>Reads and deletes files, and makes their folders. What cannot be deleted is logged.</summary>
public static partial class CFileSytem
{
    /// <summary>From a path or a "file://" address. Empty, without a line in the log, when it cannot be read.</summary>
    public static string ReadAStringFile(string filePath) => Try(null, () => File.ReadAllText(UtilityPath.GetDir(filePath))) ?? "";

    public static void DeleteFile(string path)
    {
        if (File.Exists(path)) Try("", () => File.Delete(path));
    }

    public static void DeleteDirectory(string path)
    {
        if (Directory.Exists(path)) Try("", () => Directory.Delete(path, recursive: true));
    }

    /// <summary>Makes the folder that the file will lie in.</summary>
    public static void CheckDirectory(string path) => Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);

    private static bool Try(string complaint, Action work) => Try(complaint, () =>
    {
        work();
        return true;
    });

    private static T? Try<T>(string? complaint, Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException)
        {
            if (complaint is not null) Log.Error(complaint + error.Message);
            return default;
        }
    }
}
