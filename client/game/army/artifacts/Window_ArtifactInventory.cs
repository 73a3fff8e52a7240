namespace Tessaroon.Client;

/// <summary>All artifacts, those in teams first. What is new keeps its mark until the window closes.</summary>
[Window(WindowType.Window_ArtifactInventory, "Window_Artifact/Window_ArtifactInventory", Modal = true)]
public sealed class Window_ArtifactInventory : UIWindow
{
    private const string SavedOrder = "saveArtifactListTypeName";

    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Count/Text")] private readonly Text count = null!;
    [Child("Window/Sort")] private readonly SortMenu sortMenu = null!;
    [Child("Window/List")] private readonly ScrollViewLoop grid = null!;
    [Child("Window/Empty")] private readonly SceneObject empty = null!;

    protected override void OnInit()
    {
        close.Clicked += Close;
        sortMenu.Offer(ArtifactOrder.Names, order =>
        {
            CommonUtil.SetArtifactSortType(SavedOrder, (ArtifactSortType)order);
            Fill(fromTop: true);
        });
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCEquipmentUpdate, () => Fill(fromTop: false));
        Fill(fromTop: true);
    }

    protected override void OnClose()
    {
        base.OnClose();
        if (!ArtifactModel.Instance.GetArtifactDatas().Exists(artifact => artifact.IsNew)) return;
        ArtifactModel.Instance.ClearNewState();
        CommonUtil.ClearRedPoint(RedDotType.Artifacts);
    }

    private void Fill(bool fromTop)
    {
        var order = CommonUtil.GetArtifactSortType(SavedOrder);
        var artifacts = ArtifactOrder.Sorted(ArtifactModel.Instance.GetArtifactDatas(), order);
        sortMenu.Show((int)order);
        count.Value = NumHelper.ToNumberString(artifacts.Count);
        empty.Active = artifacts.Count == 0;
        grid.Show<ArtifactData, ArtifactItemForBagScript>(
            artifacts, ArtifactItemForBagScript.Template,
            (cell, artifact) => cell.SetData(artifact, () => Window_ArtifactInfoScript.OpenToGrow(artifact)), fromTop);
    }
}
