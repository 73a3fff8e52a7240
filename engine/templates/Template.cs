using System.Text;
using System.Text.RegularExpressions;

namespace Tessaroon.Engine;

/// <summary>Reads the XML of a template. A mistake is logged once, with its file and line, and spoils only itself.</summary>
public static partial class Template
{
    /// <summary>A tree off the stage, to be copied. Null when the XML is not well formed.</summary>
    public static SceneObject? Parse(string xml, string file, IAssetSource source) =>
        ContentError.Guard(file, () => Build(Element.Parse(Encoding.UTF8.GetBytes(xml), file), source));

    /// <summary>
    /// The asset paths that a template may need directly: all that any of its values could name. On the way it logs
    /// the mistakes that can be told without the classes of the components: of the XML, pieces, formulas and rectangles.
    /// </summary>
    public static string[] Mentions(byte[] xml, string file, ViewTheme theme) => ContentError.Guard(file, () =>
    {
        var root = Place.TellingEachOnce(() => Unfolding.Of(Element.Parse(xml, file), theme));
        return Texts(root)
            .SelectMany(text => Paths().Matches(text))
            .SelectMany(path => new[] { AssetNames.Root + path.Value, AssetNames.PictureSets + path.Groups[1].Value })
            .Distinct()
            .ToArray();
    }) ?? [];

    internal static SceneObject Build(Element root, IAssetSource source)
    {
        var theme = ViewTheme.Of(source);
        return Place.TellingEachOnce(() => new TreeBuilding(theme, source).Build(Unfolding.Of(root, theme)));
    }

    private static IEnumerable<string> Texts(Element? element) => element is null ? [] :
        [element.Text, .. element.Settings.SelectMany(setting => Texts(setting.Body).Prepend(setting.Value)),
            .. element.Children.SelectMany(Texts)];

    [GeneratedRegex(@"([\w-]+)(?:/[\w-]+)+")]
    private static partial Regex Paths();
}
