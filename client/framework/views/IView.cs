namespace Tessaroon.Client;

/// <summary>Something that is shown from a template.</summary>
public interface IView
{
    int Id { get; set; }
    object? Data { get; set; }
    bool IsInitialized { get; }
    bool IsLoaded { get; }
    Vector2 LocalScale { get; set; }
    Vector2 LocalPostion { get; set; }
    SceneObject? ViewRoot { get; set; }

    void Load(string? resourcePath, Action<IView>? onComplete = null, Action<float, string>? onProgress = null, bool isAsync = false);

    void Show(Transform? parent);

    void Hide(bool dispose);

    void Dispose();
}
