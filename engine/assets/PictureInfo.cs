namespace Tessaroon.Engine;

/// <summary>One line of a set's index. Size and margins are canvas units; the density is pixels of the file to one unit.</summary>
public sealed record PictureInfo(string Name, Vector2 Size, float Density = 1)
{
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>What does not stretch.</summary>
    public Edges Margins { get; init; }

    /// <summary>Large pictures without transparency may be ".jpg".</summary>
    public string Extension { get; init; } = ".png";

    internal Sprite ToSprite(byte[] encoded) => Sprite.FromEncoded(Name, encoded, Density, Pivot, Margins);
}
