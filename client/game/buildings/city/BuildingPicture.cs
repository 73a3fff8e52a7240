namespace Tessaroon.Client;

/// <summary>The picture of a building. Its yard and its walls take a tap; through the air around them it reaches the neighbours.</summary>
public sealed class BuildingPicture : Image
{
    private static readonly Vector2 Yard = new(130, 65);

    [NotCopied]
    public BuildingShape? Shape { get; private set; }

    /// <summary>The name of what is shown.</summary>
    [NotCopied]
    public string Shown { get; private set; } = "";

    public override bool Hits(Vector2 local) =>
        Math.Abs(local.X) / Yard.X + Math.Abs(local.Y) / Yard.Y <= 1 || Shape?.Covers(local) == true;

    public override void Draw(Brush brush)
    {
        if (Sprite is not null) base.Draw(brush);
    }

    public void Show(string picture)
    {
        if (picture == Shown) return;

        // A building that changes would vanish for a frame while its next picture is decoded.
        if (Shown != "") BlackTransitionsManager.AwaitPictures();
        Shown = picture;
        Shape = BuildingShape.Of(picture);
        Sprite = AssetManager.Instance.LoadSpriteItem(IconType.BuildingIcon, picture);
        if (Sprite is null)
        {
            Log.Error($"icon is null，iconName=={picture}");
            return;
        }

        // All buildings are painted in one frame, so the picture of a site lies right on that of its building.
        Transform.Pivot = Sprite.Pivot;
        SetNativeSize();
        Transform.LocalPosition = default;
    }
}
