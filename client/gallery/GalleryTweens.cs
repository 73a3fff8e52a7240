namespace Tessaroon.Client;

/// <summary>A path, a sequence, a clip, and every easing with its curve.</summary>
public sealed class GalleryTweens
{
    private const string Panels = "Window/List/Viewport/Content/";

    private static readonly Vector2[] Flight = [new(-400, 90), new(-220, 180), new(0, 60), new(220, 190), new(400, 130)];

    [Child(Panels + "Hill/Path")] private readonly Line trail = null!;
    [Child(Panels + "Hill/Bird")] private readonly Transform bird = null!;
    [Child(Panels + "Hill/Chest")] private readonly Image chest = null!;
    [Child(Panels + "Hill/Gem")] private readonly Image gem = null!;
    [Child(Panels + "Easings")] private readonly Transform easings = null!;
    [Child("Easing")] private readonly SceneObject blankEasing = null!;

    private readonly SceneContext scene;

    private GalleryTweens(SceneContext scene)
    {
        this.scene = scene;
        scene.Show("Gallery/Tweens").Bind(this);
        foreach (var ease in Enum.GetValues<Ease>()) AddEasing(ease);
        Fly(Flight);
        OpenChest();
    }

    [Scene("gallery/tweens", Title = "Motion", Icon = "icons/SpeedUp", Rank = 11)]
    public static void Show(SceneContext scene) => _ = new GalleryTweens(scene);

    private void AddEasing(Ease ease)
    {
        var card = blankEasing.Copy(easings);
        card.Active = true;
        card.Get<GalleryEasing>()!.Show(ease);
    }

    private void Fly(Vector2[] way)
    {
        trail.Points.Clear();
        bird.LocalPosition = way[0];
        bird.Scale = new(MathF.Sign(way[1].X - way[0].X), 1);
        bird.MoveAlong(way[1..], 3).Eased(Ease.InOutSine).Then(() => Fly([.. Enumerable.Reverse(way)]));
        Tweens.Value(trail, 0, 1, 3, _ => trail.Points.Add(bird.LocalPosition));
    }

    private void OpenChest()
    {
        var box = chest.Transform;
        var prize = gem.Transform;
        var home = prize.AnchoredPosition;
        new Sequence(scene)
            .Append(box.TurnTo(8, 0.1f)).Append(box.TurnTo(-8, 0.15f)).Append(box.TurnTo(0, 0.1f))
            .Call(() => chest.Sprite = scene.Assets.Picture("icons/ChestGoldOpen"))
            .Append(prize.ScaleTo(1, 0.5f).Eased(Ease.OutBack)).Join(prize.MoveAnchored(home + new Vector2(0, 130), 0.5f))
            .Wait(1)
            .Append(prize.ScaleTo(0, 0.3f).Eased(Ease.InBack)).Join(prize.MoveAnchored(home, 0.3f).Eased(Ease.InBack))
            .Call(() => chest.Sprite = scene.Assets.Picture("icons/ChestGold"))
            .Wait(0.8f)
            .Then(OpenChest);
    }
}
