namespace Tessaroon.Art;

/// <summary>Smoke that rises from a point, white unless it has a colour.</summary>
public readonly record struct Plume(SKPoint From, float Size, SKColor? Colour);
