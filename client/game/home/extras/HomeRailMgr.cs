namespace Tessaroon.Client;

/// <summary>Shows the rails that belong to the areas won.</summary>
public sealed class HomeRailMgr(SceneObject container) : IOwner
{
    private Dictionary<string, SceneObject>? _allRailDict;

    public bool IsDestroyed => container.IsDestroyed;

    public void OnOpen()
    {
        NotificationManager.Instance.Add(ApplicationCMD.SET_GRID_LOCK, SetGridRailShow);
        SetGridRailShow();
    }

    public void OnClose()
    {
        NotificationManager.Instance.Remove(ApplicationCMD.SET_GRID_LOCK, SetGridRailShow);
        foreach (var piece in container.Transform.Children) piece.SceneObject.Active = false;
    }

    /// <summary>The line ends at the first area that is still held, whatever has been won beyond it.</summary>
    public void SetGridRailShow()
    {
        var freed = 0;
        while (freed < HomeGridLockModel.Instance.UnlockArea && HomeGridMonsterModel.Instance.GetZombieTimes(freed + 1) > 0) freed++;
        var laid = ConfRailShow.Get(freed)?.railId ?? [];
        foreach (var (name, piece) in _allRailDict ?? GetAllRailItem()) piece.Active = laid.Contains(name);
    }

    public Dictionary<string, SceneObject> GetAllRailItem() =>
        _allRailDict = container.Transform.Children.ToArray().ToDictionary(piece => piece.SceneObject.Name, piece => piece.SceneObject);
}
