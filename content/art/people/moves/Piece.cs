namespace Tessaroon.Art;

/// <summary>
/// One exchangeable piece of a character, drawn in the units of its part. Front lies over the part, Behind is drawn
/// behind the whole body, Rear replaces Front when the character is seen from behind.
/// </summary>
public sealed record Piece(Action<PeoplePen> Front, Action<PeoplePen>? Behind = null, Action<PeoplePen>? Rear = null);
