using System.Xml.Linq;

namespace Tessaroon.Server;

/// <summary>The file that tells a starting client which content is current and where lobby, notice and content are.</summary>
internal static class ClientSettings
{
    private const string Id = "1";

    public static string Write(string site, string packageName, ContentVersion version)
    {
        var app = Entry("app", ("id", Id), ("packageName", packageName));
        app.Add(Entry(
            "v",
            ("vesionId", version.GameVersion),
            ("forceUpdate", "false"),
            ("updateUrl", $"{site}/store"),
            ("server", Id),
            ("assetServer", Id),
            ("assetVersion", version.AssetVersion),
            ("excelDataVersion", version.ExcelDataVersion),
            ("fileListVersion", version.FileListVersion)));
        var lobby = Entry(
            "s",
            ("id", Id),
            ("serverName", "local"),
            ("serverUrl", $"{site}/api?type=login"),
            ("requestClientVersion", ""),
            ("noticeUrl", $"{site}/notice/notice_{{0}}.json"),
            ("walletUrl", $"{site}/wallet"),
            ("isAudit", "false"));
        var content = Entry("a", ("id", Id), ("serverName", "local"), ("url", $"{site}/cdn/"), ("requestClientVersion", ""));
        return new XElement("setting", new XElement("appMap", app), new XElement("servers", lobby), new XElement("assets", content))
            .ToString();
    }

    private static XElement Entry(string name, params (string Name, object Value)[] attributes) =>
        new(name, attributes.Select(attribute => new XAttribute(attribute.Name, attribute.Value)));
}
