namespace Tessaroon.Config;

/// <summary>A point at which loading may pause; between two of them lies well under a millisecond of work.</summary>
public readonly struct LoadStep;
