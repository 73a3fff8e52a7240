namespace Tessaroon.Client;

/// <summary>The inside of every reward window: the rewards come into the box one by one, and the newest is the big one.</summary>
public sealed class RewardStage : Component
{
    private const int QualityWithConfetti = 3;

    public BoxRewardScript Box = null!;

    [Child("Big")] private readonly Transform Big = null!;
    [Child("Big/Face")] private readonly RewardFace Face = null!;
    [Child("Big/Face/Stars")] private readonly Transform Stars = null!;
    [Child("Big/Card")] private readonly Image Card = null!;
    [Child("Name")] private readonly Text Caption = null!;
    [Child("Line")] private readonly Text Line = null!;
    [Child("Burst")] private readonly SceneObject Burst = null!;

    public bool IsRevealing => Box.GameButton_EffectBg!.Active;

    public void Reveal(List<DBonus> shown)
    {
        Big.SceneObject.Active = false;
        Caption.Value = "";
        Line.Value = "";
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
        Card.Sprite = hero is null ? null : AssetManager.Instance.LoadSpriteItem("herocard", hero.normalIcon);
        Card.SceneObject.Active = Card.Sprite is not null;
        Face.SceneObject.Active = Card.Sprite is null;
        Face.Show(look);
        RewardFace.ShowStars(Stars, look.Stars);
        Caption.Value = look.Name;
        var amount = newest.Kind == RootType.Qorb ? TokenUIItem.QorbText(newest.Num) : NumHelper.ToNumberString(newest.Num);
        var gain = newest.Num == 0 ? "" : $"+{amount}";
        Line.Value = hero is null ? gain : GameText.Of(hero.heroTitle);

        Big.SceneObject.Active = true;
        Tweens.Kill(Big);
        Big.ScaleTo(1, 0.3f).From(new(0.5f)).Eased(Ease.OutBack);
        if (look.Quality < QualityWithConfetti) return;
        Burst.Active = false;
        Burst.Active = true;
    }
}
