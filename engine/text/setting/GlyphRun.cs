using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>Glyphs of one font and lettering, measured from the left end of their line's baseline.</summary>
/// <param name="Characters">For each glyph, the shown character that it stands for.</param>
internal sealed record GlyphRun(
    int Line, Font Font, Lettering Lettering, ushort[] Glyphs, SKPoint[] Places, int[] Characters, float Left, float Right);
