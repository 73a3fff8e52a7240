using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>One glyph, placed from where the one before it ends.</summary>
/// <param name="Character">The first of the characters that it stands for.</param>
internal readonly record struct Glyph(ushort Id, int Character, float Advance, SKPoint Offset);
