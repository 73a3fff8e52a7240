namespace Tessaroon.Client;

/// <summary>
/// In development builds: F3 shows the messages, F4 opens and closes the debug panel, Ctrl+R makes the open windows anew.
/// </summary>
public sealed class DebugTools : Component
{
    private DeveloperKeys? keys;
    private bool reloadAsked;

    public DebugPanel Panel { get; } = new();

    /// <summary>The panel opens as soon as there are windows to list.</summary>
    public bool OpensPanel { get; set; }

    /// <summary>Only a development build has the tools.</summary>
    public static bool AreInstalled => Stage.FindAll<DebugTools>().Count > 0;

    public static DebugTools Install() =>
        Stage.FindAll<DebugTools>().FirstOrDefault() ?? new SceneObject(nameof(DebugTools)).Add<DebugTools>();

    /// <summary>Opens windows and screens of a booted shell one after the other, each named by its id or its name.</summary>
    /// <returns>False, with a line in the log, when one is not registered or does not load.</returns>
    public static bool ShowWindows(IEnumerable<string> names)
    {
        Install();
        WindowScenes.ShowBackdrop();
        foreach (var name in names)
        {
            if (WindowRegistry.Find(name) is not { Id: var id })
            {
                var near = DebugEntry.All().Where(entry => entry.Id is not null && entry.Matches(name)).Take(6);
                var hint = string.Join(", ", near.Select(entry => $"{entry.Id} {entry.Name}"));
                Log.Error($"There is no window '{name}'. " + (hint == "" ? "--debug lists all." : $"Did you mean {hint}?"));
                return false;
            }

            if (WindowScenes.NavigatorOf(id).ShowWindowNow(id) is not { IsLoaded: true }) return false;
        }

        return true;
    }

    protected override void OnAwake()
    {
        keys = DeveloperKeys.Install();
        keys.ReloadAsked += OnReloadAsked;
        keys.Offer<MessagePanel>(Key.F3);
    }

    protected override void OnDestroy() => keys?.ReloadAsked -= OnReloadAsked;

    // Late, so that the pump has had its turn, and still before anything is drawn.
    protected override void OnLateFrame()
    {
        if (!WindowManager.HasWindow(WindowType.WINDOW_START)) return;
        if (reloadAsked) Reload();
        if (Panel.IsShown && (Input.WasPressed(Key.F4) || Input.WasPressed(Key.Escape))) Panel.Hide(dispose: false);
        else if (Panel.IsShown) Panel.KeepFocus();
        else if (OpensPanel || Input.WasPressed(Key.F4)) Panel.Open();
        reloadAsked = false;
        OpensPanel = false;
    }

    [DebugAction("Close all windows")]
    private static void CloseAll() => WindowManager.HideAllWindow();

    private void OnReloadAsked() => reloadAsked = true;

    private void Reload()
    {
        ConfFact.ReloadConfig();
        ResourcesManager.instance.ReloadContent();
        ScreenManager.Navigator.Rebuild();
        WindowManager.Navigator.Rebuild();
        OpensPanel |= Panel.IsShown;
        Panel.Dispose();
    }
}
