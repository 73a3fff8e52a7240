namespace Tessaroon.Client;

/// <summary>Tells all about an enemy's skill.</summary>
public sealed class MonsterSkillBigTipsScript : Component
{
    [Placeholder]
    public void InitSkillTipUI(
        string monsterName, string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel, Vector2 point, int monsterAtk) { }
}
