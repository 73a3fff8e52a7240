namespace Tessaroon.Engine;

public sealed partial class Text
{
    private const float LeastDensity = 0.1f, MostDensity = 4, SameScale = 0.002f;

    private (Sprite? Sprite, Rect Area, int Character)[] inlinePictures = [];
    private TextJob? job;
    private bool isOutdated;
    private int scaleFrame;

    /// <summary>The scale in the last frame, and the last one that held for two frames: the picture is made for that.</summary>
    private float lastScale, restingScale;

    /// <summary>What is drawn; after a change, the old one until the new one is there.</summary>
    internal TextPicture? Picture { get; private set; }

    /// <summary>For a field: draws its caret and selection below the letters, and keeps all of them inside the rectangle.</summary>
    internal Action<Text, Brush>? Underlay { get; set; }

    /// <summary>For a field: how far the letters are scrolled.</summary>
    internal Vector2 Shift { get; set; }

    private Rect ShiftedRect => Moved(Transform.Rect, Shift);

    private float Density => Math.Clamp(Display.PixelsPerUnit * restingScale, LeastDensity, MostDensity);

    private TextWindow Window => new(ShiftedRect, Alignment, Transform.CanvasToLocal(default), Display.Size * Display.PixelsPerUnit);

    public override void Draw(Brush brush)
    {
        brush.Tint = Colour.White.WithAlpha(brush.Tint.A);
        Underlay?.Invoke(this, brush);
        if (Picture is not { } picture)
        {
            if (job is not null) Atlas.NoteBlank();
            return;
        }

        var density = picture.Ink.Density;
        var corner = TextWindow.CornerOf(picture.Layout, ShiftedRect, Alignment);
        if (density != Density || (!TextWindow.IsWhole(picture.Layout, density) && picture.Window != Window.Over(picture.Layout, density)))
            RedrawSoon();

        // Pixel on pixel the letters are sharpest, but while they grow or shrink that would make them tremble.
        if (FollowScale()) corner = brush.Snap(corner);
        if (picture.Sprite is { } sprite) Put(brush, sprite, Moved(picture.Area, corner), Colour.White);
        foreach (var (inline, area, character) in inlinePictures)
            if (inline is not null && character < picture.Ink.Visible) Put(brush, inline, Moved(area, corner), Colour.White);
    }

    /// <summary>For a text that is about to be hidden: has its picture made on another thread, to be found when it shows again.</summary>
    public void Prepare()
    {
        if (!IsRunning || Picture is not null) return;
        SettleScale();
        TextWork.AddAhead(NewJob());
    }

    internal void Put(Brush brush, Sprite? sprite, Rect area, Colour colour)
    {
        if (Underlay is null)
        {
            brush.Quad(sprite, area, colour);
            return;
        }

        var inside = area.Intersect(Transform.Rect.Inset(Lines == 1 ? new(0, -FontSize, 0, -FontSize) : default));
        if (inside.IsEmpty) return;
        brush.Quad(sprite, inside, new((inside.Min - area.Min) / area.Size, (inside.Max - area.Min) / area.Size), colour);
    }

    /// <summary>One job at a time, so that a text which changes in every frame still gets to show some of its values.</summary>
    internal TextJob? StartJob()
    {
        if (!IsRunning || !isOutdated || job is not null) return null;
        isOutdated = false;
        SettleScale();
        return job = NewJob();
    }

    /// <returns>Whether the picture was taken.</returns>
    internal bool Finish(TextJob done)
    {
        if (done != job) return false;
        job = null;
        if (isOutdated) TextWork.Add(this);
        Show(done.Picture);
        return true;
    }

    protected override void OnEnable()
    {
        isOutdated = false;
        restingScale = 0;
        lastScale = 0;
        Remeasure();
    }

    protected override void OnDisable()
    {
        job = null;
        Show(null);
        Layout.MarkDirty(Transform);
    }

    private static Rect Moved(Rect area, Vector2 by) => new(area.Min + by, area.Max + by);

    private static (Sprite?, Rect, int)[] InlinePicturesOf(TextLayout layout)
    {
        List<(Sprite?, Rect, int)>? found = null;
        foreach (var run in layout.Runs)
        {
            if (run.Lettering.Picture is not { } name || Markup.Find(name) is not { } sprite) continue;
            var line = layout.Lines[run.Line];
            var side = run.Lettering.Size * TextLayout.PictureShare;
            var middle = run.Lettering.Size * Fonts.CapitalHeight / 2 - line.Baseline;
            var half = sprite.Size * (side / 2 / Math.Max(sprite.Size.X, sprite.Size.Y));
            for (var i = 0; i < run.Places.Length; i++)
            {
                var centre = new Vector2(line.Left + run.Places[i].X + side / 2, middle);
                (found ??= []).Add((sprite, new(centre - half, centre + half), run.Characters[i]));
            }
        }
        return found?.ToArray() ?? [];
    }

    /// <summary>A scale below 1 that has not rested yet is most likely the start of a window's opening.</summary>
    private void SettleScale()
    {
        if (restingScale == 0) restingScale = Math.Max(CurrentScale(), 1);
    }

    private TextJob NewJob()
    {
        var ink = new TextInk(Colour.WithAlpha(1), OutlineColour, Gradient, Density, VisibleCharacters);
        return TextWork.SpareJob().For(this, Wanted, Room, ink, Window);
    }

    private void Show(TextPicture? picture)
    {
        if (picture?.Layout != Picture?.Layout) inlinePictures = picture is null ? [] : InlinePicturesOf(picture.Layout);
        if (Picture is not null) TextWork.Pictures.Release(Picture);
        Picture = picture;
    }

    private float CurrentScale()
    {
        ref readonly var matrix = ref Transform.Matrix;
        return MathF.Sqrt(Math.Max(matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12, matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22));
    }

    /// <returns>Whether the text is at the scale that it rests at.</returns>
    private bool FollowScale()
    {
        var scale = CurrentScale();
        var before = lastScale;
        var wasLastFrame = scaleFrame == Time.FrameCount - 1;
        lastScale = scale;
        scaleFrame = Time.FrameCount;
        if (Math.Abs(scale - restingScale) <= restingScale * SameScale) return true;
        if (before == 0) TextWork.StayBusy();
        if (scale != before || !wasLastFrame || !(scale > 0)) return false;
        restingScale = scale;
        RedrawSoon();
        return false;
    }

    private void RedrawSoon()
    {
        if (isOutdated || job is not null) return;
        Redraw();
        TextWork.StayBusy();
    }

    private void Redraw()
    {
        if (!IsRunning || isOutdated) return;
        isOutdated = true;
        if (job is null) TextWork.Add(this);
    }
}
