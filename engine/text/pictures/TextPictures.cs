using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>The pictures of all texts. Unused ones stay a while, for a window that opens again, and then free their place.</summary>
internal sealed class TextPictures
{
    public const int MostIdle = 1024, MostIdlePixels = 2_000_000;

    private readonly Dictionary<(TextOrder, TextInk, SKRectI), TextPicture> all = [];
    private readonly LinkedList<TextPicture> idle = [];
    private readonly Lock gate = new();
    private int idlePixels;

    public int Count => all.Count;

    /// <summary>From any thread. Whoever asks first renders the picture; others may get it before it is ready.</summary>
    public TextPicture Take(TextLayout layout, TextInk ink, SKRectI window, out bool isNew)
    {
        lock (gate)
        {
            var key = (layout.Order, ink, window);
            isNew = !all.TryGetValue(key, out var picture);
            picture ??= all[key] = new(layout, ink, window);
            if (picture.Idle.List is not null) Wake(picture);
            picture.Users++;
            return picture;
        }
    }

    /// <summary>On the main thread, for a picture that is ready.</summary>
    public void Release(TextPicture picture)
    {
        lock (gate)
        {
            if (--picture.Users > 0) return;
            idle.AddLast(picture.Idle);
            idlePixels += picture.PixelCount;
            while (idle.Count > MostIdle || idlePixels > MostIdlePixels) DropOldest();
        }
    }

    /// <summary>Frees the picture that nobody has shown for longest.</summary>
    public void DropOldest()
    {
        lock (gate) Drop(idle.First!.Value);
    }

    /// <summary>Frees the unused pictures on a page, and tells whether there were any.</summary>
    public bool DropIdle(TexturePage page)
    {
        lock (gate)
        {
            var found = idle.Where(picture => picture.Sprite?.LiesOn(page) == true).ToList();
            found.ForEach(Drop);
            return found.Count > 0;
        }
    }

    private void Drop(TextPicture picture)
    {
        Wake(picture);
        all.Remove((picture.Layout.Order, picture.Ink, picture.Window));
        picture.Sprite?.Dispose();
    }

    private void Wake(TextPicture picture)
    {
        idle.Remove(picture.Idle);
        idlePixels -= picture.PixelCount;
    }
}
