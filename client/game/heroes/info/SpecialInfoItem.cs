namespace Tessaroon.Client;

/// <summary>One skill of a hero as a page: icon, name, level and effects. A tap on the icon tells what is to come.</summary>
public sealed class SpecialInfoItem : Component
{
    public const string Template = "Window_Hero/SpecialInfoItem";

    [Child("Image_SkillBg")] private readonly Image Image_SkillBg = null!;
    [Child("Image_SkillBg/Image_SpecialSkill")] private readonly Image Image_SpecialSkill = null!;
    [Child("Image_SkillBg/Image_Skill_Line")] private readonly Image Image_Skill_Line = null!;
    [Child("Image_SkillBg/Level")] private readonly SceneObject levelSeal = null!;
    [Child("Image_SkillBg/Level/Text")] private readonly Text Text_SpecialSkillLevel1 = null!;
    [Child("Text_Kind")] private readonly Text skillTitle = null!;
    [Child("Text_SpecialSkillName")] private readonly Text Text_SpecialSkillName = null!;
    [Child("Text_SpecialSkillLevel")] private readonly Text Text_SpecialSkillLevel = null!;
    [Child("Scroll View")] private readonly CustomNestedScrollRect scroll = null!;
    [Child("Scroll View/Viewport/Rect_SkillInfo")] private readonly SkillLineList Rect_SkillInfo = null!;

    private HeroData heroData = new();
    private ConfSkill? skill;

    public enum SkillType
    {
        SpecialSkill = 0,
        Talent = 1,
    }

    [NotCopied] public SkillType skillType { get; private set; }

    /// <summary>0 for a gift that no talent has woken yet.</summary>
    [NotCopied] public int skillLevel { get; private set; }

    [NotCopied] public int skillMaxLevel { get; private set; }

    /// <summary>A skill that is charged in three stages lists them all; otherwise only the first.</summary>
    public bool ShowsStages { get; set; } = true;

    private bool IsTalent => skillType == SkillType.Talent;

    /// <param name="pager">Gets the drags that go sideways.</param>
    public void InitUI(CustomNestedScrollRect? pager)
    {
        scroll.SetParentScrollRect(pager);
        Image_SkillBg.Get<GameButton>()!.Clicked += Explain;
    }

    public void SetData(int page, HeroData hero, OpenHeroInfoType context)
    {
        heroData = hero;
        if (page is 0 or 1) skillType = (SkillType)page;
        skill = ConfSkill.Get(IsTalent ? hero.passiveSkillId : hero.ConfContract.specialSkill);
        skillMaxLevel = IsTalent ? TopGiftLevel(hero) : hero.ConfContract.skillMaxLv;
        var ownLevel = IsTalent ? hero.passiveSkillLevel : hero.DContractHero.skillLevel;
        skillLevel = context.IsPromise && !IsTalent ? skillMaxLevel : ownLevel;
        skillTitle.SetI18N(IsTalent ? "UI_Window_HeroInfo_TALENTS" : "UI_Window_HeroInfoScript_03");
        SetColor(ConfRelation.Get(hero.ConfContract.relation));
        Rect_SkillInfo.Clear();
        Rect_SkillInfo.Transform.SetAnchorPositionY(0);
        if (skill is null) return;
        ShowHead(skill);
        setSkillInfo(skill);
    }

    /// <summary>The element colours the icon's ground; the words stay dark, to be read on paper.</summary>
    public void SetColor(ConfRelation? element)
    {
        if (element is not null) Image_SkillBg.SetSprite(IconType.HeroFrame, $"Skill{element.heroCardRelation}");
    }

    private static int TopGiftLevel(HeroData hero) =>
        hero.ConfTalentClassRelation?.maxPassiveSkillLevel ?? ConfPassiveRandom.Get(hero.passiveSkillId)?.maxLevel ?? 0;

    private void ShowHead(ConfSkill row)
    {
        Image_SpecialSkill.SetSprite(IsTalent ? IconType.Talent : IconType.HeroSkillIcon, row.icon);
        Image_Skill_Line.SceneObject.Active = !IsTalent && !string.IsNullOrEmpty(row.iconLink);
        if (Image_Skill_Line.SceneObject.Active) Image_Skill_Line.SetSprite(IconType.Buff, row.iconLink);
        levelSeal.Active = skillLevel > 0;
        Text_SpecialSkillLevel1.Value = $"{skillLevel}";
        Text_SpecialSkillName.SetI18N(row.name);
        var key = skillLevel > 0 ? "hero_skill_level" : "hero_gift_inactive";
        if (!IsTalent) key = "hero_skill_level_and_speed";
        Text_SpecialSkillLevel.SetI18N(key, skillLevel, skillMaxLevel, GameText.Of(heroData.GetManaTyoe()));
    }

    private void setSkillInfo(ConfSkill row)
    {
        if (!ShowsStages || row.skillType is < 1 or > 3)
        {
            AddLines(SkillTexts.EffectsOf(row));
            return;
        }

        int[][] stages =
            [[], SkillTexts.EffectsOf(row), [.. row.impactEnemy2, .. row.impactFriend2], [.. row.impactEnemy3, .. row.impactFriend3]];
        foreach (var (stage, effects) in stages.Index())
        {
            if (stage < row.skillDes.Length) Rect_SkillInfo.AddTitle(GameText.Of(row.skillDes[stage]));
            AddLines(effects);
        }
    }

    private void AddLines(int[] effects) =>
        Rect_SkillInfo.Add(SkillTexts.ForHero(effects, skillLevel, heroData.Attack, IsTalent), isActive: skillLevel > 0);

    private void Explain()
    {
        if (skill is null) return;
        var point = Image_SkillBg.Transform.WorldPosition + Vector2.UnitY;
        var effects = SkillTexts.EffectsOf(skill);
        TipManager.Instance.ShowBigSkillTip(Text_SpecialSkillName.Value, effects, Math.Max(1, skillLevel), point, false, heroData);
    }
}
