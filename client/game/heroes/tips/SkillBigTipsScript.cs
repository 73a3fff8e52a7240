namespace Tessaroon.Client;

/// <summary>Tells all about a hero's skill.</summary>
public sealed class SkillBigTipsScript : Component
{
    [Placeholder]
    public void InitSkillTipUI(
        string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel, Vector2 point, bool istask, HeroData? heroData) { }
}
