namespace Tessaroon.Client;

/// <summary>A row of the rewards. That of the player's level carries the plate that says what the next one lacks and costs.</summary>
public abstract class BattlePassRewardsRow : ShopCell
{
    /// <summary>The states of <see cref="PlayBottom"/>: the plate is about to move on, or has just arrived.</summary>
    public const int Unlock = 1, Luck = 2;

    private const float EffectSeconds = 0.5f;

    [Child("Rect_Bottom")] private readonly CanvasGroup Rect_Bottom = null!;
    [Child("Rect_Bottom/Text")] private readonly Text missing = null!;
    [Child("Rect_Bottom/GameButton_Buy")] private readonly GameButton GameButton_Buy = null!;
    [Child("Rect_Bottom/GameButton_Buy/Face/Text")] private readonly Text price = null!;
    [Child("Rect_Bottom/UnlockEffect")] private readonly SceneObject Rect_BottomUnlockEffect = null!;
    [Child("Rect_Bottom/LuckEffect")] private readonly SceneObject Rect_BottomLuckEffect = null!;
    private Action? m_BuyClick;
    private DelayedCall? effectEnd;

    /// <summary>The height without the plate.</summary>
    public float OwnHeight { get; set; }

    public bool HasPlate => Rect_Bottom.SceneObject.Active;

    public void PlayBottom(int state)
    {
        EndEffects();
        (state == Luck ? Rect_BottomLuckEffect : Rect_BottomUnlockEffect).Active = true;
        effectEnd = CallLater(EffectSeconds, EndEffects);
        if (state == Luck) Rect_Bottom.FadeTo(1, EffectSeconds).From(0);
    }

    protected override void Connect() => GameButton_Buy.Clicked += () => m_BuyClick?.Invoke();

    protected void ShowPlate(BattlePassData? pass, int level, Action? buyClick)
    {
        EndEffects();
        m_BuyClick = buyClick;
        Rect_Bottom.SceneObject.Active = pass?.Level == level && pass is { NextLevel.ReqExp: not 0, HasEnded: false };
        Transform.Height = OwnHeight + (HasPlate ? Rect_Bottom.Transform.Height : 0);
        if (!HasPlate) return;
        missing.Value = GameText.Of("ui_battlepass_points_to_level", pass!.MissingExp, level + 1);
        price.Value = NumHelper.ToNumberString(pass.NextLevelPrice);
        Transform.MoveLast();
    }

    private void EndEffects()
    {
        effectEnd?.Cancel();
        Rect_BottomUnlockEffect.Active = Rect_BottomLuckEffect.Active = false;
    }
}
