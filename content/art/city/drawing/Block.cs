namespace Tessaroon.Art;

/// <summary>A box given by the middle of its floor: the measure for walls and for the roofs on them.</summary>
/// <param name="Lean">How far each side moves inwards on the way up; negative walls swell.</param>
public readonly record struct Block(float X, float Y, float W, float D, float H, float Z = 0, float Lean = 0)
{
    public float Top => Z + H;

    /// <summary>The box that stands on this one, as wide as its upper edge.</summary>
    public Block Above(float height, float wider = 0) =>
        new(X, Y, W - 2 * Lean + 2 * wider, D - 2 * Lean + 2 * wider, height, Top);
}
