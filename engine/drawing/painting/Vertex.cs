using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>A corner as the screen gets it. What is seen is <c>picture × colour × gain + fill × picture's alpha</c>.</summary>
/// <param name="Position">In canvas space.</param>
/// <param name="Uv">Shares of the texture page, from its upper left corner.</param>
/// <param name="Colour">Premultiplied bytes, red lowest. Alpha 0 under a colour adds light.</param>
/// <param name="Look">Three bytes of fill colour; then 128 for grey plus the gain above 1 in 64ths. 0 for the normal look.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector2 Position, Vector2 Uv, uint Colour, uint Look)
{
    internal static Vertex Lerp(in Vertex from, in Vertex to, float share) => new(
        Vector2.Lerp(from.Position, to.Position, share),
        Vector2.Lerp(from.Uv, to.Uv, share),
        Ink.Lerp(from.Colour, to.Colour, share),
        Ink.Lerp(from.Look, to.Look, share));
}
