namespace Tessaroon.Client;

/// <summary>The sign over a group of heroes, which leads to the group's fight.</summary>
public sealed class HomeRoleSign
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

    public void OnOpen() => zombieGo.Active = true;

    public void Dispose() => zombieGo.Destroy();

    /// <summary>Empty, like <see cref="ReloadZombie"/>, for a patch whose sign has something to end or to load.</summary>
    public void OnClose()
    {
    }

    public void ReloadZombie()
    {
    }

    /// <summary>Lets the picture answer plain clicks by itself, without the rules of a map element.</summary>
    public void SetClickEvent()
    {
        if (zombieGo.Find("npcImage") is { } picture) UIEventListener.Get(picture).onClick = OnZombieClick;
    }

    public void OnZombieClick(SceneObject obj) => sign.OpenFight();
}
