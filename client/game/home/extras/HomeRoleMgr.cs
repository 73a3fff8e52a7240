namespace Tessaroon.Client;

/// <summary>Places groups of heroes in the city and sets them walking.</summary>
public sealed class HomeRoleMgr
{
    [Placeholder] public HomeRoleMgr(SceneObject container) { }

    [Placeholder] public void OnOpen() { }

    [Placeholder] public void OnClose() { }

    [Placeholder] public void Dispose() { }

    [Placeholder] public void CreateRole(int groupId) { }

    [Placeholder] public void SetRoleStatus(int key, int status, int index, int dir) { }

    [Placeholder] public void DestoryHomeRole(int groupId) { }
}
