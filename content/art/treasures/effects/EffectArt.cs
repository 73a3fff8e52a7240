using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// A particle or a short effect on transparent ground. It is drawn around its middle, for a time from 0 to 1 that is cut into frames.
/// </summary>
public sealed class EffectArt(int size, int frames, Action<Pen, float> draw, [CallerMemberName] string name = "")
{
    /// <summary>A particle bears the effect's name; the frames of a film are numbered from 0: Flame0 to Flame7.</summary>
    public IEnumerable<Drawing> Drawings => Enumerable.Range(0, frames).Select(frame =>
        Drawing.Around(new(-size / 2, -size / 2, size / 2, size / 2), pen => draw(pen, frame / (float)frames), NameOf(frame)));

    private string NameOf(int frame) => frames == 1 ? name : name + frame;
}
