namespace Tessaroon.Client;

/// <summary>The silhouette of a building's picture, as the content builder has measured it. Its children mark the chimneys.</summary>
public sealed class BuildingShape : Component
{
    /// <summary>Where the first span begins, above the middle of the plot.</summary>
    public float Top { get; set; }

    /// <summary>The height of each span.</summary>
    public float Band { get; set; }

    /// <summary>Left and right end, from the top down. Both are 0 where the picture has only air.</summary>
    public Vector2[] Spans { get; set; } = [];

    /// <summary>Where the air above the building ends.</summary>
    public float Roof => Top - Band * Math.Max(0, Array.FindIndex(Spans, span => span != default));

    public static BuildingShape? Of(string picture) =>
        AssetManager.Instance.LoadOneAssetItem<SceneObject>("Home/BuildingShapes", AssetType.GameUI)?.Find<BuildingShape>(picture);

    public bool Covers(Vector2 point)
    {
        var band = (int)MathF.Floor((Top - point.Y) / Band);
        return band >= 0 && band < Spans.Length && point.X > Spans[band].X && point.X < Spans[band].Y;
    }
}
