/*
 * Drives the skill panel in a hero's window. The constructor binds the fields and wires the
 * buttons, Open picks the first tab, and a tab click goes through Choose; both end in the private
 * Show, which redraws the page, the colours and the growth buttons. heroData, openHeroInfoType and
 * skillType are the shared state, so they must be set before Show runs. Close only drops the hero,
 * after which tab clicks do nothing until the next Open.
 */
namespace Tessaroon.Client;

/// <summary>A hero's two skills under tabs, with the buttons that belong to each. For a patch to lay into his window.</summary>
public sealed class HeroInfoSkillHandle
{
    public const string Template = "Window_Hero/HeroInfoSkillPanel";

    [Child("Rect_SpecialInfo")] private readonly SpecialInfoItem page = null!;
    [Child("Rect_TalentAndSkillBtnGroup")] private readonly SceneObject tabs = null!;
    [Child("Rect_TalentAndSkillBtnGroup/SpecialSkill")] private readonly GameButton specialTab = null!;
    [Child("Rect_TalentAndSkillBtnGroup/Talent")] private readonly GameButton talentTab = null!;
    [Child("Rect_GameButtons")] private readonly SceneObject buttonRow = null!;
    [Child("Rect_GameButtons/GameButton_OK")] private readonly GameButton GameButton_OK = null!;

    private readonly Window_HeroInfoScript heroInfoScript;
    private readonly HeroGrowthButtons growth;
    private HeroData? heroData;
    private OpenHeroInfoType openHeroInfoType;

    public HeroInfoSkillHandle(Window_HeroInfoScript owner, SceneObject root, Action close)
    {
        heroInfoScript = owner;
        // Fills the Child fields from root, so it must come before the first use of buttonRow,
        // page or the buttons.
        root.Bind(this);
        growth = new(buttonRow);
        page.ShowsStages = false;
        page.InitUI(pager: null);
        specialTab.Clicked += ClickSpecialSkill;
        talentTab.Clicked += ClickTalent;
        GameButton_OK.Clicked += close;
    }

    public enum SkillType
    {
        /// <summary>
        /// The number goes to page.SetData as it is, so a changed value changes what the page is
        /// asked to show.
        /// </summary>
        SpecialSkill = 0,
        Talent = 1,
    }

    public SkillType skillType { get; private set; }

    public void Open(HeroData hero, OpenHeroInfoType context)
    {
        heroData = hero;
        openHeroInfoType = context;
        var isTraining = context == OpenHeroInfoType.FromBuildTrain;
        tabs.Active = !isTraining && context.ShowsTalentsOf(hero);
        GameButton_OK.SceneObject.Active = !isTraining && context.HasOk;
        // The talent tab can come first only while the tabs are shown. Without them the player
        // could not switch back, so SpecialSkill is taken.
        skillType = tabs.Active && TalentModel.Instance.IsOpenTalentTab(hero.ID, context) ? SkillType.Talent : SkillType.SpecialSkill;
        Show(hero);
    }

    public void Close() => heroData = null;

    public void ClickSpecialSkill() => Choose(SkillType.SpecialSkill);

    public void ClickTalent() => Choose(SkillType.Talent);

    /// <summary>
    /// Paints the tabs by skillType, which must therefore be set first. A null row leaves the
    /// colours as they are.
    /// </summary>
    public void SetColor(ConfRelation? row)
    {
        if (row is null) return;
        page.SetColor(row);
        var chosen = CommonUtil.GetColorFromHtml(row.talentTabBgColorActive);
        var other = CommonUtil.GetColorFromHtml(row.talentTabBgColor);
        specialTab.Get<Image>()!.Colour = skillType == SkillType.SpecialSkill ? chosen : other;
        talentTab.Get<Image>()!.Colour = skillType == SkillType.Talent ? chosen : other;
    }

    private void Choose(SkillType tab)
    {
        // A click on the tab that is already open ends here, so the choice is not stored again and
        // nothing is redrawn.
        if (heroData is null || tab == skillType) return;
        skillType = tab;
        TalentModel.Instance.SetHeroInfoTalentTab(heroData.ID, tab == SkillType.Talent);
        Show(heroData);
    }

    private void Show(HeroData hero)
    {
        var isInList = openHeroInfoType == OpenHeroInfoType.FromHeroList;
        var isSpecial = skillType == SkillType.SpecialSkill;
        page.SetData((int)skillType, hero, openHeroInfoType);
        SetColor(ConfRelation.Get(hero.ConfContract.relation));
        // The two flags exclude each other, and both need FromHeroList: in any other context both
        // are false.
        growth.Show(hero, growth: isInList && isSpecial, talents: isInList && !isSpecial);
        heroInfoScript.Text_Max.Active = HeroGrowthButtons.IsAtCap(hero);
        heroInfoScript.MaxLevelTipObj.Active = HeroGrowthButtons.OnlySkillGrows(hero) && isSpecial && !openHeroInfoType.IsPromise;
    }
}
