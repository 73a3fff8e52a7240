namespace Tessaroon.Client;

/// <summary>The version file: which client this is, and which content it holds.</summary>
public sealed record VersionData(string GameVersion = "", int AssetVersion = 1, int ExcelDataVersion = 1, int FileListVersion = 1);
