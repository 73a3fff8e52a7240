namespace Tessaroon.Client;

public sealed partial class HomeRoleSign
{
    public void OnOpen() => zombieGo.Active = true;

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
