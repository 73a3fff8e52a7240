namespace Tessaroon.Client;

/// <summary>Fades the screen to black and back, to cover a change of screen. While it shows, nothing under it can be tapped.</summary>
[View(Template)]
public sealed partial class BlackTransitionsManager : Singleton<BlackTransitionsManager>
{
    private const string Template = "Guide/BlackTransitions";
    private const float LongestWaitForPictures = 1.5f, Moment = 0.02f;

    /// <summary>How dark the old picture turns while it waits for the new screen, which shows that the tap has counted.</summary>
    private const float Dimmed = 0.25f, DimSeconds = 0.1f;

    private readonly SceneObject overlay;
    [Child("Image")] private readonly Image mask = null!;
    private Tween? fade;
    private Action? whenHidden;

    public BlackTransitionsManager()
    {
        var template = ResourcesManager.instance.Load<SceneObject>(ResourcePath.GetUITemplatePath(Template));
        overlay = UIHelper.AddChild(LayerManager.GetLayerContainer(LayerType.GuideLayer).SceneObject, template);
        overlay.Bind(this);
        overlay.Active = false;
    }

    /// <summary>From the tap that leads to another screen until that one is seen.</summary>
    public static bool IsChangingScreen => Existing is { State: not TransitionsState.None };

    /// <summary>The picture is still that of the screen that is about to go.</summary>
    public static bool IsLeavingScreen => Existing is { State: TransitionsState.Showing };

    public TransitionsState State { get; set; }

    /// <summary>For a view that is about to appear: it comes with all its pictures. Behind the black nobody sees it come.</summary>
    public static void AwaitPictures()
    {
        if (!IsChangingScreen) Atlas.AwaitAll();
    }

    /// <param name="isReady">Asked in each frame until it is true. Meanwhile the old picture stays, a little darker.</param>
    public void ShowBlack(Action? showCallback, float duration, int sortingOrder, Func<bool> isReady)
    {
        if (State != TransitionsState.None)
        {
            EngineLog.Warning($"重复显示黑屏,State ={State}");
            return;
        }

        overlay.Active = true;
        overlay.Get<Canvas>()!.Order = sortingOrder;
        mask.Colour = mask.Colour.WithAlpha(0);
        if (isReady())
        {
            Darken();
            return;
        }

        Fade(Dimmed, DimSeconds, TransitionsState.Showing, static () => { });
        DelayedCalls.Add(this, Moment, Await);

        void Await()
        {
            if (isReady()) Darken();
            else DelayedCalls.Add(this, Moment, Await);
        }

        void Darken() => Fade(1, duration, TransitionsState.Showing, () =>
        {
            State = TransitionsState.Open;
            EventHelper.Do(showCallback);
        });
    }

    /// <summary>Takes over from whatever fade runs. A second call restarts the delay, and both callers hear of the end.</summary>
    public void HideBlack(Action? hideCallback, float delay, float duration)
    {
        whenHidden += hideCallback;
        DelayedCalls.Cancel(this);
        var latest = Time.Unscaled + delay + LongestWaitForPictures;
        var firstFrame = Time.FrameCount;
        if (delay > 0) DelayedCalls.Add(this, delay, FadeOut);
        else FadeOut();

        void FadeOut()
        {
            // The new screen asks for its pictures when it is first drawn, which the black still covers.
            var isWhole = Time.FrameCount > firstFrame + 1 && Atlas.HasShownAll;
            if (isWhole || Time.Unscaled > latest) Fade(0, duration, TransitionsState.Hiding, OnHidden);
            else DelayedCalls.Add(this, Moment, FadeOut);
        }
    }

    private void Fade(float alpha, float seconds, TransitionsState state, Action done)
    {
        fade?.Kill();
        State = state;
        fade = mask.FadeTo(alpha, seconds).Eased(Ease.OutSine).Then(done);
    }

    private void OnHidden()
    {
        State = TransitionsState.None;
        overlay.Active = false;
        (var callbacks, whenHidden) = (whenHidden, null);
        EventHelper.Do(callbacks);
    }
}
