namespace Tessaroon.Engine;

/// <summary>A value at a time, and the easing of the way that leads to it.</summary>
public readonly record struct CurveKey<T>(float Time, T Value, Ease Ease = Ease.Linear);
