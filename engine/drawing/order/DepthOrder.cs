namespace Tessaroon.Engine;

/// <summary>A map seen from the front: what is <see cref="Standing"/> on it is drawn over the rest, from the back to the front.</summary>
public sealed class DepthOrder : Component, IDrawScope;
