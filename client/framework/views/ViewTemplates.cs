namespace Tessaroon.Client;

/// <summary>Where views get their templates from.</summary>
internal static class ViewTemplates
{
    public static SceneObject? Load(string path) => ResourcesManager.instance.Load<SceneObject>(path);

    public static void LoadAsync(string path, IOwner owner, Action<SceneObject?> done) => MainThread.Post(owner, () => done(Load(path)));
}
