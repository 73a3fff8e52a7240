namespace Tessaroon.Client;

/// <summary>Shows its level and its rules. Higher levels are smaller, so that covering can be seen.</summary>
[View(Template)]
public sealed class PlainWindow : UIWindow
{
    public const string Template = "Developer/PlainWindow";

    [Child("Window")] private readonly Transform frame = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Close")] private readonly Button close = null!;
    [Child("Window/Facts/Name")] private readonly Text name = null!;
    [Child("Window/Facts/Level")] private readonly Text level = null!;
    [Child("Window/Facts/Rules")] private readonly Text rules = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        close.Clicked += Close;
        name.Value = ResourceId;
        title.Value = $"Window {Id}";
    }

    protected override void OnData()
    {
        if (WindowManager.GetWindowData(Id) is not { } record) return;
        frame.Size = record.Level switch
        {
            <= 1 => new(1030, 1560),
            2 => new(940, 1120),
            3 => new(860, 820),
            4 => new(800, 660),
            _ => new(740, 580),
        };
        level.Value = $"Level {record.Level}";
        rules.Value = record switch
        {
            { HasModal: true, ModalAutoHide: true } => "Escape or a tap beside it\ncloses this window.",
            { HasModal: true } => "Escape closes this window.\nTaps beside it do nothing.",
            { ManualCloseOnly: true } => "Escape closes this window.\nNo other window hides it.",
            _ => "Escape closes this window.\nTaps beside it go through.",
        };
    }
}
