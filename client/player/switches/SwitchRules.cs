using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tessaroon.Client;

/// <summary>
/// Reads a switch's rule list, such as <c>[{"p":1,"v":"1.0.3;1.0.4"}]</c>: a platform and versions, each left out for all.
/// </summary>
internal static partial class SwitchRules
{
    private const string ThisPlatform = "1";

    [GeneratedRegex(@"\d+(\.\d+)*")]
    private static partial Regex Versions { get; }

    /// <returns>Whether any rule names this client; null if the text is no list of rules.</returns>
    public static bool? Apply(string rules, string clientVersion)
    {
        try
        {
            using var document = JsonDocument.Parse(rules);
            return document.RootElement.EnumerateArray().Any(rule =>
                TextOf(rule, "p") is "" or ThisPlatform && Names(TextOf(rule, "v"), clientVersion));
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    // Any separator serves, and only whole versions count: 1.0.10 is not 1.0.1.
    private static bool Names(string versions, string clientVersion)
    {
        var own = Versions.Match(clientVersion).Value;
        return versions.Length == 0 || Versions.Matches(versions).Any(version => version.Value == own);
    }

    private static string TextOf(JsonElement rule, string member) => rule.TryGetProperty(member, out var value) ? value.ToString() : "";
}
