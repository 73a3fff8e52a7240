namespace Tessaroon.Engine.Tests;

/// <summary>A component of a game, with one member of each sort.</summary>
public sealed class Sampler : Component
{
    public int Count;
    public string Label { get; set; } = "";
    public Alignment Place { get; set; }
    public Colour Tint { get; set; }
    public Edges Margins { get; set; }
    public float? Limit { get; set; }
    public Material Material { get; set; }
    public List<Vector2> Points { get; set; } = [];
    public SceneObject? Target { get; set; }
    public Transform? Spot { get; set; }
    public Graphic[] Graphics { get; set; } = [];
    public List<SamplerRow> Rows { get; set; } = [];
    [NotCopied] public int Secret { get; set; }
    public Action? Callback { get; set; }
    public string? SeenAtWaking { get; private set; }

    protected override void OnAwake() => SeenAtWaking = $"{Target?.Path} {Transform.Parent}";

    public sealed record SamplerRow(string Key, int Weight = 1)
    {
        public SceneObject? Shows { get; init; }
    }
}
