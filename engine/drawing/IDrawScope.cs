namespace Tessaroon.Engine;

/// <summary>A component that changes how its object and all below it are drawn or hit: a canvas, a mask, a group's alpha.</summary>
public interface IDrawScope;
