namespace Tessaroon.Client;

/// <summary>A hero's special skill at one level. A tap tells what it does there.</summary>
public sealed class SkillBadge : Component
{
    private const int MostEffectsOfSmallTip = 2, LongestSmallTip = 99;

    [Child(".")] private readonly Image skillBgImage = null!;
    [Child("Icon")] private readonly Image specialSkillImage = null!;
    [Child("Level/Text")] private readonly Text levelText = null!;

    private HeroData? hero;
    private int level;

    public string SkillName => Skill is { } skill ? GameText.Of(skill.name) : "";

    private ConfSkill? Skill => hero is null ? null : ConfSkill.Get(hero.ConfContract.specialSkill);

    public void Show(HeroData owner, int skillLevel)
    {
        hero = owner;
        level = skillLevel;
        levelText.Value = $"{level}";
        specialSkillImage.SetSprite(IconType.HeroSkillIcon, Skill?.icon);
        if (ConfRelation.Get(owner.ConfContract.relation) is { } element)
        {
            skillBgImage.SetSprite(IconType.HeroFrame, $"Skill{element.heroCardRelation}");
        }
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += Explain;

    private void Explain()
    {
        if (Skill is not { } skill) return;
        var effects = SkillTexts.EffectsOf(skill);
        var length = SkillTexts.ForHero(effects, level, hero!.Attack).Sum(line => line.Length);
        var point = Transform.WorldPosition + Vector2.UnitY;
        if (effects.Length > MostEffectsOfSmallTip || length > LongestSmallTip)
        {
            TipManager.Instance.ShowBigSkillTip(SkillName, effects, level, point, istask: false, hero);
        }
        else
        {
            TipManager.Instance.ShowSmallSkillTip(skill.sn, SkillName, effects, level, point, showToMarketButton: false, hero);
        }
    }
}
