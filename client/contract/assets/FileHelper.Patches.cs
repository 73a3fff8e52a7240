using System.Text;

namespace Tessaroon.Client;

public static partial class FileHelper
{
    public static bool Exists(string fileName) => File.Exists(fileName);

    public static string ReadAllText(string fileName, FileMode fileMode = FileMode.Open)
    {
        using var reader = new StreamReader(OpenToRead(fileName, fileMode));
        return reader.ReadToEnd();
    }

    /// <summary>For a file that came with the game.</summary>
    public static string ReadAllTextFromSA(string fileName)
    {
        Log.Info($"ReadAllTextFromSA========={fileName}");
        try
        {
            return File.ReadAllText(UtilityPath.GetDir(fileName));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException("文件读取异常", error);
        }
    }

    public static void WriteAllText(string fileName, string text, FileMode fileMode = FileMode.Create) =>
        WriteBytes(fileName, Encoding.UTF8.GetBytes(text), fileMode);

    /// <summary>Up to the first line that begins with the character 0. Null when there is no such file.</summary>
    public static string[]? ReadLines(string fileName, FileMode fileMode = FileMode.Open)
    {
        if (!Exists(fileName)) return null;
        using var reader = new StreamReader(OpenToRead(fileName, fileMode));
        var lines = new List<string>();
        while (reader.ReadLine() is { } line and not ['\0', ..]) lines.Add(line);
        return [.. lines];
    }

    public static void WriteLinesText(string fileName, IEnumerable<string> lineTexts, FileMode fileMode = FileMode.Create) =>
        WriteAllText(fileName, string.Concat(lineTexts.Select(line => line + Environment.NewLine)), fileMode);

    /// <summary>Makes the folder if it is missing.</summary>
    public static void WriteBytes(string fileName, byte[] bytes, FileMode fileMode = FileMode.Create)
    {
        CFileSytem.CheckDirectory(fileName);
        using var file = File.Open(fileName, fileMode);
        file.Write(bytes);
    }

    public static byte[] ReadBytes(string fileName, FileMode fileMode = FileMode.Open)
    {
        using var file = OpenToRead(fileName, fileMode);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }

    public static ulong GetDirectorySize(string dirPath) => Directory.Exists(dirPath)
        ? (ulong)new DirectoryInfo(dirPath).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length)
        : FileSize(dirPath);

    public static ulong FileSize(string filePath) => Exists(filePath) ? (ulong)new FileInfo(filePath).Length : 0;

    private static FileStream OpenToRead(string fileName, FileMode fileMode) =>
        fileMode == FileMode.Open ? File.OpenRead(fileName) : File.Open(fileName, fileMode);
}
