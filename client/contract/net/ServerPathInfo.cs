namespace Tessaroon.Client;

/// <summary>Where one environment has its user server and its downloads; "{0}" and "{Platform}" are for the reader to fill.</summary>
public sealed record ServerPathInfo(GameServerPath.ServerPathType PathType, string ServerPath, string DownloadPath);
