namespace Tessaroon.Client;

/// <summary>The panel that slides up within another window to choose heroes for an errand. Its view is the piece "HeroPicker".</summary>
/// <remarks>A new picker over the same view takes the place of the old one.</remarks>
public sealed partial class Window_HeroSelect
{
    [Child("Rect_HeroBottom/Image_Bg")] private readonly UTweenPosition panelTweener = null!;
    [Child("Rect_HeroBottom/Image_Bg/scrollViewLoop_HeroLoopList")] private readonly HeroGrid grid = null!;
    [Child("Rect_HeroBottom/Image_Bg/Places")] private readonly HeroPlaces places = null!;
    [Child("Rect_HeroBottom/Image_Bg/Rect_SortList")] private readonly HeroOrderMenu orders = null!;

    private readonly Action<HeroData?> itemClick;

    public Window_HeroSelect(SceneObject viewRoot, Action<HeroData> itemClick)
    {
        ViewRoot = viewRoot;
        this.itemClick = hero => itemClick(hero!);
        viewRoot.Bind(this);
        orders.Chosen = Sort;
        panelTweener.onFinished = () =>
        {
            if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        };
        Close();
    }

    [Uncalled] public SceneObject ViewRoot { get; }
    public List<HeroData> heroDatas { get; private set; } = [];
    public HeroListSortType heroListSortType { get; private set; }
    public bool opened { get; private set; }

    public void Open(bool animated)
    {
        if (opened) return;
        opened = panelTweener.SceneObject.Active = true;
        heroDatas = [.. HeroModel.Instance.All];
        places.Refresh();
        Sort(heroListSortType);
        if (animated) panelTweener.Play(resetToBeginning: true);
        else panelTweener.ResetToEnd();
    }

    public void Close()
    {
        panelTweener.Stop();
        panelTweener.ResetToBeginning();
        opened = panelTweener.SceneObject.Active = false;
    }

    public void RefreshHeroList() => grid.Refresh();

    private void Sort(HeroListSortType order)
    {
        heroListSortType = order;
        heroDatas = [.. heroDatas.OrderBy(hero => DispatchModel.Instance.IsUseInOtherTask(hero.ID)).ThenBy(order)];
        orders.Show(order);
        grid.Show(heroDatas, (card, hero) => card.IniUI(hero, OpenHeroInfoType.FromDispatch, action: itemClick));
    }
}
