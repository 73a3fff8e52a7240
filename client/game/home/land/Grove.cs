namespace Tessaroon.Client;

/// <summary>Trees, bushes and rocks. Each is an object of its own, so that citizens pass in front of it and behind it.</summary>
public sealed class Grove : Scatter
{
    public override void Draw(Brush brush)
    {
    }

    protected override void OnAwake()
    {
        foreach (var (sprite, position, scale) in Strew())
        {
            var plant = new SceneObject(sprite.Name, Transform);
            plant.Transform.Place(new(0.5f), new(0.5f), sprite.Pivot, position, sprite.Size * scale);
            plant.Add(new Image { Sprite = sprite, Touchable = false, Colour = Colour });
        }
    }
}
