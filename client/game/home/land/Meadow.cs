namespace Tessaroon.Client;

/// <summary>The tiled grass. Until its picture is decoded it is a plain colour, so that the city never opens on a black hole.</summary>
public sealed class Meadow : Image
{
    public Colour Plain { get; set; }

    public override void Draw(Brush brush)
    {
        if (Sprite is { IsReady: true }) base.Draw(brush);
        else brush.Quad(null, Transform.Rect, Plain);
    }
}
