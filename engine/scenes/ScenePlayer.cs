namespace Tessaroon.Engine;

/// <summary>
/// Shows one scene at a time on the running host, or the browser that lists them. Escape and the close button of a scene's window
/// lead back: to the scene that bears the name of its group, or else to the browser.
/// </summary>
public sealed class ScenePlayer
{
    private const string CloseButton = "Window/Close";

    private readonly IAssetSource assets;
    private readonly SceneBrowser browser;
    private Transform[]? rootsBefore;

    public ScenePlayer(SceneCatalogue catalogue, IAssetSource assets)
    {
        Catalogue = catalogue;
        this.assets = assets;
        browser = new(catalogue.Names, name => Show(name));
        DeveloperKeys.Install().ReloadAsked += Reload;
    }

    /// <summary>A scene's objects are gone: whatever it has left outside of them can go too.</summary>
    public static event Action? Closed;

    public SceneCatalogue Catalogue { get; }

    /// <summary>Null while the browser is shown, or nothing.</summary>
    public string? Current { get; private set; }

    /// <summary>False, with a line in the log, when there is no such scene or it fails.</summary>
    public bool Show(string name) => Catalogue.Find(name) is { } scene && Play(name, scene);

    public void ShowBrowser() => Play(null, browser.Show);

    /// <summary>Takes away whatever the scene has put on the stage.</summary>
    public void Close()
    {
        if (rootsBefore is null) return;
        foreach (var root in Stage.Roots.ToArray().Except(rootsBefore)) root.SceneObject.DestroyNow();
        rootsBefore = null;
        Current = null;
        Time.Scale = 1;
        Closed.Raise();
    }

    private void GoBack()
    {
        if (Current is not null && Catalogue.FrontOf(Current) is { } front) Show(front);
        else ShowBrowser();
    }

    private void Reload()
    {
        if (rootsBefore is null) return;
        var shown = Current;
        Close();
        (assets as FolderAssets)?.Reload();
        if (shown is null) ShowBrowser();
        else Show(shown);
    }

    private bool Play(string? name, Action<SceneContext> scene)
    {
        Close();
        rootsBefore = Stage.Roots.ToArray();
        Current = name;
        Markup.Pictures = assets.Picture;
        Markup.Styles = ViewTheme.Of(assets).Styles;
        var root = new SceneObject("Scene");
        root.Add<HitTester>();
        if (name is not null) root.Add(new WayBack(GoBack));
        try
        {
            scene(new(this, assets, root));
            foreach (var view in root.Transform.Children)
                view.SceneObject.Find<Button>(CloseButton)?.Clicked += () => MainThread.Post(root, GoBack);
            return true;
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"The scene '{name ?? "browser"}'", exception);
            return false;
        }
    }

    private sealed class WayBack(Action leave) : Component
    {
        protected override void OnLateFrame()
        {
            if (Input.BackPressed) leave();
        }
    }
}
