namespace Tessaroon.Client;

/// <summary>What lies flat on the ground: flowers and cracks, or waves and mist that drift as they come and go.</summary>
public sealed class Sprinkle : Scatter
{
    private (Sprite Sprite, Vector2 Position, float Scale)[] items = [];

    /// <summary>The seconds in which each fades in and out again; with 0 they lie still.</summary>
    public float Life { get; set; }

    /// <summary>The way that each goes in a life.</summary>
    public Vector2 Drift { get; set; }

    public override void Draw(Brush brush)
    {
        for (var i = 0; i < items.Length; i++)
        {
            var (sprite, position, scale) = items[i];
            var age = Life > 0 ? (Time.Now / Life + i * 0.618f) % 1 : 0.5f;
            var middle = position + Drift * (age - 0.5f);
            var area = sprite.Rect;
            brush.Quad(sprite, new(middle + area.Min * scale, middle + area.Max * scale), Colour.White.WithAlpha(4 * age * (1 - age)));
        }
    }

    protected override void OnAwake()
    {
        items = [.. Strew()];
        foreach (var sprite in Sprites) sprite.Prepare();
    }
}
