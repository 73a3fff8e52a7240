namespace Tessaroon.Art;

/// <summary>A figure as the engine reads it: the text with its bones and moves, and the pictures that the text names.</summary>
public sealed record FigureArt(string Text, IReadOnlyList<Drawing> Pictures);
