using System.Text;
using System.Xml.Linq;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Collects the texts that the licences of packages ask to be handed on with their files.</summary>
public static class Licences
{
    private static readonly string[] Names = ["LICENSE", "LICENCE", "COPYING"], MoreNames = ["NOTICE"];

    /// <summary>Texts that packages only name or leave out: by the licence's short name, and by the package's name.</summary>
    private static string Texts => Path.Combine(ContentFolders.Repository!, "tools", "publishing", "licences");

    /// <summary>One document in which each text stands once, under the names of all packages that it is for.</summary>
    public static string Write(IEnumerable<ShippedPackage> packages)
    {
        var document = new StringBuilder("Tessaroon is made with the works that are named here. Each text is the licence of those above it.\n");
        var line = new string('=', 100);
        foreach (var text in packages.SelectMany(package => Of(package).Select(text => (package.Title, text))).GroupBy(each => each.text))
            document.Append($"\n\n{line}\n{string.Join("\n", text.Select(each => each.Title))}\n{line}\n\n{text.Key}\n");
        return document.ToString();
    }

    /// <exception cref="InvalidDataException">The package has no licence that we could hand on.</exception>
    public static List<string> Of(ShippedPackage package)
    {
        var facts = XDocument.Load(Directory.GetFiles(package.Folder, "*.nuspec").Single()).Root!.Elements().First().Elements();
        string? Fact(string name) => facts.FirstOrDefault(fact => fact.Name.LocalName == name)?.Value;

        var licence = Files(package, Names);
        if (licence.Count == 0 && Text(Fact("license")) is { } standard)
            licence.Add($"{Fact("copyright") ?? $"Copyright (c) {Fact("authors")}"}\n\n{standard}");
        if (licence.Count == 0) throw new InvalidDataException($"{package.Title} has no licence: add its text to {Texts}.");

        var addition = Text(package.Title.Split(' ')[0]);
        return [.. licence, .. Files(package, MoreNames), .. addition is null ? [] : new[] { addition }];
    }

    private static List<string> Files(ShippedPackage package, string[] names) =>
    [
        .. Directory.GetFiles(package.Folder)
            .Where(file => names.Any(name => Path.GetFileName(file).Contains(name, StringComparison.OrdinalIgnoreCase)))
            .Select(Read),
    ];

    private static string? Text(string? name) => Path.Combine(Texts, $"{name}.txt") is var file && File.Exists(file) ? Read(file) : null;

    private static string Read(string file) => File.ReadAllText(file).ReplaceLineEndings("\n").Trim('\n');
}
