namespace Tessaroon.Client;

/// <summary>The table of which rank may do what.</summary>
[Window(
    WindowType.Window_AllianceJurisdictionExplain, "Window_Alliance/Window_AllianceJurisdictionExplain",
    Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceJurisdictionExplainScript : AllianceSideWindow
{
    [Child("Image_Bg1/Rect_JurisdictionExplain")] private readonly SceneObject Rect_JurisdictionExplain = null!;

    protected override void OnOpen()
    {
        base.OnOpen();
        EngineUtil.ClearChildrenImmediate(Rect_JurisdictionExplain.Transform);
        foreach (var row in ConfAllianceJurisdiction.array)
        {
            AllianceJurisdictionItemScript.GetJurisdictionItem(Rect_JurisdictionExplain).InitUI(row);
        }
    }
}
