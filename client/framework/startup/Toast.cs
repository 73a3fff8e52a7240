/*
 * Keeps one view on a canvas of its own and reuses it for each note. Show sets the text and the
 * remaining time, and OnFrame then fades the view in, counts down, fades it out and deactivates
 * it.
 */
namespace Tessaroon.Client;

/// <summary>The short note that a phone's system would show at the foot of the screen, above everything of the game.</summary>
public sealed class Toast : SingletonComponent<Toast>
{
    internal const int Order = 30_000;

    private const float ShownSeconds = 2, FadeSeconds = 0.18f;

    private SceneObject? view;
    private CanvasGroup group = null!;
    private float secondsLeft;

    /// <summary>Null while none is shown.</summary>
    public string? Shown => secondsLeft > 0 ? view?.GetBelow<Text>()?.Value : null;

    public static void Show(string text) => Instance.Open(text);

    protected override void OnAwake()
    {
        base.OnAwake();
        SceneObject.Add(new Canvas { Order = Order });
        group = SceneObject.Add(new CanvasGroup { Alpha = 0, Touchable = false });
    }

    protected override void OnFrame()
    {
        if (view is not { Active: true }) return;
        secondsLeft -= Time.UnscaledDelta;
        // At 0.016 s a frame the alpha moves by about 0.09, so a full fade takes 12 frames. The
        // fade-out begins only after the two seconds have run out.
        group.Alpha = Math.Clamp(group.Alpha + (secondsLeft > 0 ? 1 : -1) * Time.UnscaledDelta / FadeSeconds, 0, 1);
        view.Active = group.Alpha > 0;
    }

    private void Open(string text)
    {
        // A failed load leaves the view null, so the next call tries again.
        view ??= ResourcesManager.instance.Load<SceneObject>(AssetNames.Views + "Shell/Toast")?.Copy(Transform);
        if (view is null)
        {
            Log.Error("The template Shell/Toast is missing", text);
            return;
        }

        view.Active = true;
        view.GetBelow<Text>()?.Value = text;
        // A note shown during another replaces its text and restarts the time.
        secondsLeft = ShownSeconds;
    }
}
