namespace Tessaroon.Client;

/// <summary>Owns the plots and the building objects of the open city.</summary>
public sealed class BuildingMgr
{
    public BuildingMgr(ScreenMoveCtl moveCtl, Transform viewRootTf) { }

    public void InitGrid(SceneObject nearGroup) { }

    public void InitBuild() { }

    public void HideScreen() { }

    public void Dispose() { }
}
