namespace Tessaroon.Client;

// The ways to the hero windows from other features.
public sealed partial class HeroModel
{
    public static void OpenHeroList(OnClickHeroType clickHeroType, ShowType pageType) =>
        WindowManager.ShowWindow(WindowType.WINDOW_HEROLIST, new Window_HeroList.Param(clickHeroType, pageType));

    public static void OpenWindowHeroInfo(HeroData heroData, OpenHeroInfoType type) =>
        WindowManager.ShowWindow(WindowType.WINDOW_HEROINFO, new Window_HeroInfoScript.Param(heroData, type));

    /// <summary>Shows a hero above the list, to which closing his window leads.</summary>
    public static void OpenWindowInList(HeroData hero)
    {
        WindowManager.ShowWindow(WindowType.WINDOW_HEROLIST, new Window_HeroList.Param { isBack = true });
        OpenWindowHeroInfo(Instance.Find(hero.ID) ?? hero, OpenHeroInfoType.FromHeroList);
    }

    public static void OpenWindowLevelUp(HeroData data, OpenHeroInfoType opentype) =>
        WindowManager.ShowWindow(WindowType.WINDOW_HEROLEVELUP, new Window_HeroLevelUpScript.Param(data, opentype));

    public static void OpenWindowLevelUpAnimation(HeroData data, HeroData? oldData, OpenHeroAnimationType opentype) =>
        HeroGrowthModel.Instance.ShowTraining(oldData ?? data, data, opentype);

    public static void OpenWindowAscendAnimation(long id)
    {
        if (Instance.Find(id) is { } hero) HeroGrowthModel.Instance.ShowAscent(hero);
    }

    /// <summary>Sleepwalkers wake up by themselves, so their house leads to the list of guests.</summary>
    public static void OpenWindowIncubate() => OpenHeroList(OnClickHeroType.ShowInfo, ShowType.Zombie);

    public static void OpenWindowHeroShow(HeroData heroData, OpenHeroInfoType type) => OpenWindowHeroInfo(heroData, type);

    public static void OpenWindowSkillLevelUpShow(long heroId)
    {
        if (Instance.Find(heroId) is { } hero) OpenWindowHeroInfo(hero, OpenHeroInfoType.None);
    }

    /// <summary>Leads to the VIP page, which has the second builder.</summary>
    public static void OpenWindowShopNFT() => Window_ShopScript.OpenAtVip();

    /// <summary>The hero's window closes. One who has joined meanwhile is shown next.</summary>
    internal void EndShow()
    {
        var next = NeedShowHeroData;
        NeedShowHeroData = null;
        IsShowingHero = next is not null;
        if (next is not null) MainThread.Post(Session.Instance, () => OpenWindowHeroShow(next, OpenHeroInfoType.FromBattleResult));
    }
}
