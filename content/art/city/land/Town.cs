namespace Tessaroon.Art;

/// <summary>Pieces on a common ground: lays yards first, then all shadows, then walls from back to front.</summary>
public sealed class Town
{
    /// <summary>From one plot to the next, with a path between.</summary>
    public const float Pitch = 150;

    private readonly List<(SKPoint Spot, float Room, CityPiece Piece)> pieces = [];

    /// <summary>A place in ground units, counted in plots from the middle of the town.</summary>
    public static SKPoint Spot(float column, float row) => new(column * Pitch, row * Pitch);

    /// <summary>The same place in the picture.</summary>
    public static SKPoint At(float column, float row) => Iso.At(column * Pitch, row * Pitch);

    /// <param name="room">Half the side of the square that it takes, in ground units.</param>
    public void Build(float column, float row, Action<Site> draw, float room = 58) =>
        pieces.Add((Spot(column, row), room, CityPiece.Of(draw)));

    public bool Occupied(float column, float row, float room)
    {
        var spot = Spot(column, row);
        return pieces.Any(p => Math.Max(MathF.Abs(p.Spot.X - spot.X), MathF.Abs(p.Spot.Y - spot.Y)) < p.Room + room);
    }

    public void Draw(SKCanvas canvas)
    {
        Each(canvas, piece => piece.DrawGround(canvas));
        new Pen(canvas).Faded(0.361f, () => Each(canvas, piece => piece.DrawShadow(canvas)));
        Each(canvas, piece => piece.DrawBody(canvas));
    }

    private void Each(SKCanvas canvas, Action<CityPiece> draw)
    {
        foreach (var (spot, _, piece) in pieces.OrderBy(p => p.Spot.X + p.Spot.Y))
        {
            new Pen(canvas).Place(Iso.At(spot.X, spot.Y), () => draw(piece));
        }
    }
}
