namespace Tessaroon.Client;

/// <summary>A table from keys to objects on the root of a template, which its view asks before it searches the tree.</summary>
public sealed class ViewSkin : Component
{
    /// <summary>Free for a patch.</summary>
    public object? bindData;

    public string genFilePath = "";
    public List<Data>? needChgList;

    private Dictionary<string, SceneObject?>? needChg;

    public event Action<string>? OnReceiveEngineMessageEvent;
    public event Action? OnDestoryEvent;

    /// <summary>Every frame while the skin is running.</summary>
    public event Action? OnUpdateEvent;

    public event Action? OnFixedUpdateEvent;

    /// <exception cref="ArgumentException">A key stands twice.</exception>
    public void CkhInit() => needChg ??= needChgList?.ToDictionary(entry => entry.Key, entry => entry.Value) ?? [];

    public void ClearData()
    {
        needChg = null;
        needChgList = null;
    }

    /// <summary>The object as it was stored, also when it has been destroyed since.</summary>
    public SceneObject? FindChild(string key)
    {
        CkhInit();
        return needChg!.GetValueOrDefault(key);
    }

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

    protected override void OnAwake() => CkhInit();

    protected override void OnFrame() => OnUpdateEvent.Raise();

    protected override void OnFixedStep() => OnFixedUpdateEvent.Raise();

    protected override void OnDestroy()
    {
        OnDestoryEvent.Raise();
        OnDestoryEvent = null;
    }

    /// <summary>One entry of the table.</summary>
    public sealed class Data
    {
        public string Key = "";
        public SceneObject? Value;
        public string type = "";
    }
}
