namespace Tessaroon.Client;

/// <summary>Trains a hero with up to ten helpers, and shows beforehand what that brings. Missing bread is offered for gems.</summary>
[Window(WindowType.WINDOW_HEROLEVELUP, "Window_Hero/Window_HeroLevelUp", Modal = true, TapCloses = true)]
public sealed class Window_HeroLevelUpScript : HeroChoiceWindow
{
    private const int RareStars = 3;

    [Child("Window/Target")] private readonly ElementStage stage = null!;
    [Child("Window/Target/Rect_Hero/Card")] private readonly HeroItem_New card = null!;
    [Child("Window/Target/Level")] private readonly LevelBar levelBar = null!;
    [Child("Window/Target/Text_AddExp")] private readonly GainTag addedExp = null!;
    [Child("Window/Target/Stats")] private readonly StatLine[] stats = null!;
    [Child("Window/Target/Rect_SpecialInfo/Skill")] private readonly SkillBadge skill = null!;
    [Child("Window/Target/Rect_SpecialInfo/Text_SpecialSkillName")] private readonly Text skillName = null!;
    [Child("Window/Target/Rect_SpecialInfo/Text_SpecialSkillInfo")] private readonly Text skillChance = null!;

    /// <summary>The chosen helpers, in the order of choosing, as the cards see them.</summary>
    public static List<HeroData> ReturnHeroDatas => HeroGrowthModel.Instance.Helpers;

    /// <summary>One more helper would be wasted.</summary>
    public static bool IsMax { get => HeroGrowthModel.Instance.HelpersReachCap; set => HeroGrowthModel.Instance.HelpersReachCap = value; }

    protected override OpenHeroInfoType Context => OpenHeroInfoType.FromHeroLevelUp;
    protected override int Limit => Lesson.MostHelpers;
    protected override string NothingToUse => "team_no_heroes";
    protected override string QuestionTitle => "barracks_level_up_panel_title_001";
    protected override bool OpensAtEnd => Order == HeroListSortType.Power && !GuideManager.Instance.IsGuide;

    /// <summary>A hero who is at his cap already still takes helpers for his skill.</summary>
    protected override bool IsCapped =>
        Lesson.Gain is { IsCapped: true, Levels: > 0 } || !Lesson.CanTeach(Target.DContractHero, Target.ConfContract);

    private HeroData Target => HeroModel.Instance.Find(((Param)Data!).HeroData.ID) ?? ((Param)Data!).HeroData;

    private Lesson Lesson => Lesson.Of(LoadedRows.Instance, Target.DContractHero, [.. Chosen.Select(helper => helper.DContractHero)]);

    protected override IEnumerable<HeroData> Candidates()
    {
        var target = Target.ID;
        var others = HeroModel.Instance.All.Where(hero => hero.ID != target);
        return GuideManager.Instance.IsGuide
            ? others.OrderByDescending(hero => GuideId.Guide_HeroList.Contains(hero.ConfContract.sn)).ThenBy(HeroData.TeamSort)
                .ThenByDescending(hero => hero.FightNum).ThenBy(hero => hero.ConfContract.relation).ThenBy(hero => hero.ID)
            : others.OrderBy(HeroData.TeamSort).ThenBy(Order);
    }

    protected override Price[] Prices() => [new(TokenNames.Food, Lesson.Bread)];

    protected override void ShowTarget()
    {
        var hero = Target;
        stage.Show(hero.ConfContract.relation);
        card.ShowsCaption = false;
        card.IniUI(hero, Context);
        levelBar.Show(hero.HeroLevel, hero.DContractHero.exp, hero.ConfHeroUpLevel?.upgradeExp ?? 0);
        skill.Show(hero, hero.DContractHero.skillLevel);
        skillName.Value = skill.SkillName;
    }

    protected override void ShowPreview()
    {
        var hero = Target;
        var lesson = Lesson;
        var gainsExp = hero.HeroLevel < hero.LevelCap;
        ReturnHeroDatas.Clear();
        ReturnHeroDatas.AddRange(Chosen);
        IsMax = IsCapped;

        if (gainsExp) levelBar.Preview(lesson.Gain);
        addedExp.Show(gainsExp ? lesson.Exp : 0);
        StatLine.Show(stats, hero.Stats, hero.StatsAt(hero.Rank, lesson.Gain.Level));
        var skillGrows = hero.DContractHero.skillLevel < hero.ConfContract.skillMaxLv;
        skillChance.SetI18N(skillGrows ? "UI_Window_HeroLevelUp_07" : "UI_Window_HeroLevelUp_06", lesson.SkillChance);
        skillChance.Colour = GrowthColours.OfGain(lesson.SkillChance);
    }

    /// <summary>
    /// The dialog refuses a hero of the war defence, and knows that question by its whole text, which therefore names nobody. While no
    /// button leads to that team, the player cannot take the hero out first and is only asked.
    /// </summary>
    protected override IEnumerable<string> Questions() =>
    [
        .. QuestionAbout(Chosen.Where(IsValuable), "level_up_high_rarity_desc_001"),
        .. QuestionAbout(
            Chosen.Where(IsAtWar),
            AllianceModel.Instance.IsWarDefenceInReach ? "alliance_war_chosen_war_hero_txt" : "alliance_war_chosen_war_hero_talent_txt"),
    ];

    protected override void Send() => HeroGrowthModel.Instance.Train(Target, Chosen, Lesson.Bread);

    protected override void Leave() => GiveWay(() => HeroModel.OpenWindowInList(Target));

    /// <summary>Rare, or somebody into whom the player has put runes or talents.</summary>
    private static bool IsValuable(HeroData hero) =>
        hero.ConfContract.star >= RareStars || hero.Rank > 1 || hero.DContractHero.talents.Count > 0;

    public record struct Param(HeroData HeroData, OpenHeroInfoType OpenHeroInfoType);
}
