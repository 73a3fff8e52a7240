namespace Tessaroon.Engine;

/// <summary>Changes how its object, or all below it, is drawn or hit: a canvas, a mask, a group's alpha, a shadow.</summary>
public interface IDrawScope;
