namespace Tessaroon.Client;

/// <summary>Shows what the player has just got: the rewards come one by one, and the newest is the big one.</summary>
[Window(WindowId, "Window_Reward/Window_Reward", Level = 20)]
public sealed class Window_RewardScript : UIWindow
{
    public const int WindowId = 9101;

    [Child("Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Stage/Big")] private readonly Transform big = null!;
    [Child("Stage/Big/Face")] private readonly RewardFace face = null!;
    [Child("Stage/Big/Face/Stars")] private readonly Transform stars = null!;
    [Child("Stage/Big/Card")] private readonly Image card = null!;
    [Child("Stage/Name")] private readonly Text name = null!;
    [Child("Stage/Line")] private readonly Text line = null!;
    [Child("Stage/Burst")] private readonly SceneObject burst = null!;
    [Child("Box")] private readonly BoxRewardScript box = null!;
    [Child("Skip")] private readonly GameButton skip = null!;
    [Child("Continue")] private readonly GameButton proceed = null!;

    private Param shown;

    public override void OnBack() => Continue();

    protected override void OnInit()
    {
        box.Revealed += ShowBig;
        skip.Clicked += Continue;
        proceed.Clicked += Continue;
    }

    protected override void OnData()
    {
        shown = (Param)Data!;
        if (WindowManager.IsOpen(Id)) Reveal();
    }

    protected override void OnLaterOpen()
    {
        base.OnLaterOpen();
        Reveal();
    }

    protected override void OnClose()
    {
        base.OnClose();
        shown.Closed.Raise();
    }

    [Scene("city/rewards")]
    private static void ShowScene(SceneContext scene) => scene.ShowWindow(WindowId, new Param(MadeUpRewards.Chest));

    private void Reveal()
    {
        title.SetI18N(shown.TitleKey ?? "reward_title");
        (skip.SceneObject.Active, big.SceneObject.Active) = (shown.Rewards is { Count: > 0 }, false);
        name.Value = line.Value = "";
        StopAllRoutines();
        StartRoutine(box.RefreshAllContent(shown.Rewards ?? []));
    }

    private void Continue()
    {
        if (!skip.SceneObject.Active)
        {
            Close();
            return;
        }

        skip.SceneObject.Active = false;
        StopAllRoutines();
        box.OnClickButtonEffectBg(shown.Rewards);
        if (box.Cells.LastOrDefault(cell => cell.Look is not null) is { } last) ShowBig(last);
    }

    private void ShowBig(UIItem newest)
    {
        foreach (var cell in box.Cells) cell.IsMarked = cell == newest && box.Rect_RewardsContentRect.ChildCount > 1;
        var look = newest.Look!.Value;
        var hero = newest is HeroUIItem ? ConfContractHero.Get(newest.Id) : null;
        card.Sprite = hero is null ? null : AssetManager.Instance.LoadSpriteItem("herocard", hero.normalIcon);
        (card.SceneObject.Active, face.SceneObject.Active) = (card.Sprite is not null, card.Sprite is null);
        face.Show(look);
        RewardFace.ShowStars(stars, look.Stars);
        name.Value = look.Name;
        var amount = newest.Kind == RootType.Qorb ? TokenUIItem.QorbText(newest.Num) : NumHelper.ToNumberString(newest.Num);
        line.Value = hero is null ? $"+{amount}" : LanguageManager.Instance.GetLanguageText(hero.heroTitle);

        big.SceneObject.Active = true;
        Tweens.Kill(big);
        big.ScaleTo(1, 0.3f).From(new(0.5f)).Eased(Ease.OutBack);
        if (look.Quality < 3) return;
        burst.Active = false;
        burst.Active = true;
    }

    public record struct Param(List<DBonus> Rewards, string? TitleKey = null, Action? Closed = null);
}
