namespace Tessaroon.Art;

/// <summary>A note and the second at which it begins.</summary>
public sealed record Placed(double At, Note Note);
