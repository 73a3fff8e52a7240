namespace Tessaroon.Rules;

/// <summary>How a fighter is shown; no rule reads it.</summary>
/// <param name="Name">A text key.</param>
/// <param name="Size">In percent of a plain person.</param>
public sealed record FighterLooks(string Name = "", string Figure = "", string Portrait = "", int Size = 100, bool IsBoss = false);
