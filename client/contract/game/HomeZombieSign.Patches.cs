namespace Tessaroon.Client;

public sealed partial class HomeZombieSign
{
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

    public void OnZombieClick(SceneObject obj) => zombieGo.Get<HomeZombieSignComponent>()?.OpenFight();
}
