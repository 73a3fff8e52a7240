/*
 * Gives components short access to their object's active flag, sibling position and named
 * children, and turns waking into the overridable OnInit, which no longer runs if a subclass
 * overrides OnAwake without calling the base.
 */
namespace Tessaroon.Client;

/// <summary>A base for components that look up their children by name.</summary>
public class SkinAbleBehaviour : Component
{
    [NotCopied]
    public bool IsActive { get => SceneObject.Active; set => SceneObject.Active = value; }

    [NotCopied]
    public virtual int Depth { get => Transform.SiblingIndex; set => Transform.SiblingIndex = value; }

    public T? SearchChildComponent<T>(string childName) where T : class => SceneObjectUtil.FindChildComponent<T>(SceneObject, childName);

    public T? SearchComponent<T>() where T : class => Get<T>();

    protected virtual void OnInit()
    {
    }

    protected override void OnAwake() => OnInit();
}
