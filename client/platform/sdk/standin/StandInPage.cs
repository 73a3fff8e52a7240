namespace Tessaroon.Client;

/// <summary>A page of the stand-in SDK that ends in exactly one answer, however it is left.</summary>
public abstract class StandInPage : Component
{
    private bool hasEnded;

    /// <summary>For the back key. True if there was a page to take it.</summary>
    internal static bool LeaveTop()
    {
        var top = Stage.FindAll<StandInPage>().LastOrDefault();
        top?.Leave();
        return top is not null;
    }

    /// <summary>Null if the template does not load.</summary>
    protected static T? Make<T>(string template) where T : StandInPage
    {
        var page = ResourcesManager.instance.Load<SceneObject>(AssetNames.Views + template)?.Copy(LayerManager.UIRootObject!.Transform);
        if (page?.Get<T>() is not { } made) return null;
        page.Bind(made);
        return made;
    }

    protected abstract void Leave();

    protected void End(Action answer)
    {
        if (hasEnded) return;
        hasEnded = true;
        SceneObject.Destroy();
        answer();
    }
}
