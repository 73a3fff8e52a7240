/*
 * Turns a list of talent grids into stat sums, a skill and a power by way of Talents, decides
 * whether a talent hint may show, and keeps which heroes have their talent tab open. A null list
 * of grids counts as an empty one.
 */
namespace Tessaroon.Client;

public sealed partial class TalentModel
{
    private const int HintFromHallLevel = 10;

    public Dictionary<StatType, int> GetTalentAddition(IReadOnlyList<int>? talentGrids, out int skillId, out int skillLevel)
    {
        (skillId, skillLevel) = Talents.SkillOf(LoadedRows.Instance, talentGrids ?? []);
        // Talents.Sums must give each key once, because ToDictionary throws on a duplicate.
        return Talents.Sums(LoadedRows.Instance, talentGrids ?? []).ToDictionary(sum => (StatType)sum.Key, sum => sum.Value);
    }

    public int GetTalentAddPower(IReadOnlyList<int>? talentGrids) => Talents.Power(LoadedRows.Instance, talentGrids ?? []);

    /// <summary>Whether a hint about talents would disturb nothing now.</summary>
    public bool CheckTalentAccwiz() =>
        TalentSwitch && HomeModel.Instance.StrongholdLevel >= HintFromHallLevel && !GuideManager.Instance.IsGuide
        && ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && WindowManager.CurrentWindow < 0;

    public void SetHeroInfoTalentTab(long heroId, bool isTalentTab)
    {
        if (isTalentTab) onTalentTab.Add(heroId);
        else onTalentTab.Remove(heroId);
    }
}
