namespace Tessaroon.Engine;

/// <summary>Each child of this object stands with its pivot on the ground of the <see cref="DepthOrder"/> above.</summary>
public sealed class Standing : Component, IDrawScope;
