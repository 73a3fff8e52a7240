namespace Tessaroon.Client;

public partial class UIView
{
    private Action<IView>? onComplete;
    private Lifetime? pendingLoad;

    /// <summary>Set while the template is loaded before the player has asked for the view.</summary>
    internal bool IsLoadedAhead { get; set; }

    /// <summary>Does nothing for a loaded view. The callback also comes when the template is missing: ask <see cref="IsLoaded"/>.</summary>
    /// <param name="resourcePath">Below the folder of views: "Window_Bag/Window_Bag".</param>
    /// <param name="onComplete">Takes the place of the callback of a load that is still on its way.</param>
    public void Load(string? resourcePath, Action<IView>? onComplete = null, Action<float, string>? onProgress = null, bool isAsync = false)
    {
        if (resourcePath is null || IsLoaded) return;
        CancelLoad();
        root = null;
        IsDisposed = false;
        this.onComplete = onComplete;
        var path = ResourceUrl = ResourcePath.GetUITemplatePath(resourcePath);
        if (isAsync)
        {
            AssetManager.Instance.LoadOneAssetItemAsyncWithPathAndExt<SceneObject>(
                path, AssetNames.TemplateExtension, item => OnLoaded(item.Obj as SceneObject), pendingLoad = new(),
                IsLoadedAhead ? LoadPriority.eLow : LoadPriority.eNormal);
        }
        else
        {
            OnLoaded(AssetManager.Instance.LoadOneAssetItemWithPathAndExt<SceneObject>(path, AssetNames.TemplateExtension));
        }
    }

    private void OnLoaded(SceneObject? template)
    {
        var done = onComplete;
        CancelLoad();
        if (template.IsAlive) ViewRoot = template.CopyOffStage();
        else Log.Error($"UIView load error: {ResourceUrl}");
        done.Raise(this);
    }

    private void CancelLoad()
    {
        pendingLoad?.End();
        pendingLoad = null;
        onComplete = null;
    }
}
