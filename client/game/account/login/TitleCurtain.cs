using System.Collections;

namespace Tessaroon.Client;

/// <summary>The title picture once more, over a screen that is being built. It dissolves when the screen is whole.</summary>
/// <remarks>It is kept, and with it the picture: the way back to the login window needs no loading.</remarks>
public sealed class TitleCurtain : Singleton<TitleCurtain>, ISessionState
{
    private const float Seconds = 0.4f, LongestWaitForPictures = 1.5f, Zoom = 1.12f;

    private readonly SceneObject root;
    private readonly CanvasGroup group;

    public TitleCurtain()
    {
        var template = ResourcesManager.instance.Load<SceneObject>(ResourcePath.GetUITemplatePath("Shell/TitleCurtain"));
        root = UIHelper.AddChild(LayerManager.GetLayerContainer(LayerType.EffectLayer).SceneObject, template);
        group = root.Get<CanvasGroup>()!;
        root.Active = false;
    }

    /// <summary>Something of it can still be seen.</summary>
    public static bool IsShown => Existing is { root.Active: true };

    /// <summary>What lies behind it cannot be seen or touched yet.</summary>
    public static bool IsClosed => IsShown && Instance.group.Touchable;

    public void CoverUntil(int screenId)
    {
        Remove();
        root.Active = true;
        root.Transform.Scale = Vector2.One;
        group.Alpha = 1;
        group.Touchable = true;
        group.StartRoutine(Dissolve(screenId));
    }

    public void OnSessionEnded() => Remove();

    private IEnumerator Dissolve(int screenId)
    {
        yield return Wait.NextFrame;
        yield return Wait.Until(() => ScreenManager.IsOpen(screenId) || !ScreenManager.IsActive(screenId));
        yield return Wait.Until(() => ScreenManager.GetScreen(screenId) is not ScreenHome { IsFilled: false });

        // The screen asks for its pictures and texts when it is first drawn.
        var latest = Time.Unscaled + LongestWaitForPictures;
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !MainThread.IsBusy || Time.Unscaled > latest);
        yield return Wait.NextFrame;
        Host.Current.IsLoading = false;
        group.Touchable = false;
        root.Transform.ScaleTo(Zoom, Seconds);
        group.FadeTo(0, Seconds).Eased(Ease.InOutSine).Then(Remove);
    }

    private void Remove()
    {
        Tweens.Kill(group);
        Tweens.Kill(root.Transform);
        root.Active = false;
    }
}
