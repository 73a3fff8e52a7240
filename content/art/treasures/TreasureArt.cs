using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A drawing of a fixed size, named after the field that holds it.</summary>
public sealed class TreasureArt(int width, int height, Action<UiPen> draw, [CallerMemberName] string name = "")
{
    public string Name => name;
    public SKSizeI Size => new(width, height);

    public void Draw(SKCanvas canvas, float x = 0, float y = 0, float scale = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        draw(new UiPen(canvas));
        canvas.Restore();
    }
}
