namespace Tessaroon.Client;

/// <summary>A list of pictures in a template, to be found by name.</summary>
public sealed class AtlasAsset : Component
{
    public List<Sprite> sprites { get; set; } = [];

    public void AddSprite(Sprite sprite) => sprites.Add(sprite);

    public Sprite? GetSpriteByName(string spriteName) => sprites.Find(sprite => sprite.Name == spriteName);
}
