/*
 * Turns marked-up source into the characters that show, the lettering of each stretch of them and
 * the place of each in the source. The static Read answers plain text directly and otherwise makes
 * a new reader, whose buffers serve a single pass. That pass hands each bracketed tag to Obey,
 * which adds a character or changes the current lettering; a tag that it refuses is added as
 * ordinary text.
 */
using System.Globalization;
using System.Text;

namespace Tessaroon.Engine;

/// <summary>Reads mark-up in one pass. Each kind of tag nests by itself, an open one lasts to the end, an unknown is text.</summary>
internal sealed class MarkupReader
{
    private static readonly Dictionary<string, Colour> NamedColours = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Colour.White,
        ["black"] = Colour.Black,
        ["red"] = new(1, 0, 0),
        ["green"] = new(0, 1, 0),
        ["blue"] = new(0, 0, 1),
        ["yellow"] = new(1, 1, 0),
        ["orange"] = new(1, 0.5f, 0),
        ["purple"] = new(0.63f, 0.13f, 0.94f),
    };

    private readonly StringBuilder shown = new();
    private readonly List<int> sources = [];
    private readonly List<(int End, Lettering Lettering)> stretches = [];
    /// <summary>
    /// By tag name, the letterings to return to. Whole ones are stacked, but Closed mostly takes
    /// back just the part its tag governs, so ending bold leaves a colour opened inside it alone.
    /// </summary>
    private readonly Dictionary<string, Stack<Lettering>> outer = [];
    private readonly IReadOnlyDictionary<string, TextStyle> styles;
    private readonly float baseSize;
    private Lettering now;

    private MarkupReader(Lettering lettering, IReadOnlyDictionary<string, TextStyle> styles) =>
        (now, baseSize, this.styles) = (lettering, lettering.Size, styles);

    /// <summary>
    /// With nothing to rewrite, the source itself is shown as one stretch. A carriage return needs
    /// the full pass even with tags off, because line breaks are unified there.
    /// </summary>
    public static MarkedText Read(string source, bool readTags, Lettering lettering, IReadOnlyDictionary<string, TextStyle> styles) =>
        source.Contains('\r') || (readTags && source.Contains('<'))
            ? new MarkupReader(lettering, styles).Read(source, readTags)
            : new(source, [(source.Length, lettering)], null);

    private MarkedText Read(string source, bool readTags)
    {
        for (var at = 0; at < source.Length; at++)
        {
            if (readTags && source[at] == '<')
            {
                // The search ends at the next opening bracket, so no character is looked at more than twice.
                var rest = source.AsSpan(at + 1);
                var length = rest.IndexOfAny('<', '>');
                if (length > 0 && rest[length] == '>' && Obey(rest[..length], at))
                {
                    // With a bold tag at 0, length is 1, so this lands on the closing bracket at 2
                    // and the loop's own step passes it.
                    at += length + 1;
                    continue;
                }
            }

            Add(source[at] == '\r' ? '\n' : source[at], at, now);
            // The pair makes one line break, placed at the carriage return.
            if (source.AsSpan(at).StartsWith("\r\n")) at++;
        }

        // Source of nothing but tags still needs a stretch for StretchAt's result to point to.
        if (stretches.Count == 0) stretches.Add((0, now));
        // The extra entry maps the position after the last shown character to the end of the
        // source.
        return new(shown.ToString(), [.. stretches], [.. sources, source.Length]);
    }

    private void Add(char character, int source, Lettering lettering)
    {
        shown.Append(character);
        sources.Add(source);
        // Equal neighbours merge, so a tag that changes nothing starts no new stretch.
        if (stretches.Count > 0 && stretches[^1].Lettering == lettering) stretches[^1] = (shown.Length, lettering);
        else stretches.Add((shown.Length, lettering));
    }

    /// <summary>
    /// False leaves the tag to be shown as written. A character made by a tag takes the opening
    /// bracket as its source.
    /// </summary>
    private bool Obey(ReadOnlySpan<char> tag, int source)
    {
        var equals = tag.IndexOf('=');
        var name = (equals < 0 ? tag : tag[..equals]).ToString().ToLowerInvariant();
        var value = equals < 0 ? "" : tag[(equals + 1)..].Trim(" \"'").ToString();
        switch (name)
        {
            case "br" or "br/" or "br /" or "lt" when equals < 0:
                Add(name == "lt" ? '<' : '\n', source, now);
                return true;
            case "sprite" or "sprite name" when value != "":
                Add(MarkedText.Picture, source, now with { Picture = value });
                return true;
            case "/color" or "/size" or "/b" or "/u" or "/link" or "/style" when equals < 0:
                // A closing tag with nothing open is swallowed without effect.
                if (outer.TryGetValue(name[1..], out var stack) && stack.TryPop(out var before)) now = Closed(name, before);
                return true;
        }

        if (Opened(name, value) is not { } inner) return false;
        if (!outer.ContainsKey(name)) outer[name] = [];
        outer[name].Push(now);
        now = inner;
        return true;
    }

    private Lettering? Opened(string name, string value) => name switch
    {
        "color" when Colour.TryParse(value, out var colour) || NamedColours.TryGetValue(value, out colour) => now with { Colour = colour },
        "size" when SizeOf(value) is { } size => now with { Size = Lettering.Limit(size) },
        "b" when value == "" => now with { Weight = TextStyle.Bold },
        "u" when value == "" => now with { Underlined = true },
        "link" when value != "" => now with { Link = value },
        "style" when styles.TryGetValue(value, out var style) => Lettering.Of(style) with
        {
            Colour = style.Colour, OutlineColour = style.OutlineColour, Underlined = now.Underlined, Link = now.Link,
        },
        _ => null,
    };

    /// <summary>
    /// Ending a style restores size, weight, outline and colours together, even those changed
    /// within it; underline and link run on.
    /// </summary>
    private Lettering Closed(string name, Lettering before) => name switch
    {
        "/color" => now with { Colour = before.Colour },
        "/size" => now with { Size = before.Size },
        "/b" => now with { Weight = before.Weight },
        "/u" => now with { Underlined = before.Underlined },
        "/link" => now with { Link = before.Link },
        _ => before with { Underlined = now.Underlined, Link = now.Link },
    };

    /// <summary>
    /// From a base of 40, "50%" gives 20, "+8" gives 48 and "24" gives 24. Nested sizes still count
    /// from the base.
    /// </summary>
    private float? SizeOf(string value)
    {
        // An empty value fails here, so the indexing below has a character to find.
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return null;
        if (value[^1] == '%') return baseSize * number / 100;
        return value[0] is '+' or '-' ? baseSize + number : number;
    }
}
