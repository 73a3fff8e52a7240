namespace Tessaroon.Client;

/// <summary>Where the orange button of the result window leads.</summary>
/// <param name="Go">Runs when the fight has been left and the next screen is open.</param>
/// <param name="Energy">What the fight that it leads to will cost; 0 shows no price.</param>
/// <param name="IsHere">Whether it opens over the battle screen, which is left only when nothing is open there any more.</param>
public sealed record WayOn(string TextKey, Action Go, int Energy = 0, bool IsHere = false);
