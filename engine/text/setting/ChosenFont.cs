using SkiaSharp;
using Topten.RichTextKit;

namespace Tessaroon.Engine;

/// <summary>A style for the text library that carries our font and lettering through its layout.</summary>
internal sealed class ChosenFont : Style
{
    public ChosenFont(Font font, Lettering lettering) => (Font, Lettering, FontSize, FontWeight) = (font, lettering, lettering.Size, lettering.Weight);

    public Font Font { get; }
    public Lettering Lettering { get; }

    /// <summary>Gives the library the font that was chosen already.</summary>
    public sealed class Mapper : FontMapper
    {
        static Mapper() => FontFallback.CharacterMatcher = new Matcher();

        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => ((ChosenFont)style).Font.Typeface;
    }

    /// <summary>What the chosen font still lacks are joiners and selectors, which must stay with their neighbours, or has no font at all.</summary>
    private sealed class Matcher : ICharacterMatcher
    {
        public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
            character == '\u2026' ? Fonts.Own(weight).Typeface : null;
    }
}
