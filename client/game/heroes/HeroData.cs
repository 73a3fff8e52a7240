/*
 * Holds a hero's configuration row together with the numbers that describe how far the hero has
 * grown.
 */
namespace Tessaroon.Client;

/// <summary>One of the player's heroes, or one that is only shown.</summary>
public sealed class HeroData
{
    public ConfContractHero? ConfContractHero { get; private set; }
    public int Level { get; private set; }
    public int Rank { get; private set; }
    public int SkillLevel { get; private set; }
    public DContractHero? ContractHero { get; private set; }

    public static string GetHeroIcon(ConfContractHero confContract, bool isMutation) =>
        isMutation ? confContract.specialIcon : confContract.normalIcon;

    /// <summary>
    /// Takes the key of a configuration row, not the ID of an owned hero, and leaves ContractHero
    /// untouched.
    /// </summary>
    public void InitDataBySn(int id, int _level, int _rank, int skillLevel) =>
        (ConfContractHero, Level, Rank, SkillLevel) = (ConfContractHero.Get(id), _level, _rank, skillLevel);
}
