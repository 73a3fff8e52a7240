/*
 * Fills a grid with a card for each page of the catalogue's gallery group. The constructor first
 * works out columns and cell size from the number of pages, then AddCard copies the blank card,
 * dresses it and makes its click open the page. The logo and the bird move on their own, without
 * end.
 */
namespace Tessaroon.Client;

/// <summary>The front page of the gallery: a card for every scene whose name begins with "gallery/".</summary>
public sealed class GalleryFront
{
    private const string Group = "gallery";
    private const int Rows = 4, FewestColumns = 3, MostColumns = 5;

    [Child("Window/Pages/Viewport/Content")] private readonly GridLayout grid = null!;
    [Child("Card")] private readonly SceneObject blankCard = null!;
    [Child("Logo")] private readonly Transform logo = null!;
    [Child("Bird")] private readonly Transform bird = null!;

    private GalleryFront(SceneContext scene)
    {
        scene.Show("Gallery/Front").Bind(this);
        var pages = scene.Catalogue.Group(Group).ToList();
        // Rounds up, so 13 pages in four rows need 4 columns. The result is kept between 3 and 5.
        var columns = Math.Clamp((pages.Count + Rows - 1) / Rows, FewestColumns, MostColumns);
        // Four rows have only three gaps, but the next line takes a gap from every cell, so one is
        // given back here. Truncating then keeps the rows within the height.
        var room = grid.Transform.Parent!.Size - new Vector2(0, grid.Padding.Top + grid.Padding.Bottom - grid.Spacing.Y);
        grid.CellSize = Vector2.Truncate(room / new Vector2(columns, Rows) - grid.Spacing);

        // Each row starts one colour later, so that no neighbours are alike.
        foreach (var (i, page) in pages.Index()) AddCard(scene, page, i, colour: 2 + (i % columns + i / columns) % 4);
        logo.ScaleTo(1.03f, 2).Eased(Ease.InOutSine).Repeat(yoyo: true);
        var start = bird.LocalPosition;
        bird.MoveAlong([start + new Vector2(400, 70), start + new Vector2(850, -30), start + new Vector2(1900, 150)], 12)
            .Eased(Ease.Linear).Repeat();
    }

    [Scene(Group)]
    public static void Show(SceneContext scene) => _ = new GalleryFront(scene);

    private void AddCard(SceneContext scene, SceneAttribute page, int place, int colour)
    {
        var card = blankCard.Copy(grid.Transform);
        card.Name = page.Name;
        card.Active = true;
        var button = card.Get<GameButton>()!;
        // The button's normal sprite is set along with the image, so that both agree on the card's
        // colour.
        card.Get<Image>()!.Sprite = button.NormalSprite = scene.Assets.Picture($"theme/Cell{colour}");
        // A page without an icon keeps the picture of the blank card.
        if (page.Icon is { } icon) card.Find<Image>("Face/Icon")!.Sprite = scene.Assets.Picture(icon);
        card.Find<Text>("Face/Text")!.Value = page.Title;
        // Cards grow from nothing one after another: the one at place 10 starts after 0.2 seconds.
        card.Transform.ScaleTo(1, 0.3f).From(Vector2.Zero).Eased(Ease.OutBack).After(place * 0.02f);
        button.Clicked += () => scene.Open(page.Name);
    }
}
