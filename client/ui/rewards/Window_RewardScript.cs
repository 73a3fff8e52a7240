namespace Tessaroon.Client;

/// <summary>Shows what an item has brought, above all other windows.</summary>
[Window(WindowId, "Window_Reward/Window_Reward", Level = 20)]
public sealed class Window_RewardScript : UIWindow
{
    public const int WindowId = 9101;

    [Child("Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Stage")] private readonly RewardStage stage = null!;
    [Child("Continue")] private readonly GameButton proceed = null!;

    private Param shown;

    /// <summary>The back key does what the button does, which first shows all rewards at once.</summary>
    public override bool IsAutoClose => false;

    public override void OnBack() => Continue();

    protected override void OnInit() => proceed.Clicked += Continue;

    protected override void OnData()
    {
        shown = (Param)Data!;
        if (WindowManager.IsOpen(Id)) Reveal();
    }

    protected override void OnLaterOpen()
    {
        base.OnLaterOpen();
        SoundManager.Instance.PlaySound(SoundType.MUSIC_Win);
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
        stage.Reveal(shown.Rewards ?? []);
    }

    private void Continue() => stage.Box.Leave(Close);

    public record struct Param(List<DBonus> Rewards, string? TitleKey = null, Action? Closed = null);
}
