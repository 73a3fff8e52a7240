namespace Tessaroon.Server;

/// <summary>The player has a game connection again, by login or reconnect, and all initial data has been sent.</summary>
public sealed record CameOnline : IDeed;
