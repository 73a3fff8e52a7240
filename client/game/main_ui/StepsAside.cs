namespace Tessaroon.Client;

/// <summary>Takes a part of the main interface off the screen while a building is being moved.</summary>
public sealed class StepsAside : Component
{
    private const float Seconds = 0.25f;

    /// <summary>From its place to where it waits, y upwards.</summary>
    public Vector2 Way;

    private CanvasGroup group = null!;
    private Vector2 home;

    protected override void OnAwake()
    {
        group = Get<CanvasGroup>()!;
        home = Transform.AnchoredPosition;
        NotificationManager.Instance.Listen<bool>(ApplicationCMD.Relocate_MainUITween, OnRelocation);
    }

    // A move that was cut short, by a lost connection for one, never says that it is over.
    protected override void OnEnable()
    {
        Tweens.Kill(this);
        group.Touchable = true;
        Place(1);
    }

    private void OnRelocation(bool isOver)
    {
        Tweens.Kill(this);
        group.Touchable = isOver;
        Tweens.Value(this, group.Alpha, group.Touchable ? 1 : 0, Seconds, Place).Unscaled();
    }

    private void Place(float presence)
    {
        group.Alpha = presence;
        Transform.AnchoredPosition = home + Way * (1 - presence);
    }
}
