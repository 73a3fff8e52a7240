namespace Tessaroon.Client;

/// <summary>The files of one version of the content.</summary>
public sealed record VersionManifest(List<AssetVersionData> FilesData);
