namespace Tessaroon.Client;

/// <summary>The inside of every reward window: the rewards come into the box one by one, and the newest is the big one.</summary>
public sealed class RewardStage : Component
{
    private const int QualityWithConfetti = 3;

    public BoxRewardScript Box = null!;

    [Child("Big")] private readonly Transform big = null!;
    [Child("Big/Face")] private readonly RewardFace face = null!;
    [Child("Big/Face/Stars")] private readonly Transform stars = null!;
    [Child("Big/Card")] private readonly Image card = null!;
    [Child("Name")] private readonly Text caption = null!;
    [Child("Line")] private readonly Text line = null!;
    [Child("Burst")] private readonly SceneObject burst = null!;

    public void Reveal(List<DBonus> shown)
    {
        big.SceneObject.Active = false;
        caption.Value = "";
        line.Value = "";
        Box.Play(shown);
    }

    /// <summary>Without a reveal, and with the row at its start.</summary>
    public void ShowAtOnce(List<DBonus> shown)
    {
        Box.ShowAll(shown);
        Box.Scroll_Rewards.HorizontalPosition = 0;
        if (Box.Cells.FirstOrDefault(cell => cell.Look is not null) is { } first) ShowBig(first);
    }

    protected override void OnAwake() => Box.Revealed += ShowBig;

    private void ShowBig(UIItem newest)
    {
        foreach (var cell in Box.Cells) cell.IsMarked = cell == newest && Box.Rect_RewardsContentRect.ChildCount > 1;
        var look = newest.Look!.Value;
        var hero = newest is HeroUIItem ? ConfContractHero.Get(newest.Id) : null;
        card.Sprite = hero is null ? null : AssetManager.Instance.LoadSpriteItem("herocard", hero.normalIcon);
        card.SceneObject.Active = card.Sprite is not null;
        face.SceneObject.Active = card.Sprite is null;
        face.Show(look);
        RewardFace.ShowStars(stars, look.Stars);
        caption.Value = look.Name;
        var amount = newest.Kind == RootType.Qorb ? TokenUIItem.QorbText(newest.Num) : NumHelper.ToNumberString(newest.Num);
        var gain = newest.Num == 0 ? "" : $"+{amount}";
        line.Value = hero is null ? gain : GameText.Of(hero.heroTitle);

        big.SceneObject.Active = true;
        Tweens.Kill(big);
        big.ScaleTo(1, 0.3f).From(new(0.5f)).Eased(Ease.OutBack);
        if (look.Quality < QualityWithConfetti) return;
        burst.Active = false;
        burst.Active = true;
    }
}
