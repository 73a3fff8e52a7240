namespace Tessaroon.Client;

/// <summary>Says farewell to spare heroes, who take bread and iron along and leave handbooks.</summary>
[Window(WindowType.Window_HeroBreakUp, "Window_Talent/Window_HeroBreakUp", Modal = true)]
public sealed class Window_HeroBreakUp : HeroChoiceWindow
{
    [Child("Window/Rect_Info/Group")] private readonly SceneObject shelf = null!;

    private readonly List<HeroBreakUpItem> books = [];
    private CollegeGoods terms = null!;

    /// <summary>The ids of the chosen heroes, as the cards see them.</summary>
    public static List<long> SelectHeroDatas => HeroGrowthModel.Instance.Leaving;

    protected override OpenHeroInfoType Context => OpenHeroInfoType.FromHeroBreakUp;
    protected override int Limit => int.MaxValue;
    protected override bool IsCapped => false;
    protected override string NothingToUse => "farewell_nobody";
    protected override string QuestionTitle => "UI_Window_disenchant_title";

    [Uncalled]
    public void ChangeCostFoodNum(int food)
    {
        terms = terms with { Bread = Math.Max(0, terms.Bread + food) };
        RefreshTokenUI();
    }

    [Uncalled]
    public void ChangeCostIronNum(int iron)
    {
        terms = terms with { Iron = Math.Max(0, terms.Iron + iron) };
        RefreshTokenUI();
    }

    public void RefreshTokenUI() => ShowPrice();

    /// <summary>Follows each tap on a card, when the choice has changed.</summary>
    public void ClickHero(HeroData hero) => RefreshTokenUI();

    /// <summary>1 for a hero who may leave, 0 for the others.</summary>
    public int BreakUpSort(HeroData hero) => CanBeUsed(hero) ? 1 : 0;

    /// <summary>Those who may leave come first, and by power the weakest of them.</summary>
    protected override IEnumerable<HeroData> Candidates()
    {
        var heroes = HeroModel.Instance.All.OrderByDescending(BreakUpSort).ThenBy(HeroData.TeamSort);
        return (Order == HeroListSortType.Power ? heroes.ThenBy(hero => hero.FightNum) : heroes).ThenBy(Order);
    }

    protected override Price[] Prices() => [new(TokenNames.Food, terms.Bread), new(TokenNames.Mineral, terms.Iron)];

    protected override void Fill(HeroItem_New cell, HeroData material, bool isChosen, Action<HeroData> tapped) =>
        base.Fill(cell, material, isChosen, hero =>
        {
            tapped(hero);
            ClickHero(hero);
        });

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
        terms = CollegeGoods.FarewellOf(
            LoadedRows.Instance, Chosen.Select(hero => hero.ConfContract), TalentModel.Instance.GetCollegeBuildingLevel());
        ShowBooks();
    }

    /// <summary>Only rare heroes can be chosen, so nobody goes without a question.</summary>
    protected override IEnumerable<string> Questions()
    {
        var grown = Chosen.Where(hero => hero.HeroLevel > 1 || hero.DContractHero.talents.Count > 0).ToList();
        return
        [
            .. QuestionAbout(Chosen.Where(IsAtWar), "alliance_war_chosen_war_hero_talent_txt"),
            .. grown is [] ? QuestionAbout(Chosen, "farewell_question") : QuestionAbout(grown, "UI_Window_disenchant_desc_002"),
        ];
    }

    protected override void Send()
    {
        if (TalentModel.Instance.TalentCloseTip()) return;
        HeroGrowthModel.SayFarewell([.. SelectHeroDatas], terms, afterShop: () => WindowManager.ShowWindow(WindowType.Window_HeroBreakUp));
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
        foreach (var book in books)
        {
            book.ShowInfo();
            book.ChangeItemNum(terms.Books.GetValueOrDefault(book.ItemSn));
        }
    }
}
