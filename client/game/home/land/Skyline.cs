namespace Tessaroon.Client;

/// <summary>A far range, repeated sideways. It slides with its layer, and only what rises above the horizon is drawn.</summary>
public sealed class Skyline : Graphic
{
    public Sprite? Sprite;
    public Transform Horizon = null!;

    public override void Draw(Brush brush)
    {
        if (Sprite is null) return;
        var area = Transform.Rect;
        var horizon = Transform.WorldToLocal(Horizon.WorldPosition).Y;
        if (horizon >= area.Max.Y) return;
        var hidden = Math.Max(horizon - area.Min.Y, 0) / area.Height;
        for (var left = area.Min.X; left < area.Max.X; left += Sprite.Size.X)
        {
            var right = left + Sprite.Size.X;
            brush.Quad(Sprite, new(new(left, Math.Max(horizon, area.Min.Y)), new(right, area.Max.Y)), new Rect(0, hidden, 1, 1 - hidden));
            if (hidden == 0) brush.Quad(Sprite, new(new(left, horizon), new(right, area.Min.Y)), new Rect(0, 0, 1, 0));
        }
    }

    protected override void OnAwake() => Sprite?.Prepare();
}
