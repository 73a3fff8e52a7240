namespace Tessaroon.Client;

/// <summary>Shows a lock over each closed area, and on the next one the level that opens it.</summary>
public sealed class HomeGridLockMgr : IOwner
{
    private const int FirstLockedArea = 2;

    [Child("LockText")] private readonly Text lockText = null!;

    /// <summary>The ground of the label, which cannot be its child: that would be drawn over it.</summary>
    [Child("LockPlate")] private readonly SceneObject lockPlate = null!;

    private readonly Dictionary<int, SceneObject> lockGoDict = [];

    public HomeGridLockMgr(SceneObject nearGroup)
    {
        var locks = nearGroup.Find("GridLockPos")!;
        locks.Active = true;
        locks.Bind(this);
        for (var area = FirstLockedArea; area <= HomeGridLockModel.maxArea; area++) lockGoDict[area] = locks.Find($"GridLock{area}")!;
    }

    public bool IsDestroyed => lockText.IsDestroyed;

    public void OnOpen()
    {
        NotificationManager.Instance.Add(ApplicationCMD.SET_GRID_LOCK, SetGridLockShow);
        NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, SetGridLockShow);
        SetGridLockShow();
    }

    public void OnClose()
    {
        NotificationManager.Instance.Remove(ApplicationCMD.SET_GRID_LOCK, SetGridLockShow);
        NotificationManager.Instance.Remove(ApplicationCMD.SETTING_LANGUAGE_CHANGE, SetGridLockShow);
    }

    public void Dispose() => lockGoDict.Clear();

    public void SetGridLockShow()
    {
        var model = HomeGridLockModel.Instance;
        var nextArea = model.UnlockArea + 1;
        foreach (var (area, each) in lockGoDict) each.Active = area >= nextArea;
        lockText.SceneObject.Active = nextArea <= HomeGridLockModel.maxArea;
        lockPlate.Active = lockGoDict.TryGetValue(nextArea, out var next);
        if (next is null) return;
        lockText.Value = GameText.Of("build_ground_unlock_001", model.GetNextAreaStrongholdLevel(nextArea));
        lockPlate.Transform.WorldPosition = lockText.Transform.WorldPosition = next.Transform.WorldPosition;
    }
}
