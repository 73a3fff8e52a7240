namespace Tessaroon.Client;

/// <summary>The address templates of a server environment.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ServerPathTypeValueAttribute(string serverPath, string downloadPath) : Attribute
{
    public string ServerPath => serverPath;
    public string DownloadPath => downloadPath;
}
