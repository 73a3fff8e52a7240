/*
 * Turns the text of the settings file into records for apps, lobby servers and asset servers.
 * Parse checks the root, then sends the children of each section through App, Lobby or Asset, and
 * App reads its own children as versions. One bad number fails the whole parse, so a caller never
 * gets half a result.
 */
using System.Globalization;
using System.Xml.Linq;
using static Tessaroon.Client.GameUpdateManager;

namespace Tessaroon.Client;

/// <summary>The entries of the settings file, in its order.</summary>
internal sealed record ClientSettings(AppVo[] Apps, LobbyServer[] Lobbies, AssetServer[] Assets)
{
    public static readonly ClientSettings None = new([], [], []);

    /// <exception cref="InvalidDataException">The text is no settings file.</exception>
    public static ClientSettings Parse(string text)
    {
        var root = UpdateFiles.ParseXml(text);
        if (root.Name != "setting") throw new InvalidDataException($"The root is <{root.Name}> and not <setting>");
        // A missing section yields an empty array, and repeated ones are joined. The tag names of
        // the entries are not checked, only their attributes.
        return new(
            [.. root.Elements("appMap").Elements().Select(App)],
            [.. root.Elements("servers").Elements().Select(Lobby)],
            [.. root.Elements("assets").Elements().Select(Asset)]);
    }

    private static AppVo App(XElement entry) =>
        new(entry.Required("id"), entry.Required("packageName"), [.. entry.Elements().Select(Version)]);

    /// <summary>
    /// The strings must match the attribute names in the file, "vesionId" included, so a change
    /// here needs the same change there.
    /// </summary>
    private static VersionVo Version(XElement entry) => new(
        entry.Required("vesionId"), entry.Required("forceUpdate"), entry.Required("updateUrl"), entry.Required("server"),
        entry.Required("assetServer"), Number(entry, "assetVersion"), Number(entry, "excelDataVersion"), entry.Required("fileListVersion"));

    /// <summary>
    /// Only walletUrl may be absent, which leaves it null.
    /// </summary>
    private static LobbyServer Lobby(XElement entry) => new(
        entry.Required("id"), entry.Required("serverName"), entry.Required("serverUrl"), entry.Required("requestClientVersion"),
        entry.Required("noticeUrl"), entry.Required("isAudit"), entry.Attribute("walletUrl")?.Value);

    private static AssetServer Asset(XElement entry) =>
        new(entry.Required("id"), entry.Required("serverName"), entry.Required("url"), entry.Required("requestClientVersion"));

    /// <summary>
    /// The invariant culture keeps the device's language out of the result. "7" and "-7" pass,
    /// while "1.5" and "3000000000", which is beyond an int, throw.
    /// </summary>
    private static int Number(XElement entry, string name) =>
        int.TryParse(entry.Required(name), CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new InvalidDataException($"\"{name}\" of <{entry.Name}> is no number");
}
