namespace Tessaroon.Client;

/// <summary>The pages of a hero's skills, side by side: the special skill, and from rank 2 on the gift of his class.</summary>
public sealed class SpecialSkillInfo : Component
{
    public GameButton[] dots = [];

    [Child("Pager/Viewport/Pages")] private readonly Transform mGridLayoutGroup = null!;
    [Child("DotsRoot/Image_Now")] private readonly Transform currentDot = null!;
    [Child("DotsRoot")] private readonly SceneObject mDotsRootObj = null!;
    [Child("Pager")] private readonly PageView pageView = null!;
    [Child("Pager")] private readonly CustomNestedScrollRect parentScroll = null!;

    private readonly List<SpecialInfoItem> pages = [];

    [NotCopied] public int mPageCount { get; private set; }
    [NotCopied] public int mPageIndex { get; private set; }

    public static SpecialInfoItem GetSpecialInfoItem(SceneObject parent, string template = SpecialInfoItem.Template) =>
        CellTemplates.Add<SpecialInfoItem>(template, parent);

    public void InitSpecialSkillInfo(int pageCount, HeroData hero, OpenHeroInfoType context)
    {
        mPageCount = pageCount;
        while (pages.Count < pageCount) AddPage();
        var width = parentScroll.Transform.Width;
        mGridLayoutGroup.Width = pageCount * width;
        foreach (var (index, page) in pages.Index())
        {
            page.SceneObject.Active = index < pageCount;
            page.Transform.Place(Vector2.Zero, Vector2.UnitY, new(0, 0.5f), new(index * width, 0), new(width, 0));
            if (index < pageCount) page.SetData(index, hero, context);
        }

        parentScroll.Enabled = pageView.Enabled = mDotsRootObj.Active = pageCount > 1;
        pageView.SetPageViewNum(pageCount);
        pageView.OnPageChanged = onHandleLoopTeam;
        pageView.SetIndex();
        parentScroll.StopMovement();
        mGridLayoutGroup.SetAnchorPositionX(0);
        onHandleLoopTeam(0);
    }

    public void TurnTo(int page)
    {
        pageView.SetIndexByOpen(page);
        onHandleLoopTeam(page);
    }

    public void onHandleLoopTeam(int page)
    {
        mPageIndex = page;
        currentDot.LocalPosition = dots[page].Transform.LocalPosition;
    }

    // A swipe is awkward with a mouse, so a dot leads to its page too.
    protected override void OnAwake()
    {
        foreach (var (page, dot) in dots.Index())
        {
            dot.Clicked += () => TurnTo(page);
        }
    }

    private void AddPage()
    {
        var page = GetSpecialInfoItem(mGridLayoutGroup.SceneObject);
        page.InitUI(parentScroll);
        pages.Add(page);
    }
}
