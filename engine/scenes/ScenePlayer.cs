namespace Tessaroon.Engine;

/// <summary>Shows one scene at a time on the running host, or the browser that lists them.</summary>
public sealed class ScenePlayer(SceneCatalogue catalogue, IAssetSource assets)
{
    private Transform[]? rootsBefore;

    /// <summary>False, with a line in the log, when there is no such scene or it fails.</summary>
    public bool Show(string name)
    {
        if (catalogue.Find(name) is { } scene) return Play(name, scene);
        EngineLog.Error(ContentError.Unknown("scene", name, catalogue.Names).Message);
        return false;
    }

    public void ShowBrowser() => Close();

    /// <summary>Takes away whatever the scene has put on the stage.</summary>
    public void Close()
    {
        if (rootsBefore is null) return;
        foreach (var root in Stage.Roots.ToArray().Except(rootsBefore)) root.SceneObject.DestroyNow();
        rootsBefore = null;
    }

    private bool Play(string name, Action<SceneContext> scene)
    {
        Close();
        rootsBefore = Stage.Roots.ToArray();
        try
        {
            scene(new(assets, new SceneObject("Scene")));
            return true;
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"The scene '{name}'", exception);
            return false;
        }
    }
}
