namespace Tessaroon.Client;

/// <summary>Makes full paths of names that stay in their folder.</summary>
public static partial class FileHelper
{
    /// <exception cref="ArgumentException">The name leaves its folder.</exception>
    public static string GetPersistentDataPath(string? fileName) =>
        string.IsNullOrEmpty(fileName) ? "" : Below(CPathManager.Instance.persistentDataPath, fileName);

    internal static string Below(string folder, string name) =>
        AssetNames.StaysInside(name.TrimEnd('/')) ? $"{folder}/{name}" : throw new ArgumentException($"'{name}' leaves its folder");
}
