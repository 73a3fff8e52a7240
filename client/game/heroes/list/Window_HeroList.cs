namespace Tessaroon.Client;

/// <summary>All of the player's heroes as cards, and on a second page the sleepwalkers who stay as guests.</summary>
[Window(WindowType.WINDOW_HEROLIST, "Window_Hero/Window_HeroList", Modal = true)]
[DockButton("Hero", "hero_list_title", rank: 10, Badge = RedDotType.HeroListAll)]
public sealed class Window_HeroList : UIWindow
{
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Tabs/Heroes")] private readonly Toggle heroTab = null!;
    [Child("Window/Tabs/Guests")] private readonly Toggle guestTab = null!;
    [Child("Window/HeroPage")] private readonly SceneObject heroPage = null!;
    [Child("Window/HeroPage/Grid")] private readonly HeroGrid grid = null!;
    [Child("Window/HeroPage/Places")] private readonly HeroPlaces places = null!;
    [Child("Window/HeroPage/Hint")] private readonly Text hint = null!;
    [Child("Window/HeroPage/Team")] private readonly GameButton team = null!;
    [Child("Window/HeroPage/Orders")] private readonly HeroOrderMenu orders = null!;
    [Child("Window/GuestPage")] private readonly GuestPage guests = null!;

    private Action<HeroData?> tapped = null!;
    private Param param;
    private bool hasSeenHeroes, hasSeenGuests, isStale;

    private static HeroModel Heroes => HeroModel.Instance;

    protected override void OnInit()
    {
        tapped = Open;
        close.Clicked += Close;
        team.Clicked += () => WindowMemoryManager.ShowWindow(Id, new Param { isBack = true }, WindowType.Window_EditTeam, null);
        guestTab.Changed += _ => ShowPage();
        orders.Chosen = order =>
        {
            CommonUtil.SetHeroListSortType(order);
            ShowHeroes(fromTop: true);
        };

        // The dock has this window made ahead of time; with its cards and their pictures, the first opening has little left to do.
        ShowHeroes(fromTop: true);
    }

    protected override void OnData()
    {
        param = Data is Param given ? given : default;
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Heroes.OnUpdate += NoteChange;
        Heroes.OnNumberChange += NoteChange;
        Listen(ApplicationCMD.REFRESH_EDIT_TEAM, () => NoteChange(0));
        Listen(ApplicationCMD.REFRESH_TOKEN, places.Refresh);
        Begin();
    }

    protected override void OnClose()
    {
        base.OnClose();
        Heroes.OnUpdate -= NoteChange;
        Heroes.OnNumberChange -= NoteChange;
        if (hasSeenHeroes && Heroes.GetAllNewCout() > 0) MarkAsSeen(Heroes.ClearNewState, RedDotType.HeroToggle);
        if (hasSeenGuests && ZombieModel.Instance.GetAllNewCout() > 0) MarkAsSeen(ZombieModel.Instance.ClearNewState, RedDotType.Zombie);
        hasSeenHeroes = hasSeenGuests = isStale = false;
    }

    private static void MarkAsSeen(Action clear, int badge)
    {
        clear();
        Heroes.SetAllListPoint();
        CommonUtil.ClearRedPoint(badge);
    }

    private void Begin()
    {
        var wanted = param.pageType == ShowType.Zombie ? guestTab : heroTab;
        var isBrowsing = param.clickHeroType == OnClickHeroType.ShowInfo;
        orders.Show(CommonUtil.GetHeroListSortType());
        team.SceneObject.Active = isBrowsing;
        hint.SceneObject.Active = !isBrowsing;
        hint.SetI18N(param.clickHeroType == OnClickHeroType.ShowTalent ? "hero_list_who_learns" : "hero_list_who_trains");
        if (wanted.IsOn) ShowPage();
        else wanted.IsOn = true;
    }

    private void ShowPage()
    {
        heroPage.Active = !guestTab.IsOn;
        guests.SceneObject.Active = guestTab.IsOn;
        hasSeenGuests |= guestTab.IsOn;
        hasSeenHeroes |= !guestTab.IsOn;
        if (heroPage.Active) ShowHeroes(fromTop: !param.isBack);
    }

    /// <summary>One message may change many heroes; they are sorted once, afterwards.</summary>
    private void NoteChange<T>(T change)
    {
        if (isStale) return;
        isStale = true;
        MainThread.Post(WhileOpen, () =>
        {
            isStale = false;
            ShowHeroes(fromTop: false);
        });
    }

    private void ShowHeroes(bool fromTop)
    {
        places.Refresh();
        grid.Show(GuideManager.Instance.IsGuide ? Heroes.HeroSortByGuide(Heroes.All) : Heroes.Sorted(orders.Order), Fill, fromTop);
    }

    private void Fill(HeroCard card, HeroData hero) => card.IniUI(hero, OpenHeroInfoType.FromHeroList, showteam: true, action: tapped);

    private void Open(HeroData? hero)
    {
        if (hero is null) return;
        switch (param.clickHeroType)
        {
            case OnClickHeroType.ShowLevelUp:
                HeroModel.OpenWindowLevelUp(hero, OpenHeroInfoType.FromHeroLevelUp);
                break;
            case OnClickHeroType.ShowTalent:
                if (!TalentModel.Instance.TalentLockTip()) HeroGrowthButtons.OpenTalents(hero, param);
                break;
            default:
                HeroModel.OpenWindowHeroInfo(hero, OpenHeroInfoType.FromHeroList);
                break;
        }

        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    /// <summary>Without data it opens on the heroes, and a tap shows one.</summary>
    /// <param name="isBack">The player comes back from a hero, and finds the list where it was.</param>
    public record struct Param(OnClickHeroType clickHeroType, ShowType pageType, bool isBack = false);
}
