namespace Tessaroon.Client;

/// <summary>Pictures that a template brings along for its code to choose from.</summary>
public sealed class SpriteHolder : Component
{
    public Sprite[] sprites = [];
}
