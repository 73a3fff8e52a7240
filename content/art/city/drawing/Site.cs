namespace Tessaroon.Art;

/// <summary>A building site: everything drawn here becomes one <see cref="CityPiece"/>, back to front.</summary>
public sealed class Site : IDisposable
{
    private static readonly SKRect Room = new(-2000, -2000, 2000, 2000);

    private readonly SKPictureRecorder[] layers = [new(), new(), new(), new()];
    private readonly Pen shadow;

    public Site()
    {
        var pens = layers.Select(layer => new Pen(layer.BeginRecording(Room))).ToArray();
        Ground = pens[0];
        shadow = pens[1];
        Body = pens[2];
        Air = pens[3];
    }

    /// <summary>Yards and paths: under all shadows.</summary>
    public Pen Ground { get; }

    /// <summary>Everything that stands and gets the bold outline.</summary>
    public Pen Body { get; }

    /// <summary>Light and smoke: no outline.</summary>
    public Pen Air { get; }

    /// <summary>Kept apart from the picture, because the city lets them move.</summary>
    public List<Plume> Plumes { get; } = [];

    /// <summary>The low sun's shadow of something convex, given by its outline on the ground.</summary>
    public void Shadow(IEnumerable<SKPoint> foot, float top, float from = 0)
    {
        var feet = foot.ToArray();
        SKPoint Fall(SKPoint p, float h) => Iso.At(p.X + Math.Min(h, 80) * 0.55f, p.Y - Math.Min(h, 80) * 0.2f);
        shadow.SoftShadow(Hull.Around([.. feet.Select(p => Fall(p, from)), .. feet.Select(p => Fall(p, top))]), 3, 255);
    }

    public void Shadow(Block block)
    {
        var x1 = block.X - block.W / 2;
        var x2 = block.X + block.W / 2;
        var y1 = block.Y - block.D / 2;
        var y2 = block.Y + block.D / 2;
        Shadow([new(x1, y1), new(x2, y1), new(x2, y2), new(x1, y2)], block.Top, block.Z);
    }

    public CityPiece Complete()
    {
        var pictures = layers.Select(layer => layer.EndRecording()).ToArray();
        return new(pictures[0], pictures[1], pictures[2], pictures[3], Plumes);
    }

    public void Dispose()
    {
        foreach (var layer in layers)
            layer.Dispose();
    }
}
