namespace Tessaroon.Client;

/// <summary>Stands a building on the lower edge of its rectangle, as large as fits. The drawings leave much air above low roofs.</summary>
public sealed class BuildingPortrait : Component
{
    /// <summary>The scale that even the smallest hut does not exceed.</summary>
    public float Largest { get; set; } = 1;

    public Image Picture => field ??= AddPicture();

    public void Show(string? buildingIcon) => Show(AssetManager.Instance.LoadSpriteItem(IconType.BuildingIcon, buildingIcon ?? ""));

    public void Show(Sprite? sprite)
    {
        Picture.Sprite = sprite;
        Picture.SceneObject.Active = sprite is not null;
        if (sprite is null) return;

        var room = Transform.Rect;
        var drawn = sprite.DrawnRect;
        var place = Picture.Transform;
        var scale = Math.Min(Largest, Math.Min(room.Width / drawn.Width, room.Height / drawn.Height));
        place.Pivot = sprite.Pivot;
        place.SizeDelta = sprite.Size;
        place.Scale = new(scale);
        place.LocalPosition = new Vector2(room.Centre.X, room.Min.Y) - new Vector2(drawn.Centre.X, drawn.Min.Y) * scale;
    }

    private Image AddPicture()
    {
        var picture = new SceneObject("Picture", Transform).Add<Image>();
        picture.Touchable = false;
        return picture;
    }
}
