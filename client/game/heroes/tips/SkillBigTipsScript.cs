/*
 * Fills a tip with the skill's effects at its present level and a table of the numbers that grow.
 * The levels and numbers come from SkillTexts, and the base class writes the lines and pops the
 * tip up.
 */
namespace Tessaroon.Client;

/// <summary>Tells all about a hero's skill: what it does now, at the next level and at the last.</summary>
public sealed class SkillBigTipsScript : SkillTip
{
    [Child("Levels")] private readonly SceneObject levels = null!;
    [Child("Levels")] private readonly SceneObject[] rows = null!;
    [Child("Levels/*/Level")] private readonly Text[] rowLevels = null!;
    [Child("Levels/*/Numbers")] private readonly Text[] rowNumbers = null!;

    public void InitSkillTipUI(
        string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel, Vector2 point, bool istask, HeroData? heroData)
    {
        var attack = heroData?.Attack;
        var top = SkillTexts.TopLevel(confImpactIDs);
        // At level 3 of 8 this gives 3, 4 and 8; at 7 it gives 7 and 8, as the last level is not
        // repeated. So three rows are enough.
        int[] shown = [.. new[] { skillLevel, skillLevel + 1, top }.Where(level => level <= top).Distinct()];
        // No table at the last level, or when no number rises.
        levels.Active = skillLevel < top && SkillTexts.GrowingNumbers(confImpactIDs, top, attack).Any();
        rows.ShowFirst(shown.Length);
        foreach (var (index, level) in shown.Index())
        {
            rowLevels[index].SetI18N("hero_skill_at_level", level);
            rowNumbers[index].Value = string.Join("     ", SkillTexts.GrowingNumbers(confImpactIDs, level, attack));
        }

        Show(skillName, SkillTexts.ForHero(confImpactIDs, skillLevel, attack), point);
    }
}
