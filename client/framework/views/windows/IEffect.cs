namespace Tessaroon.Client;

/// <summary>How a window comes and goes.</summary>
public interface IEffect
{
    void Show(SceneObject target, Action? onComplete, params object[] args);

    void Hide(SceneObject target, Action? onComplete, params object[] args);
}
