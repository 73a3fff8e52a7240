/*
 * Repeats the constants of TokenNames, so that both spell a counter alike and a change there
 * carries over when this code is compiled again.
 */
namespace Tessaroon.Client;

/// <summary>The names of the player's counters, as windows spell them.</summary>
public static class TokenType
{
    public const string Mineral = TokenNames.Mineral;
    public const string Food = TokenNames.Food;
    public const string Gem = TokenNames.Gem;
    public const string PveEnergy = TokenNames.PveEnergy;
    public const string RaidEnergy = TokenNames.RaidEnergy;
    public const string BossEnergy = TokenNames.BossEnergy;
    public const string Recruit = TokenNames.Recruit;
    public const string Exp = TokenNames.Exp;
    public const string Ore = TokenNames.Ore;
    public const string Serum = TokenNames.Serum;
    /// <summary>
    /// The short name here differs from the one in TokenNames; the value is the same.
    /// </summary>
    public const string BT = TokenNames.BabylonTower;
    /// <summary>
    /// Has its own identifier as its value, so renaming the constant also changes the text.
    /// </summary>
    public const string Exp_Vip = nameof(Exp_Vip);
}
