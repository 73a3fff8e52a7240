namespace Tessaroon.Client;

/// <summary>Places groups of heroes in the city and sets them walking. They are gone when the city closes.</summary>
public sealed class HomeRoleMgr(SceneObject container)
{
    private readonly Dictionary<int, List<HomeRole>> homeRoleDict = [];
    private readonly Dictionary<int, HomeRoleSign> homeRoleSignDict = [];

    public void OnOpen()
    {
        RunTimer.Instance.OnUpdate -= OnUpdate;
        RunTimer.Instance.AddUpdate(OnUpdate, container);
    }

    public void OnClose()
    {
        RunTimer.Instance.OnUpdate -= OnUpdate;
        foreach (var sign in homeRoleSignDict.Values) sign.OnClose();
        Dispose();
    }

    public void Dispose()
    {
        homeRoleDict.Clear();
        homeRoleSignDict.Clear();
        if (container.IsAlive) EngineUtil.ClearChildrenImmediate(container.Transform);
    }

    /// <summary>A group that is there already begins anew.</summary>
    public void CreateRole(int groupId)
    {
        if (ConfHeroCityMove.Get(groupId) is not { } row) return;
        DestoryHomeRole(groupId);
        if (row.levelId > 0) homeRoleSignDict[groupId] = new(container.Transform, groupId, row.battlePos, row.levelId);
        var roles = homeRoleDict[groupId] = [];
        foreach (var (i, hero) in row.heroId.Index())
        {
            if (ConfHeroPath.Get(row.routePosDic[i]) is { } path)
                roles.Add(new(container.Transform, path, hero, i, row.heroSize[i], row.heroFace[i], groupId));
            else Log.Error($"{hero} has no route {row.routePosDic[i]}");
        }
    }

    /// <param name="status">1 makes the group rest at the path point <paramref name="index"/>; any other value makes it walk.</param>
    public void SetRoleStatus(int key, int status, int index, int dir)
    {
        if (!homeRoleDict.TryGetValue(key, out var roles)) return;
        foreach (var role in roles) role.SetRoleStatue(status == (int)RoleStatus.Idle ? RoleStatus.Idle : RoleStatus.Walk, index, dir);
    }

    public void DestoryHomeRole(int groupId)
    {
        if (homeRoleSignDict.Remove(groupId, out var sign)) sign.Dispose();
        if (!homeRoleDict.Remove(groupId, out var roles)) return;
        foreach (var role in roles) role.Dispose();
    }

    public void OnUpdate()
    {
        foreach (var roles in homeRoleDict.Values)
        {
            foreach (var role in roles)
            {
                if (role.View.ActiveInHierarchy) role.OnUpdate(RunTimer.DeltaTime);
            }
        }
    }
}
