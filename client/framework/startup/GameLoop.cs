namespace Tessaroon.Client;

/// <summary>Sets up what lasts for the whole run, and passes on when the game gains or loses the focus and when it ends.</summary>
public sealed partial class GameLoop : Singleton<GameLoop>
{
    public event Action<bool>? OnFocus;
    public event Action? OnExit;

    public bool IsInit { get; private set; }

    public void Init()
    {
        if (IsInit) return;
        IsInit = true;
        var root = PersistentRootScript.Instance;
        GameConfigManager.Read();
        ShaderManager.InitShaders();
        root.OnFocus += focused => EventHelper.Do(OnFocus, focused);
        root.OnExit += () => EventHelper.Do(OnExit);
        EventHelper.OnException = EventHelper.WriteToLog;
        LanguageManager.Instance.Init();
    }
}
