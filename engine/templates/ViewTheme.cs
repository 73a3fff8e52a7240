/*
 * Holds the named values of a theme and turns text into colours and styles with them. Read fills
 * it from the theme's XML, entry by entry through Add, and then takes the pieces from their own
 * files through AddPiece. Order counts in both: an entry can use only the names above it, and of
 * two pieces with one name the first stays.
 */
namespace Tessaroon.Engine;

/// <summary>What all templates share: named colours, text styles and measures, and the pieces. Code may ask it too.</summary>
public sealed class ViewTheme
{
    private readonly Dictionary<string, Colour> colours =
        new() { ["White"] = Colour.White, ["Black"] = Colour.Black, ["Clear"] = Colour.Clear };
    private readonly Dictionary<string, TextStyle> styles = [];
    private readonly Dictionary<string, string> measures = [];

    public IReadOnlyDictionary<string, Colour> Colours => colours;
    public IReadOnlyDictionary<string, TextStyle> Styles => styles;

    internal Dictionary<string, Element> Pieces { get; } = [];
    internal IEnumerable<string> ValueNames => measures.Keys.Concat(colours.Keys);

    /// <summary>A source without a theme has an empty one.</summary>
    public static ViewTheme Of(IAssetSource source) => source.Load<ViewTheme>(AssetNames.Theme) ?? new();

    /// <summary>
    /// The theme's own XML is parsed outside any guard here, so its failure reaches the caller,
    /// while a piece file that yields null is passed over.
    /// </summary>
    internal static ViewTheme Read(AssetShelf files, string name, byte[] xml)
    {
        var theme = new ViewTheme();
        foreach (var entry in Element.Parse(xml, files.Describe(name)).Children) entry.Place.Guard(() => theme.Add(entry));
        // Sorted, so that which of two equally named pieces wins does not hang on how the files
        // are listed.
        foreach (var file in files.Names.Where(AssetNames.IsPiece).Order(StringComparer.Ordinal))
        {
            var pieces = ContentError.Guard(files.Describe(file), () => Element.Parse(files.Read(file)!, files.Describe(file)));
            foreach (var piece in pieces?.Children ?? []) AddPiece(theme.Pieces, piece);
        }
        return theme;
    }

    internal static void AddPiece(Dictionary<string, Element> pieces, Element piece) => piece.Place.Guard(() =>
    {
        if (piece.Tag != "Piece") throw new ContentError($"<{piece.Tag}> stands where a <Piece> is expected");
        var name = piece.Need("name");
        if (piece.Children.Count != 1) throw new ContentError($"The piece '{name}' must hold exactly one object");
        if (!pieces.TryAdd(name, piece)) throw new ContentError($"The piece '{name}' already stands at {pieces[name].Place}");
    });

    /// <summary>
    /// A measure hides a colour of the same name. Null means that neither has it.
    /// </summary>
    internal string? ValueOf(string name) =>
        measures.GetValueOrDefault(name) ?? (colours.TryGetValue(name, out var colour) ? colour.ToString() : null);

    /// <summary>A name or "#RRGGBB", and after it perhaps how opaque it is: "Night 80%".</summary>
    internal Colour ReadColour(string text) => Numbers.Words(text) switch
    {
        [var colour, [.. var percent, '%']] => ReadColour(colour).WithAlpha(Numbers.One(percent) / 100),
        [['#', ..] digits] => Colour.Parse(digits),
        _ => colours.TryGetValue(text, out var named) ? named : throw ContentError.Unknown("colour", text, colours.Keys),
    };

    /// <summary>A name, and after it perhaps another size and another colour: "Heading 50 Better".</summary>
    internal TextStyle ReadStyle(string text)
    {
        var words = Numbers.Words(text);
        var name = words.FirstOrDefault("");
        var style = styles.GetValueOrDefault(name) ?? throw ContentError.Unknown("text style", name, styles.Keys);
        // Each further word is a size if it reads as a number, and otherwise a colour. The outline
        // grows in proportion: a style of size 40 with outline 2 becomes 2.5 at size 50.
        return words.Skip(1).Aggregate(style, (so, word) => Numbers.TryRead(word, out var size)
            ? so with { Size = size, Outline = so.Outline * size / so.Size }
            : so with { Colour = ReadColour(word) });
    }

    private void Add(Element entry)
    {
        switch (entry.Tag)
        {
            case "Colours":
                // Each colour is stored before the next is read, so "Night 80%" works only below
                // Night. A repeated name replaces the earlier colour, even a built-in one such as
                // White.
                foreach (var colour in entry.Settings) colour.Place.Guard(() => colours[colour.Name] = ReadColour(colour.Value));
                break;
            case "Measures":
                // Kept as written and not checked here.
                foreach (var measure in entry.Settings) measures[measure.Name] = measure.Value;
                break;
            case "Style":
                var name = entry.Need("name");
                // The name is the key in styles, not a part of the style, so it leaves the entry
                // before the rest is read as a TextStyle.
                entry.Settings.RemoveAll(setting => setting.Name == "name");
                styles[name] = (TextStyle)new Records(new Values(this)).Read(typeof(TextStyle), entry);
                break;
            default:
                throw ContentError.Unknown("kind of entry", entry.Tag, ["Colours", "Measures", "Style"]);
        }
    }
}
