namespace Tessaroon.Client;

/// <summary>How a hero's figure is to stand once it has loaded.</summary>
public readonly record struct HeroSkeletonSet(bool isFreeze, Colour color, Vector2 bodyPos, Vector2 bodyScale);
