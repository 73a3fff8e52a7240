namespace Tessaroon.Client;

/// <summary>The battle screen. It plays the fight that <see cref="BattleServerModel"/> holds, each on a fresh copy of its field.</summary>
[Window(ScreenType.BATTLE_SCREEN, GameUINames.Battle_Screen_Battle)]
public sealed class Screen_Battle : UIScreen
{
    [Child("Blank")] private readonly SceneObject blank = null!;

    /// <summary>Null while no fight is shown.</summary>
    public static FightDirector? Director => (ScreenManager.GetScreen(ScreenType.BATTLE_SCREEN) as Screen_Battle)?.Playing;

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

    private void Begin()
    {
        if (BattleServerModel.Instance.Fight is not { } fight || Playing?.Fight == fight) return;
        Playing?.SceneObject.DestroyNow();
        var copy = blank.Copy(ViewRoot!.Transform);
        copy.Name = "Field";

        // The root of this screen is smaller than the canvas, and the field covers all of it.
        copy.Transform.Place(new(0.5f), new(0.5f), new(0.5f), default, ViewRoot.Transform.Parent!.Size);
        copy.Active = true;
        Playing = copy.Add(new FightDirector(fight));
    }
}
