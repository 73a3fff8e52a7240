namespace Tessaroon.Client;

/// <summary>A window above the war map. It goes when the player leaves the alliance. Its tabs, if it has any, each show a page.</summary>
public abstract class WarWindow : AllianceSideWindow
{
    [Child("GameButton_Ok")] private readonly GameButton okButton = null!;
    [Child("Rect_Top/Toggle_Menu/Content", Optional = true)] private readonly Toggle[]? tabs = null;
    [Child("Rect_Content")] private readonly SceneObject[] pages = null!;

    protected static AllianceWarInfo War => Model.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    protected override bool IsForMembers => true;

    protected override void OnInit()
    {
        base.OnInit();
        okButton.Clicked += GoBack;
        foreach (var (tab, page) in (tabs ?? []).Zip(pages)) tab.Changed += isOn => page.Active = isOn;
    }

    // The map opens it without a way back.
    protected override void GoBack() => Close();
}
