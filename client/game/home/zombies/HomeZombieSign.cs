/*
 * Makes the view of a sign and gives its component the area id, with which a tap finds the fight.
 * Dispose only hides the view, so OnOpen can bring it back.
 */
namespace Tessaroon.Client;

/// <summary>The sign over a held area, which leads to the fight for it.</summary>
public sealed partial class HomeZombieSign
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

    internal static SceneObject CreateView(Transform containerTf, string name, int[] pos)
    {
        var view = EngineUtil.CreateObject(ResourcePath.GetUITemplatePath(Template), containerTf) ?? new(Template, containerTf);
        view.Name = name;
        // Takes the first two numbers as x and y; with fewer, or null, the sign stands at the
        // container's origin.
        view.Transform.LocalPosition = pos is [var x, var y, ..] ? new(x, y) : default;
        return view;
    }
}
