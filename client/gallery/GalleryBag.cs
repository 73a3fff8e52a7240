namespace Tessaroon.Client;

/// <summary>The bag: five columns of goods, and what the chosen one is for.</summary>
public sealed class GalleryBag
{
    private const string Content = "Window/List/Viewport/Content", Tip = Content + "/Tip";
    private const float OpenTab = 254, ShutTab = 168, TipGap = 15;

    [Child("Window/Tabs")] private readonly Toggle[] tabs = null!;
    [Child("Window/List")] private readonly ScrollView list = null!;
    [Child(Tip)] private readonly Transform tip = null!;
    [Child(Tip + "/Arrow")] private readonly Transform arrow = null!;
    [Child(Tip + "/Name")] private readonly Text name = null!;
    [Child(Tip + "/Words")] private readonly Text words = null!;
    [Child(Tip + "/Stars")] private readonly SceneObject[] stars = null!;
    [Child(Tip + "/Use")] private readonly Button use = null!;

    private readonly SceneContext scene;
    private readonly List<Button> cells;
    private readonly List<GalleryGood> goods = GalleryGood.Samples();
    private List<GalleryGood> shown = [];
    private GalleryGood? chosen;
    private int pocket;

    private GalleryBag(SceneContext scene)
    {
        this.scene = scene;
        scene.Show("Gallery/Bag").Bind(this);
        cells = list.SceneObject.GetAllBelow<Button>().FindAll(button => button != use);
        foreach (var (i, cell) in cells.Index()) cell.Clicked += () => Choose(shown[i] == chosen ? null : shown[i]);
        foreach (var (i, tab) in tabs.Index()) tab.Changed += open => Switch(i, open);
        use.Clicked += Use;
        Choose(goods[7]);
    }

    [Scene("gallery/bag", Icon = "icons/Bag", Rank = 2)]
    public static void Show(SceneContext scene) => _ = new GalleryBag(scene);

    private void Switch(int tab, bool open)
    {
        tabs[tab].Transform.Width = open ? OpenTab : ShutTab;
        if (!open) return;
        (pocket, list.VerticalPosition) = (tab, 1);
        Choose(null);
    }

    private void Use()
    {
        scene.Celebrate("StarBurst", cells[shown.IndexOf(chosen!)].Transform, "harvest-short");
        Choose(--chosen!.Amount > 0 ? chosen : null);
    }

    private void Choose(GalleryGood? good)
    {
        chosen = good;
        shown = goods.FindAll(each => each.Amount > 0 && (pocket == 0 || each.Pocket == pocket));
        foreach (var (i, cell) in cells.Index()) Fill(cell.SceneObject, shown.ElementAtOrDefault(i));
        tip.SceneObject.Active = good is not null;
        if (good is not null) ShowTip(good, cells[shown.IndexOf(good)].Transform);
    }

    private void Fill(SceneObject cell, GalleryGood? good)
    {
        cell.Active = good is not null;
        cell.Transform.Parent!.SceneObject.Find("Empty")!.Active = good is null;
        if (good is null) return;
        cell.Get<Image>()!.Sprite = scene.Assets.Picture($"theme/Cell{good.Quality}");
        cell.Find<Image>("Icon")!.Sprite = scene.Assets.Picture($"item/{good.Icon}");
        cell.Find<Text>("Amount")!.Value = $"{good.Amount}";
        cell.Find("Chosen")!.Active = good == chosen;
    }

    private void ShowTip(GalleryGood good, Transform cell)
    {
        (name.Value, words.Value) = (good.Name, good.Words);
        foreach (var (i, star) in stars.Index()) star.Find("On")!.Active = i < good.Quality;
        Layout.RebuildNow(list.Content!);
        var place = cell.BoundsIn(list.Content);
        tip.LocalPosition = tip.LocalPosition with { Y = place.Min.Y - TipGap };
        arrow.LocalPosition = arrow.LocalPosition with { X = place.Centre.X };

        var hidden = list.Viewport.Rect.Min.Y + TipGap - tip.BoundsIn(list.Viewport).Min.Y;
        if (hidden > 0) list.Content!.MoveAnchored(Axis.Vertical, list.Content!.AnchoredPosition.Y + hidden, 0.25f);
    }
}
