using System.Xml;
using System.Xml.Linq;

namespace Tessaroon.Engine;

/// <summary>An element of a content file that knows where it and each of its attributes were written.</summary>
internal sealed class Element(string tag, Place place)
{
    private const int Deepest = 100;

    public string Tag => tag;
    public Place Place => place;
    public List<Setting> Settings { get; } = [];
    public List<Element> Children { get; } = [];

    /// <summary>What stands between the tags, with the indentation of its lines taken out.</summary>
    public string Text { get; set; } = "";

    /// <summary>For an object whose pieces have been resolved.</summary>
    public Placement Placement => field ??= new();

    /// <summary>Of the pieces that the object came from, so that a misspelt one can be guessed.</summary>
    public List<string> Parameters => field ??= [];

    public string Name => this["name"] ?? Tag;

    /// <summary>The last setting of that name holds.</summary>
    public string? this[string name] => Settings.FindLast(setting => setting.Name == name)?.Value;

    /// <exception cref="XmlException">It is not well formed.</exception>
    public static Element Parse(byte[] xml, string file)
    {
        using var reader =
            XmlReader.Create(new MemoryStream(xml), new() { DtdProcessing = DtdProcessing.Prohibit, IgnoreWhitespace = true });
        return Read(XDocument.Load(reader, LoadOptions.SetLineInfo).Root!, file, 0);
    }

    public string Need(string name) => this[name] ?? throw new ContentError($"<{Tag}> needs '{name}'");

    private static Element Read(XElement xml, string file, int depth)
    {
        if (depth > Deepest) throw new ContentError($"Elements are nested more than {Deepest} deep");
        var lines = string.Concat(xml.Nodes().OfType<XText>().Select(text => text.Value))
            .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        var element = new Element(xml.Name.LocalName, At(xml)) { Text = string.Join(' ', lines) };
        element.Settings.AddRange(xml.Attributes().Select(each => new Setting(each.Name.LocalName, each.Value, At(each))));
        element.Children.AddRange(xml.Elements().Select(child => Read(child, file, depth + 1)));
        return element;

        Place At(IXmlLineInfo node) => new(file, node.LineNumber);
    }
}
