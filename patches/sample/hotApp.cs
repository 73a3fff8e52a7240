using SamplePatch;

namespace hot;

/// <summary>The entry of a patch. The game finds it by this name.</summary>
public sealed class hotApp
{
    /// <summary>The classes whose marks count.</summary>
    public List<string> GetTypeNeedFixed() => [typeof(BagPatch).FullName!];

    public void Init() => WindowManager.RegistWindow<NewsWindow>(
        NewsWindow.WindowId, NewsWindow.Template, NewsWindow.Template, hasModal: true, windowLevel: 3);

    public void ReleaseAll() => WindowManager.UnRegistWindow(NewsWindow.WindowId);
}
