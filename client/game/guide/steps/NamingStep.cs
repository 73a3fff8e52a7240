namespace Tessaroon.Client;

/// <summary>Asks for the player's name. The window calls <see cref="GuideManager.Next"/> when it has one.</summary>
internal sealed class NamingStep : GuideStep
{
    private const string Scene = nameof(IconType.UI_guide_scene_step_002);

    private readonly Window_GuideDialog dialog;

    public NamingStep(ConfGuideClient row, Window_GuideMask mask, Window_GuideDialog dialog)
        : base(row, mask)
    {
        this.dialog = dialog;
        WindowManager.ShowWindow(WindowType.Window_SetName, new Window_SetNameScript.Param(IconName: Scene));
    }

    /// <summary>Until the window is open, a tap still reaches the picture of the dialog.</summary>
    public override bool TakesNext => IsPlayersTurn;

    /// <summary>The dialog and its picture stay until the window is open, which has the same picture behind it.</summary>
    public override void Update()
    {
        var isOpen = WindowManager.IsOpen(WindowType.Window_SetName);
        if (isOpen && !IsPlayersTurn) dialog.Close();
        IsPlayersTurn = isOpen;
    }

    public override void End()
    {
        dialog.Close();
        WindowManager.HideWindow(WindowType.Window_SetName);
    }
}
