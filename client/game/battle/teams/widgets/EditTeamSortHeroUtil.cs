namespace Tessaroon.Client;

/// <summary>The orders of the editor's heroes. Those who stand in a team come first.</summary>
public static class EditTeamSortHeroUtil
{
    /// <summary>While a guide runs, the hero whom it asks for leads.</summary>
    public static List<HeroData> sortByPower(List<HeroData> list) => [.. HeroModel.Instance.HeroSortByPower(list)
        .OrderByDescending(hero => GuideManager.Instance.IsGuide && hero.ConfContract.sn == GuideId.Guide_Hero2)];

    public static List<HeroData> sortByElement(List<HeroData> list) => HeroModel.Instance.HeroSortByElement(list);

    public static List<HeroData> sortByName(List<HeroData> list) => HeroModel.Instance.HeroSortByName(list);

    /// <summary>Leaves the list as it is.</summary>
    public static List<HeroData> soryByClass(List<HeroData> list) => list;
}
