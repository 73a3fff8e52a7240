using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>The pixels of a text, shared by all texts that look the same. Any thread may render it.</summary>
internal sealed class TextPicture
{
    private volatile bool isReady;

    public TextPicture(TextLayout layout, TextInk ink, SKRectI window) => (Layout, Ink, Window, Idle) = (layout, ink, window, new(this));

    public TextLayout Layout { get; }
    public TextInk Ink { get; }
    public SKRectI Window { get; }
    public bool IsReady => isReady;

    /// <summary>Null when nothing shows.</summary>
    public Sprite? Sprite { get; private set; }

    /// <summary>Where the sprite lies, from the upper left corner of the layout with y up.</summary>
    public Rect Area { get; private set; }

    public int PixelCount { get; private set; }

    public int Users { get; set; }

    /// <summary>Its place in the list of pictures that nobody shows.</summary>
    public LinkedListNode<TextPicture> Idle { get; }

    public void Render()
    {
        try
        {
            (Sprite, var place) = TextRenderer.Render(Layout, Ink, Window);
            PixelCount = Sprite is null ? 0 : place.Width * place.Height;
            Area = new(new Vector2(place.Left, -place.Bottom) / Ink.Density, new Vector2(place.Right, -place.Top) / Ink.Density);
        }
        finally
        {
            isReady = true;
        }
    }
}
