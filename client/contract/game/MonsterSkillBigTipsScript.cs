/*
 * Turns the name keys into words and the effect ids, level and attack into a description, then
 * leaves the display at the point to Show.
 */
namespace Tessaroon.Client;

/// <summary>Tells all about an enemy's skill.</summary>
[View(GameUINames.MonsterSkillBigTips)]
public sealed class MonsterSkillBigTipsScript : SkillTip
{
    [Child("Text_MonsterName")] private readonly Text Text_MonsterName = null!;

    /// <summary>Both names are keys.</summary>
    public void InitSkillTipUI(
        string monsterName, string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel, Vector2 point, int monsterAtk)
    {
        Write(Text_MonsterName, GameText.Of(monsterName));
        // The inner call translates the skill's key, and the outer one puts that name into the
        // title's text.
        var title = GameText.Of("monster_tips_special_skill_desc_001", GameText.Of(skillName));
        Show(title, SkillTexts.ForMonster(confImpactIDs, skillLevel, monsterAtk), point);
    }
}
