namespace Tessaroon.Client;

/// <summary>Asks for the player's name. The window calls <see cref="GuideManager.Next"/> when it has one.</summary>
internal sealed class NamingStep : GuideStep
{
    private const string Scene = nameof(IconType.UI_guide_scene_step_002);

    public NamingStep(ConfGuideClient row, Window_GuideMask mask)
        : base(row, mask) => WindowManager.ShowWindow(WindowType.Window_SetName, new Window_SetNameScript.Param(IconName: Scene));

    public override void Update() => IsPlayersTurn = WindowManager.IsOpen(WindowType.Window_SetName);

    public override void End() => WindowManager.HideWindow(WindowType.Window_SetName);
}
