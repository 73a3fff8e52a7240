namespace Tessaroon.Client;

/// <summary>The player's heroes by their id. A changed hero is a new <see cref="HeroData"/>, so compare ids and not records.</summary>
public sealed partial class HeroModel : DataDictionary<long, HeroData>
{
    public static HeroModel Instance => Singleton<HeroModel>.Instance;

    /// <summary>What the last gift bag with heroes held.</summary>
    public List<DBonus> SummonResultList { get; set; } = [];

    /// <summary>A zombie is being hatched, which the back key must not interrupt.</summary>
    public bool isFuhuaingZombie { get; set; }

    /// <summary>A hero who has just joined is on the screen.</summary>
    public bool IsShowingHero { get; set; }

    /// <summary>One who joined meanwhile and is shown next.</summary>
    public HeroData? NeedShowHeroData { get; set; }

    /// <summary>Experience items that a growth has handed back.</summary>
    public List<ExpItemData> ReturnHeroDatas { get; } = [];

    /// <summary>Null also before the heroes have arrived.</summary>
    public HeroData? Find(long id) => IsInit ? GetDataByKey(id) : null;

    /// <summary>True when the hero list is full.</summary>
    public bool HeroBagIsEnough() => Length >= PlayerModel.Instance.MaxHeroBagNum;

    /// <summary>True when the bag of experience items is full.</summary>
    public bool ExpBagIsEnough() => ExpItemModel.Instance.ExpItemBagIsFull();

    public void RefreshHeroData() => Array.ForEach(All, hero => hero.RefreshHeroData());

    public void ClearNewState() => Array.ForEach(All, hero => hero.ClearNewState());

    public int GetAllNewCout() => All.Count(hero => hero.IsNew);

    public int NftHeroCount() => All.Count(hero => hero.DContractHero.isNFT);

    /// <summary>Counts all badges of the hero list anew.</summary>
    public void SetAllListPoint()
    {
        var heroes = GetAllNewCout();
        var zombies = ZombieModel.Instance.GetAllNewCout();
        var items = ExpItemModel.Instance.GetAllNewCout();
        var badges = RedDotManager.Instance;
        badges.SetPoint(RedDotType.HeroListAll, heroes + zombies + items);
        badges.SetPoint(RedDotType.HeroToggle, heroes);
        badges.SetPoint(RedDotType.Zombie, zombies);
        badges.SetPoint(RedDotType.ExpItem, items);
    }

    /// <summary>Listeners hear of it as of any other change of the hero.</summary>
    public void SetLock(long id, bool isLocked)
    {
        if (Find(id) is not { } hero) return;
        hero.IsLock = isLocked;
        HeroLocks.Write(All.Where(each => each.IsLock).Select(each => each.ID));
        UpdateData(id, hero);
    }

    /// <summary>For the tutorial, which plays without the server.</summary>
    public void AddLocalityData(DContractHero dHero)
    {
        if (HeroData.From(dHero) is { HasRow: true } hero) Add(hero.ID, hero);
    }

    /// <summary>The effect that glows behind a hero of this element.</summary>
    public string GetEffectName(int relation) => $"hero_effect_bg_light_{ColourName(relation)}";

    public List<HeroData> HeroSortByGuide(IEnumerable<HeroData> list) =>
    [
        .. list.OrderByDescending(hero => GuideManager.Instance.IsGuide && hero.ConfContract.sn == GuideId.Guide_Hero2)
            .ThenBy(HeroData.TeamSort).ThenByDescending(hero => hero.FightNum).ThenBy(hero => hero.ConfContract.relation)
            .ThenBy(hero => hero.ID),
    ];

    public List<HeroData> HeroSortByPower(IEnumerable<HeroData> list) => TeamsFirst(list, HeroListSortType.Power);

    public List<HeroData> HeroSortByElement(IEnumerable<HeroData> list) => TeamsFirst(list, HeroListSortType.Element);

    public List<HeroData> HeroSortByName(IEnumerable<HeroData> list) => TeamsFirst(list, HeroListSortType.Name);

    /// <summary>All heroes in the order that the player has chosen.</summary>
    public List<HeroData> Sorted(HeroListSortType order) => TeamsFirst(All, order);

    public void ClearRemainData() => ReturnHeroDatas.Clear();

    public override void OnSessionEnded()
    {
        base.OnSessionEnded();
        SummonResultList = [];
        isFuhuaingZombie = IsShowingHero = false;
        NeedShowHeroData = null;
        ClearRemainData();
        ForgetEvolution();
    }

    /// <summary>An element's word in the names of effects.</summary>
    internal static string ColourName(int relation) =>
        relation switch { 1 => "red", 2 => "green", 3 => "blue", 4 => "purple", _ => "gold" };

    private static List<HeroData> TeamsFirst(IEnumerable<HeroData> list, HeroListSortType order) =>
        [.. list.OrderBy(HeroData.TeamSort).ThenBy(order)];
}
