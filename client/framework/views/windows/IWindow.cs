namespace Tessaroon.Client;

/// <summary>A view that a navigator opens and closes.</summary>
public interface IWindow : IView
{
    IEffect? Effect { get; set; }

    /// <summary>A gate before each opening: it answers, at once or later, whether the window is to be shown.</summary>
    Action<Action<bool>, object?>? PrepareAction { get; set; }

    bool HasLoadingState { get; set; }
    bool IsOpen { get; }

    /// <summary>Whether the back key closes it.</summary>
    bool IsAutoClose { get; }

    void Load(string resourceId, string resourcePath, Action<IWindow>? onComplete, Action<float, string>? onProgress, bool isAsync);

    void Prepare(Action<bool> onComplete, object? data);

    /// <param name="align">Windows ignore it: their template says where they stand.</param>
    void Show(Transform? parent, object? data, AlignType align, Action<IWindow>? onOpen, Action<IWindow>? onClose);

    void PreInit(Transform? parent, object? data, AlignType align, Action<IWindow>? onOpen, Action<IWindow>? onClose);

    void OnBack();
}
