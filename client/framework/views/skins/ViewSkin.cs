namespace Tessaroon.Client;

/// <summary>A table from keys to objects on the root of a template, which its view asks before it searches the tree.</summary>
public sealed partial class ViewSkin : Component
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
