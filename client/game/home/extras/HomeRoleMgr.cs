namespace Tessaroon.Client;

/// <summary>Places groups of heroes in the city and sets them walking.</summary>
public sealed class HomeRoleMgr
{
    public HomeRoleMgr(SceneObject container) { }

    public void OnOpen() { }

    public void OnClose() { }

    public void Dispose() { }

    public void CreateRole(int groupId) { }

    public void SetRoleStatus(int key, int status, int index, int dir) { }

    public void DestoryHomeRole(int groupId) { }
}
