namespace Tessaroon.Client;

/// <summary>One file of a <see cref="VersionManifest"/>.</summary>
public sealed record AssetVersionData(string FilePath, long FileSize, string FileMD5);
