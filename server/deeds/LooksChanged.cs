namespace Tessaroon.Server;

/// <summary>The player has a new name, head picture, frame or pin.</summary>
public sealed record LooksChanged : IDeed;
