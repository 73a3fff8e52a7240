namespace Tessaroon.Server;

/// <summary>The end of a hunt for one player.</summary>
/// <param name="Message">The <see cref="SCLeagueBossResultMsg"/>, as bytes.</param>
internal sealed record TitanResult(List<Reward> Rewards, byte[] Message);
