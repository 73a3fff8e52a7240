/*
 * Adds questions about a hero's family and passive skills, and pictures that can be asked for
 * without a null check. Both passive skill checks find the skill in their own way and then share
 * IsAtTop, which compares it with its row.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

public sealed partial class HeroData
{
    /// <summary>Whether the two share a parent, or one is the other's.</summary>
    public bool IsFamily(HeroData? data) => data is { DContractHero.parents: var others }
        && (DContractHero.parents.Intersect(others).Any() || DContractHero.parents.Contains(data.ID) || others.Contains(ID));

    /// <summary>
    /// Gives null when the hero has no such skill.
    /// </summary>
    public DHeroPassiveSkill? GetPassiveSkillBySn(int sn) => DContractHero.passiveSkills.Find(skill => skill.sn == sn);

    /// <summary>A skill that is not known counts as fully grown, so that nobody offers to raise it.</summary>
    public bool IsPassiveSkillMaxLevelByIndex(int passiveSkillIndex) => IsAtTop(
        DContractHero.passiveSkills.ElementAtOrDefault(passiveSkillIndex),
        $"IsPassiveSkillMaxLevelByIndex error Index:{passiveSkillIndex}");

    public bool IsPassiveSkillMaxLevelBySkillSn(int sn) => IsAtTop(GetPassiveSkillBySn(sn), $"not find passive skill sn:{sn}");

    /// <summary>
    /// The caller supplies the message for a missing skill, as only it knows whether an index or a
    /// number was searched for.
    /// </summary>
    private static bool IsAtTop(DHeroPassiveSkill? skill, string ifMissing)
    {
        // A level at or past the limit counts: with a maxLevel of 5, levels 5 and 6 give true and
        // 4 gives false.
        if (skill is not null && ConfPassiveRandom.Get(skill.sn) is { } row) return skill.level >= row.maxLevel;
        // Tells the two failures apart: no such skill on the hero, or a skill without a row.
        Log.Error(skill is null ? ifMissing : $"confPassiveRandom is null sn:{skill.sn}");
        return true;
    }

    public bool IsHaveFamily { get; set; }

    /// <summary>
    /// HasRow is tested first, so ConfContract is not read without a row; a missing relation also
    /// gives an empty string.
    /// </summary>
    public string HeroIdBg => HasRow ? ConfRelation.Get(ConfContract.relation)?.heroIdBg ?? "" : "";

    /// <summary>
    /// curHp moves to the end of the call. The arguments around it are integers too, so the
    /// compiler would not notice a wrong order.
    /// </summary>
    public void InitAllianceWarData(
        DContractHero dHero, int troopSn, int troopLevel, int curHp, int artifactSn, int artifactLevel, int artifactRank) =>
        InitData(dHero, troopSn, troopLevel, artifactSn, artifactLevel, artifactRank, curHp);

    public int GetStarBasePower(int star) => HeroFormula.StarPower(star);

    /// <summary>
    /// Null in gives null out, and the attribute lets the compiler treat the result as not null
    /// when the hero is not.
    /// </summary>
    [return: NotNullIfNotNull(nameof(heroData))]
    public static string? GetHeroIcon(HeroData? heroData) => heroData?.GetHeroIcon();

    [return: NotNullIfNotNull(nameof(heroData))]
    public static string? GetHeroBody(HeroData? heroData) => heroData?.GetHeroBody();

    [return: NotNullIfNotNull(nameof(heroData))]
    public static string? GetHeroBodySmall(HeroData? heroData) => heroData?.GetHeroBodySmall();

    public string GetHeroBodySmall() => GetHeroBodySmall(ConfContract, DContractHero.isMutation);
}
