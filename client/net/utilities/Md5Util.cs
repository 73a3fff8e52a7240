using System.Security.Cryptography;

namespace Tessaroon.Client;

/// <summary>The sums by which file lists name the content of a file.</summary>
public static class Md5Util
{
    /// <summary>32 upper-case digits; empty when there is no such file.</summary>
    public static string Md5SumFile(string fileName)
    {
        if (!File.Exists(fileName)) return "";
        using var file = File.OpenRead(fileName);
        return Convert.ToHexString(MD5.HashData(file));
    }
}
