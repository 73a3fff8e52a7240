namespace Tessaroon.Art;

/// <summary>The five elements of heroes.</summary>
public enum Element { Fire, Water, Nature, Light, Dark }
