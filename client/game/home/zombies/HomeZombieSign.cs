namespace Tessaroon.Client;

/// <summary>The sign over a held area, which leads to the fight for it.</summary>
public sealed class HomeZombieSign
{
    private const string Template = "Home/HomeZombieSign";

    private readonly SceneObject zombieGo;

    public HomeZombieSign(Transform containerTf, int areaId, int[] pos)
    {
        zombieGo = CreateView(containerTf, $"HomeZombieSign_Area_{areaId}", pos);
        zombieGo.GetOrAdd<HomeZombieSignComponent>().SetData(areaId);
    }

    public void OnOpen() => zombieGo.Active = true;

    public void Dispose() => zombieGo.Active = false;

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

    internal static SceneObject CreateView(Transform containerTf, string name, int[] pos)
    {
        var view = EngineUtil.CreateObject(ResourcePath.GetUITemplatePath(Template), containerTf) ?? new(Template, containerTf);
        view.Name = name;
        view.Transform.LocalPosition = pos is [var x, var y, ..] ? new(x, y) : default;
        return view;
    }
}
