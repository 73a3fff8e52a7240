namespace Tessaroon.Server;

/// <summary>The end of a war for one player.</summary>
/// <param name="Message">The <see cref="SCLeagueWarReward"/>, as bytes.</param>
internal sealed record WarResult(WarOutcome Outcome, byte[] Message);
