namespace Tessaroon.Client;

/// <summary>A hero now and a rank later, and what the step takes. Missing bread is offered for gems; runes are not.</summary>
[Window(WindowType.Window_HeroAscended, "Window_Hero/Window_HeroAscended", Modal = true, TapCloses = true)]
public sealed class Window_HeroAscendedScript : UIWindow
{
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Text_HeroName")] private readonly Text name = null!;
    [Child("Window/Rect_Tok")] private readonly StockCounter bread = null!;
    [Child("Window/Rect_OldHeroInfo")] private readonly SceneObject nowColumn = null!;
    [Child("Window/Rect_NewHeroInfo")] private readonly SceneObject thenColumn = null!;
    [Child("Window/Needs/Rect_ItemBox")] private readonly NeedCell[] needs = null!;
    [Child("Window/Needs/Text_Info")] private readonly Text Text_Info = null!;
    [Child("Window/GameButton_Ascend")] private readonly GameButton GameButton_Ascend = null!;

    private AscentColumn now = null!, then = null!;

    /// <summary>What the latest opening has asked for, bread first.</summary>
    public static List<ReqBaseData> ReqBaseDatas => HeroGrowthModel.Instance.AscentNeeds;

    public override bool IsFullScreen => true;

    private HeroData Hero => ((Param)Data!).HeroData;

    private ConfHeroUpgrade? confHeroUpgrade => HeroFormula.AscentRow(LoadedRows.Instance, Hero.ConfContract, Hero.Rank);

    private bool isItemEnough => ReqBaseDatas.TrueForAll(need => need.IconType != IconType.Item || need.HaveNum >= need.NeedNum);

    private bool isCanUpgradeRank => isItemEnough && Hero.HeroLevel >= confHeroUpgrade?.upgradeLevel;

    public void closeUI() => GiveWay(() => HeroModel.OpenWindowInList(Hero));

    public override void OnBack() => closeUI();

    public void heroUpgradeRank()
    {
        var opening = Data;
        if (isCanUpgradeRank) HeroGrowthModel.Instance.Ascend(Hero, confHeroUpgrade!.upgradeFood, showThis);

        void showThis() => WindowManager.ShowWindow(WindowType.Window_HeroAscended, opening);
    }

    protected override void OnInit()
    {
        now = new(nowColumn);
        then = new(thenColumn);
        close.Clicked += closeUI;
        GameButton_Ascend.Clicked += heroUpgradeRank;
        GameButton_Ascend.onUnEnableClick += SayWhyNot;
    }

    protected override void OnData()
    {
        if (IsOpen) initUI();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, ShowNeeds);
        initUI();
    }

    private void SayWhyNot()
    {
        var missing = isItemEnough ? "refusal_hero_below_cap" : "growth_runes_missing";
        TipManager.Instance.ShowErrorTip(confHeroUpgrade is null ? "hero_at_top_rank" : missing);
    }

    private void initUI()
    {
        var hero = Hero;
        var skillLevel = hero.DContractHero.skillLevel;
        name.Value = hero.Name;
        now.Show(hero, hero.Rank, hero.HeroLevel, skillLevel);
        then.Show(hero, hero.Rank + 1, 1, Lesson.SkillAfterAscent(skillLevel, hero.ConfContract));
        Text_Info.SetI18N("UI_Window_HeroAscension_05", hero.LevelCap);
        Text_Info.SceneObject.Active = hero.HeroLevel < confHeroUpgrade?.upgradeLevel;
        ShowNeeds();
    }

    private void ShowNeeds()
    {
        ReqBaseDatas.Clear();
        if (confHeroUpgrade is { } step)
        {
            ReqBaseDatas.Add(new(ResourceIds.Bread, step.upgradeFood, IconType.Token));
            ReqBaseDatas.AddRange(step.material.Zip(step.costNum, (item, count) => new ReqBaseData(item, count, IconType.Item)));
        }

        needs.Fill(ReqBaseDatas, (cell, need) => cell.Show(need));
        bread.Refresh();
        GameButton_Ascend.SetButtonEnable(isCanUpgradeRank || GuideManager.Instance.IsGuide);
    }

    public record struct Param(HeroData HeroData);
}
