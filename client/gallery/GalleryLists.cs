/*
 * Shows four kinds of list: a grid, a list of mixed rows, a snapping wheel of heroes and a set of
 * pages. The constructor loads the pictures and heroes first, because the callbacks that fill
 * cells read them. The lists then ask for rows as needed and reuse old ones, so each callback must
 * set everything that depends on the index. FillCell serves both the grid and the shelves inside
 * the mixed list.
 */
namespace Tessaroon.Client;

/// <summary>Both recycling lists with 10,000 rows, lists inside a list, snapping and pages.</summary>
public sealed class GalleryLists
{
    private const int Rows = 10_000;

    private static readonly string[] Sayings =
    [
        "The kettle is on.",
        "A sleepwalker was seen at the mill, arms out, looking for the other slipper.",
        "The watch reports that the night was quiet, apart from the snoring, which came from the watch. Breakfast is at seven, as always.",
    ];

    private readonly Sprite?[] icons;
    private readonly Sprite?[] qualities;
    private readonly ConfContractHero[] heroes;

    [Child("Window/Grid/List")] private readonly ScrollViewLoop grid = null!;
    [Child("Window/Grid/Cell")] private readonly SceneObject cell = null!;
    [Child("Window/Mixed/List")] private readonly RecyclingList mixed = null!;
    [Child("Window/Snap/List")] private readonly RecyclingList wheel = null!;
    [Child("Window/Snap/Note")] private readonly Text nearest = null!;
    [Child("Window/Pages/View")] private readonly PageView pages = null!;
    [Child("Window/Pages/Dots")] private readonly PageButton[] dots = null!;

    private GalleryLists(SceneContext scene)
    {
        scene.Boot();
        scene.Show("Gallery/Lists").Bind(this);
        string[] families = ["Chests", "Gears", "Potions", "Books", "Crystals", "Drinks", "Keys"];
        icons = [.. families.SelectMany(family => Enumerable.Range(1, 5).Select(stars => scene.Assets.Picture($"item/{family}{stars}")))];
        qualities = [.. Enumerable.Range(1, 5).Select(quality => scene.Assets.Picture($"theme/Cell{quality}"))];
        // Covers five groups of four ids: i = 7 gives 10,302. Ids without a hero are dropped, so
        // the list may be shorter than 20 and its length must be asked for.
        heroes = [.. Enumerable.Range(0, 20).Select(i => ConfContractHero.Get(10_101 + i % 5 * 100 + i / 5)).OfType<ConfContractHero>()];

        // The grid counts cells, not rows, hence the factor.
        grid.MaxCount = Rows * grid.GroupSize;
        grid.OnUpdateItem = FillCell;
        grid.CreateCells(cell);
        grid.InitScrollView();
        // The grid's position runs from 1 at the top to 0 at the bottom, the other way round from
        // share.
        ConnectJumps(grid, share => grid.VerticalPosition = 1 - share);
        mixed.Init(Rows, MixedRow);
        ConnectJumps(mixed, share => mixed.MoveTo((int)(share * Rows)));
        ShowWheel();
        ShowPages(scene);
    }

    [Scene("gallery/lists", Icon = "icons/Sort", Rank = 12)]
    public static void Show(SceneContext scene) => _ = new GalleryLists(scene);

    private static void ConnectJumps(ScrollView list, Action<float> jump)
    {
        // The three buttons are looked up by name under the list's parent, and each must be there.
        foreach (var (name, share) in new[] { ("Start", 0f), ("Middle", 0.5f), ("End", 1f) })
            list.Transform.Parent!.SceneObject.Find<GameButton>(name)!.Clicked += () => jump(share);
    }

    /// <summary>
    /// Pictures repeat while the number goes on: index 37 takes the third quality and the third of
    /// 35 icons, and shows 38.
    /// </summary>
    private void FillCell(int index, SceneObject place) =>
        place.Get<GalleryCell>()!.Show(qualities[index % qualities.Length], icons[index % icons.Length], index + 1);

    private RecyclingItem MixedRow(RecyclingList list, int index)
    {
        // Rows 2, 6, 10 and so on hold a list of their own, the others hold words.
        if (index % 4 == 2)
        {
            var shelf = list.NewItem("Shelf");
            // A reused shelf needs Init again, since its callback holds the index of the row. The
            // shelf in row 2 shows the numbers 3 to 32.
            shelf.SceneObject.Find<RecyclingList>("List")!.Init(30, (inner, place) =>
            {
                var item = inner.NewItem();
                FillCell(index + place, item.SceneObject);
                return item;
            });
            return shelf;
        }

        var row = list.NewItem("Words");
        var words = row.SceneObject.Find<Text>("Text")!;
        words.Value = $"<b>{index + 1}.</b> {Sayings[index % Sayings.Length]}";
        // The height can be measured only after the words are set, as the sayings differ in
        // length.
        row.Transform.Height = MathF.Ceiling(words.PreferredHeight) + 46;
        return row;
    }

    private void ShowWheel()
    {
        // Leaves half the spare width at each end, so that the first and last hero can reach the
        // middle. A view of 700 with items of 200 gets 250.
        wheel.Padding = (wheel.ViewSize - wheel.Content!.Children[0].Width) / 2;
        wheel.NearestChanged += item => nearest.SetI18N(heroes[item.Index].name);
        wheel.Changed += _ => ScaleHeroes();
        wheel.Init(heroes.Length, (list, index) =>
        {
            var item = list.NewItem();
            item.SceneObject.Find<RewardFace>("Face")!.Show(RewardLook.Of(RootType.HERO, heroes[index].sn)!.Value);
            // Items are reused, so the click is attached only once, or it would run several times.
            // It reads the item's index when clicked, and so follows the hero now shown.
            if (!item.IsInitialised) item.Get<GameButton>()!.Clicked += () => list.SnapTo(item.Index);
            item.IsInitialised = true;
            return item;
        });
        // Starts at the seventh hero, so at least seven must have been found.
        wheel.SnapTo(6);
        wheel.FinishSnap();
    }

    private void ScaleHeroes()
    {
        wheel.UpdateSnap();
        // An item in the middle has scale 1.1. It shrinks with distance to 0.6 at 350 away and no
        // further.
        foreach (var item in wheel.ShownItems) item.Transform.Scale = new(Math.Max(1.1f - MathF.Abs(item.DistanceToCentre) / 700, 0.6f));
    }

    private void ShowPages(SceneContext scene)
    {
        pages.SetPageViewNum(dots.Length);
        pages.OnPageChanged = MarkPage;
        MarkPage(0);
        NotificationManager.Instance.Add(
            ApplicationCMD.ClickPage,
            page =>
            {
                // The notice must carry a page number. The dots are then marked from the view's
                // own index, not from the number asked for.
                pages.SetIndexByOpen((int)page!);
                MarkPage(pages.currentPageIndex);
            },
            scene);
    }

    private void MarkPage(int current)
    {
        // Every dot is told the current page, so the old one is cleared as the new one lights up.
        for (var page = 0; page < dots.Length; page++) dots[page].SetData(page, current);
    }
}
