namespace Tessaroon.Server;

/// <summary>The player's game connection has ended. Not told when the server itself stops.</summary>
public sealed record WentOffline : IDeed;
