namespace Tessaroon.Server;

/// <summary>A fight that waits for its result.</summary>
/// <param name="Start">The start message, as it was sent.</param>
/// <param name="Terms">The feature's own record, as JSON.</param>
internal sealed record OpenFight(string Token, BattleType Type, byte[] Start, string Terms);
