namespace Tessaroon.Client;

/// <summary>Says farewell to spare heroes, who take bread and iron along and leave handbooks.</summary>
[Window(WindowType.Window_HeroBreakUp)]
public sealed class Window_HeroBreakUp : HeroChoiceWindow
{
    [Child("Window/Rect_Info/Group")] private readonly SceneObject shelf = null!;

    private readonly List<HeroBreakUpItem> books = [];

    /// <summary>The ids of the chosen heroes, as the cards see them.</summary>
    public static List<long> SelectHeroDatas => HeroGrowthModel.Instance.Leaving;

    protected override OpenHeroInfoType Context => OpenHeroInfoType.FromHeroBreakUp;
    protected override int Limit => int.MaxValue;
    protected override bool IsCapped => false;
    protected override string QuestionTitle => "UI_Window_disenchant_title";

    private CollegeGoods Terms => CollegeGoods.FarewellOf(
        LoadedRows.Instance, Chosen.Select(hero => hero.ConfContract), TalentModel.Instance.GetCollegeBuildingLevel());

    /// <summary>Those who may leave come first, and by power the weakest of them.</summary>
    protected override IEnumerable<HeroData> Candidates()
    {
        var heroes = HeroModel.Instance.All.OrderByDescending(CanBeUsed).ThenBy(HeroData.TeamSort);
        return (Order == HeroListSortType.Power ? heroes.ThenBy(hero => hero.FightNum) : heroes).ThenBy(Order);
    }

    protected override Price[] Prices() => [new(TokenNames.Food, Terms.Bread), new(TokenNames.Mineral, Terms.Iron)];

    protected override void ShowTarget()
    {
        if (books.Count > 0) return;
        foreach (var item in ConfClass.array.Select(row => ConfItem.Get(row.classItemId)).OfType<ConfItem>().Distinct())
        {
            books.Add(HeroBreakUpItem.GetItem(shelf));
            books[^1].SetData(item);
        }
    }

    protected override void ShowPreview()
    {
        SelectHeroDatas.Clear();
        SelectHeroDatas.AddRange(Chosen.Select(IdOf));
        ShowBooks();
    }

    protected override IEnumerable<string> Questions()
    {
        if (IsAnyAtWar()) yield return "alliance_war_chosen_war_hero_talent_txt";
        if (Chosen.Any(hero => hero.HeroLevel > 1 || hero.DContractHero.talents.Count > 0)) yield return "UI_Window_disenchant_desc_002";
    }

    protected override void Send()
    {
        if (TalentModel.Instance.TalentCloseTip()) return;
        HeroGrowthModel.SayFarewell([.. SelectHeroDatas], Terms, afterShop: () => WindowManager.ShowWindow(WindowType.Window_HeroBreakUp));
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.HeroBreakUpWindowRefresh, RefreshShow);
        ItemModel.Instance.OnAdd += ShowBooks;
        ItemModel.Instance.OnUpdate += ShowBooks;
    }

    protected override void OnClose()
    {
        base.OnClose();
        SelectHeroDatas.Clear();
        ItemModel.Instance.OnAdd -= ShowBooks;
        ItemModel.Instance.OnUpdate -= ShowBooks;
    }

    private void RefreshShow()
    {
        OnData();
        TipManager.Instance.ShowErrorTip("farewell_done");
    }

    private void ShowBooks(ItemData? changed = null)
    {
        var gains = Terms.Books;
        books.ForEach(book => book.ShowInfo(gains.GetValueOrDefault(book.ItemSn)));
    }
}
