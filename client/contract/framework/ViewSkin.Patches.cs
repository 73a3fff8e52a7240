/*
 * Looks up the skin's objects by key: the public methods here all pass through FindChild, and
 * those that return a live object or a component go through GetSceneObject, which filters out what
 * has been destroyed.
 */
namespace Tessaroon.Client;

public sealed partial class ViewSkin
{
    /// <summary>The object as it was stored, also when it has been destroyed since.</summary>
    public SceneObject? FindChild(string key)
    {
        // Has to come before the read, since the next line relies on needChg being there.
        CkhInit();
        return needChg!.GetValueOrDefault(key);
    }

    /// <summary>
    /// A destroyed object counts as missing, so callers get null for it just as for an unknown key.
    /// </summary>
    public SceneObject? GetSceneObject(string key) => FindChild(key) is { IsDestroyed: false } found ? found : null;

    public Component? FindChildComponent(string key, Type type) =>
        GetSceneObject(key)?.Components.ToArray().FirstOrDefault(type.IsInstanceOfType);

    public Component? GetComponent(string key, Type type) => FindChildComponent(key, type);

    public T? FindChildComponent<T>(string key) where T : class =>
        GetSceneObject(key) is { } found ? SceneObjectUtil.PartOf<T>(found) : null;

    public T? GetComponentInViewSkin<T>(string key) where T : class => FindChildComponent<T>(key);

    public void InitNeedChg(string key, out SceneObject? found) => found = GetSceneObject(key);

    public void InitNeedChg<T>(string key, out T? found) where T : class => found = FindChildComponent<T>(key);

    /// <summary>Called by name, from the cues of a clip.</summary>
    public void MessageReceiver(string text) => OnReceiveEngineMessageEvent.Raise(text);
}
