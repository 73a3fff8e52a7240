namespace Tessaroon.Client;

/// <summary>Stands on the object that lasts for the whole run and carries the components and routines that must do so too.</summary>
public sealed class PersistentRootScript : Component, IAppListener
{
    public event Action<bool>? OnFocus;
    public event Action? OnExit;

    /// <summary>Made once: while the game ends it is a destroyed component, never a second one.</summary>
    public static PersistentRootScript Instance =>
        Singleton<PersistentRootScript>.Existing ?? new SceneObject("PersistentRoot").Add(Singleton<PersistentRootScript>.Instance);

    /// <summary>There is nothing to do: the first use of <see cref="Instance"/> makes the object.</summary>
    public static void Init() { }

    public void OnAppFocus(bool focused) => EventHelper.Do(OnFocus, focused);

    protected override void OnDestroy() => EventHelper.Do(OnExit);
}
