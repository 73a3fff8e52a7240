namespace Tessaroon.Client;

/// <summary>The battle screen. It plays the fight that <see cref="BattleServerModel"/> holds, each on a fresh copy of its field.</summary>
[Window(ScreenType.BATTLE_SCREEN, GameUINames.Battle_Screen_Battle)]
public sealed class Screen_Battle : UIScreen
{
    [Child("Blank")] private readonly SceneObject blank = null!;

    /// <summary>Laid out backstage, where it waits for its turn.</summary>
    private FightDirector? coming;

    /// <summary>Null while no fight is shown.</summary>
    public static FightDirector? Director => (ScreenManager.GetScreen(ScreenType.BATTLE_SCREEN) as Screen_Battle)?.Playing;

    /// <summary>The next fight's field can be drawn whole.</summary>
    internal override bool IsReadyToShow => coming is not { IsAlive: true, IsReadyToShow: false };

    private FightDirector? Playing { get => field.IsAlive ? field : null; set; }

    public override void OnBack() => Playing?.TogglePause();

    // When one fight follows another, the screen stays open and only gets new data.
    protected override void OnData()
    {
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Host.Current.KeepsScreenOn = true;
        Begin();
    }

    protected override void OnClose()
    {
        // Closing the screen during a fight counts as leaving the fight.
        if (Playing?.Fight == BattleServerModel.Instance.Fight) Playing?.End();
        Playing?.SceneObject.DestroyNow();
        Host.Current.KeepsScreenOn = false;
        base.OnClose();
    }

    protected override void OnAwaited(object? data) => LayOut();

    protected override void OnDispose()
    {
        if (coming.IsAlive) coming.SceneObject.DestroyNow();
    }

    private void Begin()
    {
        if (BattleServerModel.Instance.Fight is not { } fight || Playing?.Fight == fight) return;
        Playing?.SceneObject.DestroyNow();
        LayOut();
        var field = coming!.Transform;
        field.SetParent(ViewRoot!.Transform);

        // The root of this screen is smaller than the canvas, and the field covers all of it.
        field.Place(new(0.5f), new(0.5f), new(0.5f), default, ViewRoot.Transform.Parent!.Size);
        Playing = coming;
        coming = null;
        Playing.Enabled = true;
    }

    private void LayOut()
    {
        if (BattleServerModel.Instance.Fight is not { } fight || (coming.IsAlive && coming.Fight == fight)) return;
        if (coming.IsAlive) coming.SceneObject.DestroyNow();
        var field = blank.Copy(Backstage.Floor);
        field.Name = "Field";
        field.Active = true;
        coming = field.Add(new FightDirector(fight) { Enabled = false });
    }
}
