namespace Tessaroon.Server;

/// <summary>The version file of the packaged data.</summary>
internal sealed record ContentVersion(
    string GameVersion = "1.0.9.2", int AssetVersion = 1, int ExcelDataVersion = 1, int FileListVersion = 1);
