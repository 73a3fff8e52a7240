namespace Tessaroon.Client;

/// <summary>The front page of the gallery: a card for every scene whose name begins with "gallery/".</summary>
public sealed class GalleryFront
{
    private const string Group = "gallery";

    [Child("Window/Pages")] private readonly ScrollView pages = null!;
    [Child("Card")] private readonly SceneObject blankCard = null!;
    [Child("Logo")] private readonly Transform logo = null!;
    [Child("Bird")] private readonly Transform bird = null!;

    private GalleryFront(SceneContext scene)
    {
        scene.Show("Gallery/Front").Bind(this);
        foreach (var (i, page) in scene.Catalogue.Group(Group).Index()) AddCard(scene, page, i);
        logo.ScaleTo(1.03f, 2).Eased(Ease.InOutSine).Repeat(yoyo: true);
        var start = bird.LocalPosition;
        bird.MoveAlong([start + new Vector2(400, 70), start + new Vector2(850, -30), start + new Vector2(1900, 150)], 12)
            .Eased(Ease.Linear).Repeat();
    }

    [Scene(Group)]
    public static void Show(SceneContext scene) => _ = new GalleryFront(scene);

    private void AddCard(SceneContext scene, SceneAttribute page, int place)
    {
        var card = blankCard.Copy(pages.Content);
        (card.Name, card.Active) = (page.Name, true);

        // Each row starts one colour later, so that no neighbours are alike.
        var button = card.Get<Button>()!;
        card.Get<Image>()!.Sprite = button.NormalSprite = scene.Assets.Picture($"theme/Cell{2 + (place + place / 4) % 4}");
        if (page.Icon is { } icon) card.Find<Image>("Face/Icon")!.Sprite = scene.Assets.Picture(icon);
        card.Find<Text>("Face/Text")!.Value = page.Title;
        card.Transform.ScaleTo(1, 0.3f).From(Vector2.Zero).Eased(Ease.OutBack).After(place * 0.02f);
        button.Clicked += () => scene.Open(page.Name);
    }
}
