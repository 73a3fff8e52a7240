/*
 * Names the player's counters for UpDateTokNum, GetTokForString and the limit lookups, which match
 * them exactly, case included.
 */
namespace Tessaroon.Client;

/// <summary>What the player counts, by the names that <see cref="ConfGameResource.resType"/> holds.</summary>
public static class TokenNames
{
    /// <summary>
    /// With nameof the text follows the identifier, so renaming a constant changes the name that is
    /// matched against the table.
    /// </summary>
    public const string Gem = nameof(Gem);
    public const string Food = nameof(Food);
    public const string Mineral = nameof(Mineral);
    public const string Recruit = nameof(Recruit);
    public const string Qorb = nameof(Qorb);
    public const string Serum = nameof(Serum);
    public const string Ore = nameof(Ore);
    public const string Exp = nameof(Exp);
    public const string PveEnergy = nameof(PveEnergy);
    public const string RaidEnergy = nameof(RaidEnergy);
    public const string BossEnergy = nameof(BossEnergy);
    /// <summary>
    /// The amount under this name is kept in BTEnergy.
    /// </summary>
    public const string BabylonTower = nameof(BabylonTower);
}
