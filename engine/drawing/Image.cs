namespace Tessaroon.Engine;

/// <summary>Shows a picture in its rectangle, or without one a plain colour. It catches the pointer unless told not to.</summary>
public class Image : Graphic, IPreferredSize
{
    public Image() => Touchable = true;

    /// <summary>Setting it starts the decoding. For a picture that was not found, <see cref="Sprite.Missing"/> shows nothing.</summary>
    public Sprite? Sprite
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            value?.Prepare();
            if (IsRunning) Layout.MarkDirty(Transform);
        }
    }

    public ImageMode Mode { get; set; }

    /// <summary>Scales the margins of a sliced picture and the tiles of a tiled one.</summary>
    public float PieceScale { get; set; } = 1;

    /// <summary>Fits the whole picture into the rectangle, around the pivot, instead of distorting it.</summary>
    public bool KeepAspect { get; set; }

    public bool MirrorX { get; set; }
    public bool MirrorY { get; set; }

    /// <summary>The share that is shown, from 0 to 1; the result of a division by zero counts as 0 or 1.</summary>
    public float FillAmount { get; set => field = value > 0 ? Math.Min(value, 1) : 0; } = 1;

    public FillDirection Fill { get; set; }

    public float PreferredWidth => PreferredSize.X;
    public float PreferredHeight => PreferredSize.Y;

    private bool IsSliced => Mode == ImageMode.Sliced && Sprite is { HasEdges: true };

    /// <summary>A picture that is made to stretch asks only for its margins.</summary>
    private Vector2 PreferredSize
    {
        get
        {
            if (Sprite is null) return default;
            return IsSliced ? Sprite.Edges.Total * PieceScale : Sprite.Size;
        }
    }

    /// <summary>Gives the rectangle the size that the picture was made for.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { IsMissing: false }) Transform.Size = Sprite.Size;
    }

    public override void Draw(Brush brush)
    {
        var area = Transform.Rect;
        if (area.IsEmpty) return;
        if (KeepAspect || MirrorX || MirrorY || FillAmount < 1 || Mode == ImageMode.Tiled || IsSliced) DrawShaped(brush, area);
        else brush.Quad(Sprite, area);
    }

    private void DrawShaped(Brush brush, Rect area)
    {
        if (FillAmount <= 0 || !brush.Sees(area)) return;
        if (Sprite is { IsMissing: true })
        {
            brush.Quad(Sprite, area);
            return;
        }

        if (KeepAspect && Sprite is not null) area = Fitted(area, Sprite.Size);
        if (MirrorX || MirrorY) brush.Place(Matrix3x2.CreateScale(Side(MirrorX), Side(MirrorY), area.Centre));

        if (FillAmount < 1 && Fill is FillDirection.Clockwise or FillDirection.Anticlockwise)
            ImageShapes.Sector(brush, Sprite, area, FillAmount * (Fill == FillDirection.Clockwise ? 360 : -360));
        else if (Sprite is not null && Mode == ImageMode.Tiled) ImageShapes.Tiles(brush, Sprite, area, Shown(area), PieceScale);
        else if (Sprite is not null && IsSliced) ImageShapes.Slices(brush, Sprite, area, Shown(area), PieceScale);
        else ImageShapes.Cropped(brush, Sprite, area, Brush.Whole, Shown(area));
    }

    private static float Side(bool isMirrored) => isMirrored ? -1 : 1;

    private Rect Fitted(Rect area, Vector2 shape)
    {
        var size = shape * Math.Min(area.Width / shape.X, area.Height / shape.Y);
        var min = area.Min + (area.Size - size) * Transform.Pivot;
        return new(min, min + size);
    }

    private Rect Shown(Rect area)
    {
        var hidden = area.Size * (1 - FillAmount);
        return area.Inset(Fill switch
        {
            FillDirection.FromRight => new(hidden.X, 0, 0, 0),
            FillDirection.FromBottom => new(0, hidden.Y, 0, 0),
            FillDirection.FromTop => new(0, 0, 0, hidden.Y),
            _ => new Edges(0, 0, hidden.X, 0),
        });
    }
}
