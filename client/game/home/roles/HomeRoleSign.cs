namespace Tessaroon.Client;

/// <summary>The sign over a group of heroes, which leads to the group's fight.</summary>
public sealed partial class HomeRoleSign
{
    private readonly SceneObject zombieGo;
    private readonly HomeZombieSignComponent sign;

    public HomeRoleSign(Transform containerTf, int groupId, int[] pos, int levelId)
    {
        zombieGo = HomeZombieSign.CreateView(containerTf, $"HomeRole_SignGroup_{groupId}", pos);
        sign = zombieGo.GetOrAdd<HomeZombieSignComponent>();
        sign.SetData(groupId);
        sign.OwnLevelId = levelId;
    }

    public void Dispose() => zombieGo.Destroy();

    /// <summary>Empty, like <see cref="ReloadZombie"/>, for a patch whose sign has something to end or to load.</summary>
    public void OnClose()
    {
    }
}
