using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Client;

/// <summary>File helpers for a patch that keeps a cache of its own.</summary>
public sealed class LoadCache : Component
{
    public static List<string> CacheList { get; } = [];

    public string resourceVersionName => AppPersistentDataPathFileHelper.FullPath("resourceVersion.txt");

    public static bool IsExistFile(string path) => File.Exists(path);

    public static bool IsExistDirectory(string path) => Directory.Exists(path);

    public static void CreateDirectory(string path) => Directory.CreateDirectory(path);

    /// <summary>Empty when it cannot be read.</summary>
    public static string FileToString(string path, Encoding? encoding = null) =>
        (encoding ?? Encoding.UTF8).GetString(CFileSytem.ReadBinaryFile(path) ?? []).TrimStart('\uFEFF');

    public static string GetMD5HashFromFile(string fileName)
    {
        try
        {
            using var file = File.OpenRead(fileName);
            return Convert.ToHexStringLower(MD5.HashData(file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"GetMD5HashFromFile() fail,error:{error.Message}", error);
        }
    }

    public bool CheckResourceVesion(string text) => IsExistFile(resourceVersionName) && FileToString(resourceVersionName) == text;

    /// <summary>Blocks until the file is there, and answers whether it has the checksum.</summary>
    public bool DownloadFile(string downLoadUrl, string saveFullName, string md5)
    {
        try
        {
            var address = new Uri(downLoadUrl);
            using var client = new HttpClient(new SocketsHttpHandler { UseProxy = !address.IsLoopback });
            using var answer = client.Send(new(HttpMethod.Get, address)).EnsureSuccessStatusCode();
            using (var file = File.Create(saveFullName)) answer.Content.ReadAsStream().CopyTo(file);
            if (GetMD5HashFromFile(saveFullName).Equals(md5, StringComparison.OrdinalIgnoreCase)) return true;
            Log.Error($"file down error: {saveFullName}");
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
        }
        return false;
    }
}
