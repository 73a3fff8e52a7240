namespace Tessaroon.Client;

/// <summary>The buttons Talents, Train and Ascend below a hero. A grey one says why.</summary>
internal sealed class HeroGrowthButtons
{
    [Child("GameButton_LevelUp")] private readonly GameButton levelUpButton = null!;
    [Child("GameButton_Ascend")] private readonly GameButton ascendButton = null!;
    [Child("GameButton_Talent")] private readonly GameButton talentButton = null!;

    private HeroData hero = new();

    public HeroGrowthButtons(SceneObject row)
    {
        row.Bind(this);
        levelUpButton.Clicked += levelUp;
        ascendButton.Clicked += heroAscende;
        talentButton.Clicked += heroTalent;
        levelUpButton.onUnEnableClick += () =>
            TipManager.Instance.ShowErrorTip(IsAtTopRank(hero) ? "hero_fully_grown" : "hero_ascend_first");
        ascendButton.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("hero_at_top_rank");
    }

    public static bool IsAtCap(HeroData hero) => hero.HeroLevel >= hero.LevelCap;

    /// <summary>He gains no more levels, but training still raises his special skill.</summary>
    public static bool OnlySkillGrows(HeroData hero) =>
        IsAtCap(hero) && IsAtTopRank(hero) && hero.DContractHero.skillLevel < hero.ConfContract.skillMaxLv;

    /// <summary>
    /// Closing the talents leads back to the list, on the page that <paramref name="listData"/> names, or without one to the hero.
    /// </summary>
    public static void OpenTalents(HeroData hero, Window_HeroList.Param? listData) => WindowMemoryManager.ShowWindow(
        WindowType.WINDOW_HEROLIST, (listData ?? default) with { isBack = true },
        WindowType.Window_Talent, new Window_Talent.Param(hero, IsFromHero: listData is null));

    public void Show(HeroData shown, bool growth, bool talents)
    {
        hero = shown;
        levelUpButton.SceneObject.Active = growth;
        ascendButton.SceneObject.Active = growth;
        talentButton.SceneObject.Active = talents;
        levelUpButton.SetButtonEnable(!IsAtCap(hero) || OnlySkillGrows(hero));
        ascendButton.SetButtonEnable(!IsAtTopRank(hero));
    }

    private static bool IsAtTopRank(HeroData hero) => hero.Rank >= hero.ConfContract.maxTitle;

    private static void OpenAndTellGuide(int window, object data)
    {
        WindowManager.ShowWindow(window, data);
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    private void levelUp() =>
        OpenAndTellGuide(WindowType.WINDOW_HEROLEVELUP, new Window_HeroLevelUpScript.Param(hero, OpenHeroInfoType.FromHeroLevelUp));

    private void heroAscende() => OpenAndTellGuide(WindowType.Window_HeroAscended, new Window_HeroAscendedScript.Param(hero));

    private void heroTalent()
    {
        if (TalentModel.Instance.TalentLockTip()) return;
        if (GuideManager.Instance.IsChapterGuide) GuideManager.Instance.Next();
        OpenTalents(hero, listData: null);
    }
}
