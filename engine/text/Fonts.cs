using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Runtime.Loader;
using System.Text;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>The game's own font, and the system's fonts for the characters that it lacks. Any thread may ask.</summary>
public static class Fonts
{
    private static readonly Assembly InterLibrary =
        AssemblyLoadContext.Default.LoadFromStream(typeof(Fonts).Assembly.GetManifestResourceStream("Inter")!);

    /// <summary>As shares of the size. Other fonts are set on the same lines, so that no language moves a layout.</summary>
    internal const float CapitalHeight = 0.727f, LineHeight = 1.21f, Ascent = (LineHeight + CapitalHeight) / 2;

    private const int Smiley = 0x1F600;

    /// <summary>The fonts that have this letter of Urdu have those of Arabic and Persian too, so no word is put together from two.</summary>
    private const int RarestArabic = 0x6C1;

    /// <summary>They follow a sign that can be a plain letter or a coloured picture, and ask for the one or the other.</summary>
    private const char AsLetter = '\uFE0E', AsPicture = '\uFE0F';

    /// <summary>The first halves of the characters from U+1F000 on, which are pictures without being asked.</summary>
    private const char FirstOfPictures = '\uD83C', LastOfPictures = '\uD83E';

    /// <summary>The signs before U+1F000 that are pictures without being asked.</summary>
    private const string UsualPictures =
        "⌚⌛⏩⏪⏫⏬⏰⏳◽◾☔☕♈♉♊♋♌♍♎♏♐♑♒♓♿⚓⚡⚪⚫⚽⚾⛄⛅⛎⛔⛪⛲⛳⛵⛺⛽✅✊✋✨❌❎❓❔❕❗➕➖➗➰➿⬛⬜⭐⭕";

    /// <summary>The language under which the system lists its emoji fonts.</summary>
    private const string Emoji = "und-zsye";

    /// <summary>What macOS answers for a character that no font has.</summary>
    private const string NoFont = ".LastResort";

    /// <summary>
    /// So many characters in a row are mostly of one script. Where some of them have been looked for in vain, the others are only looked for in
    /// the fonts that are open: a chat line in a script that no font has must not cost a search for each letter.
    /// </summary>
    private const int Neighbours = 128, MostInVain = 8;

    private static readonly string[] WeightNames = ["Light", "Regular", "Medium", "SemiBold", "Bold"];
    private static readonly Lazy<Font>[] OwnFonts = Array.ConvertAll(WeightNames, name => new Lazy<Font>(() => Unpack($"Inter-{name}")));
    private static readonly ConcurrentDictionary<(SKTypeface Typeface, string Language), Font> Known = [];
    private static readonly ConcurrentDictionary<(int Block, bool Bold, string Language), Font> OfBlocks = [];
    private static readonly ConcurrentDictionary<(int Character, bool Bold, string Language), Font?> OfCharacters = [];
    private static readonly ConcurrentDictionary<int, int> InVain = [];

    /// <summary>
    /// A language tag. "ja", "ko", "zh" and "zh-TW" share characters that each of them draws in its own way; with any other language they
    /// come as in "zh". It holds for every text that is set from now on.
    /// </summary>
    public static string Language { get; set; } = "";

    internal static Font Own(int weight) => OwnFonts[Math.Clamp((weight + 50) / 100 - 3, 0, OwnFonts.Length - 1)].Value;

    /// <summary>The font for one character as a reader sees it: a letter with its accents, or an emoji of several parts.</summary>
    internal static Font For(ReadOnlySpan<char> cluster, int weight, string language)
    {
        Rune.DecodeFromUtf16(cluster, out var first, out _);
        var own = Own(weight);
        if (IsPicture(cluster) && OfSystem(Smiley, bold: false, Emoji) is { } emoji && emoji.Has(first.Value)) return emoji;

        // A chat line full of characters that no font has must not cost a search for each.
        if (own.Has(first.Value) || Rune.GetUnicodeCategory(first) is UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned)
            return own;
        var isBold = weight >= TextStyle.SemiBold;
        if (first.Value is >= 0x600 and < 0x700 && OfSystem(RarestArabic, isBold, "en") is { } arabic && arabic.Has(first.Value)) return arabic;
        return OfSystem(first.Value, isBold, LineBreaks.IsWide(first.Value) ? EastAsian(language) : "en") ?? own;
    }

    /// <summary>A file that is no font is logged by name, and the system's usual font stands in.</summary>
    internal static Font Open(string name, byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        if (SKTypeface.FromData(data) is { GlyphCount: > 0 } typeface) return new(typeface);
        EngineLog.Error($"The font {name} cannot be read; the system's font stands in");
        return new(SKTypeface.Default);
    }

    /// <summary>A colour of skin makes a picture of the sign before it, so any part may decide.</summary>
    private static bool IsPicture(ReadOnlySpan<char> cluster) =>
        !cluster.Contains(AsLetter)
        && (cluster.ContainsAnyInRange(FirstOfPictures, LastOfPictures) || cluster.Contains(AsPicture) || UsualPictures.Contains(cluster[0]));

    private static string EastAsian(string language) => language is "ja" or "ko" or "zh-TW" ? language : "zh-CN";

    /// <summary>Asking the system takes milliseconds, so a font that served a character is tried first for its neighbours.</summary>
    private static Font? OfSystem(int character, bool bold, string language)
    {
        var block = (BlockOf(character), bold, language);
        if (OfBlocks.TryGetValue(block, out var neighbour) && neighbour.Has(character)) return neighbour;
        var found = OfCharacters.GetOrAdd((character, bold, language), static wanted => Search(wanted.Character, wanted.Bold, wanted.Language));

        // One picture must not turn the plain signs beside it into pictures.
        if (found is { IsColoured: false }) OfBlocks.TryAdd(block, found);
        return found;
    }

    private static Font? Search(int character, bool bold, string language)
    {
        var neighbours = character / Neighbours;
        if (InVain.GetValueOrDefault(neighbours) == MostInVain)
            return Known.FirstOrDefault(known => known.Key.Language == language && known.Value.Has(character)).Value;

        var typeface = SKFontManager.Default.MatchCharacter("Noto Sans", bold ? SKFontStyle.Bold : SKFontStyle.Normal, [language], character);
        if (typeface is { FamilyName: not NoFont })
            return Known.GetOrAdd((typeface, language), static key => new(key.Typeface, key.Language));
        InVain.AddOrUpdate(neighbours, 1, static (_, count) => Math.Min(count + 1, MostInVain));
        return null;
    }

    /// <summary>The first of the characters that fonts have together: all Chinese ones, all Korean syllables, or those of one script.</summary>
    private static int BlockOf(int character) => character switch
    {
        >= 0x3400 and < 0xA000 => 0x3400,
        >= 0xAC00 and < 0xD7B0 => 0xAC00,
        _ => character / Neighbours * Neighbours,
    };

    /// <summary>The package is one resource: the length of an index, a version, then path, offset and size of each file.</summary>
    private static Font Unpack(string name)
    {
        using var reader = new BinaryReader(InterLibrary.GetManifestResourceStream("!AvaloniaResources")!);
        var filesStart = reader.ReadInt32() + sizeof(int);
        _ = reader.ReadInt32();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var path = reader.ReadString();
            var offset = reader.ReadInt32();
            var size = reader.ReadInt32();
            if (Path.GetFileName(path) != $"{name}.ttf") continue;
            reader.BaseStream.Position = filesStart + offset;
            return Open(name, reader.ReadBytes(size));
        }
        return Open(name, []);
    }
}
