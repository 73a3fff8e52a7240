using SkiaSharp;
using Topten.RichTextKit;

namespace Tessaroon.Engine;

/// <summary>A style for the text library that carries our font and lettering through its layout.</summary>
internal sealed class ChosenFont : Style
{
    public ChosenFont(Font font, Lettering lettering) =>
        (Font, Lettering, FontSize, FontWeight) = (font, lettering, lettering.Size, lettering.Weight);

    public Font Font { get; }
    public Lettering Lettering { get; }

    /// <summary>Gives the library the font that was chosen already.</summary>
    public sealed class Mapper : FontMapper
    {
        static Mapper() => FontFallback.CharacterMatcher = new Matcher();

        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => ((ChosenFont)style).Font.Typeface;
    }

    /// <summary>What the chosen font still lacks has no font at all, or is a joiner that must stay with its neighbours.</summary>
    private sealed class Matcher : ICharacterMatcher
    {
        public SKTypeface? MatchCharacter(string family, int weight, int width, SKFontStyleSlant slant, string[] tags, int character) =>
            character == '\u2026' ? Fonts.Own(weight).Typeface : null;
    }
}
