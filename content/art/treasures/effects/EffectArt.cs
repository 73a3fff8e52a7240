using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// A particle or a short effect on transparent ground. It is drawn around its middle, for a time from 0 to 1 that is cut into frames.
/// </summary>
public sealed class EffectArt(int size, int frames, Action<UiPen, float> draw, [CallerMemberName] string name = "")
{
    public string Name => name;

    /// <summary>Width and height of one frame.</summary>
    public int Size => size;
    public int Frames => frames;

    public void Draw(SKCanvas canvas, float x, float y, int frame, float scale = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.ClipRect(SKRect.Create(size, size));
        canvas.Translate(size / 2f, size / 2f);
        draw(new UiPen(canvas), frames == 1 ? 0 : frame / (float)frames);
        canvas.Restore();
    }

    /// <summary>All frames side by side.</summary>
    public void DrawStrip(SKCanvas canvas)
    {
        for (var i = 0; i < frames; i++) Draw(canvas, i * size, 0, i);
    }
}
