namespace Tessaroon.Client;

/// <summary>Tells in short what a skill does.</summary>
public sealed class SkillTipsScript : Component
{
    [Placeholder]
    public void SetTipContent(
        int skillSn, string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel,
        Vector2 point, bool showToMarketButton, HeroData? heroData) { }
}
