namespace Tessaroon.Art;

/// <summary>Something that stands on a stage: its base point, its size and its drawing.</summary>
public readonly record struct Prop(float X, float Y, float Size, Action<Site> Draw);
