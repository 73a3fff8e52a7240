namespace Tessaroon.Rules;

/// <summary>So much of one resource, or so many of one item.</summary>
public readonly record struct Portion(int Id, int Count);
