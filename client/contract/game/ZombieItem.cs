namespace Tessaroon.Client;

/// <summary>A place for the model of a sleepwalker, which a patch may fill and give a meaning.</summary>
[View("Window_Hero/ZombieItem")]
public sealed class ZombieItem : Component
{
    [Child("Model")] private readonly Transform Rect_ModelParent = null!;
    [Child(".")] private readonly GameButton npcGroupClick = null!;

    public void SetData()
    {
        npcGroupClick.ClearAllListener();
        npcGroupClick.AddListener(_ => OnZombieClick(npcGroupClick.SceneObject));
    }

    public void SetZombieSpin()
    {
        EngineUtil.DestoryAllChild(Rect_ModelParent);
        Rect_ModelParent.LocalPosition = Vector2.One;
    }

    public void OnZombieClick(SceneObject obj) { }
}
