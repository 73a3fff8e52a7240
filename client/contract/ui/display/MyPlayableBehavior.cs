namespace Tessaroon.Client;

/// <summary>Announces once that the intro of the city has ended. The intro's clip calls it with a cue.</summary>
public class MyPlayableBehavior : Component
{
    /// <summary>At a higher time scale the intro is being skipped, and may be destroyed before its cue.</summary>
    private const float SkippingSpeed = 2.5f;

    private bool hasAnnounced;

    public void OnBehaviourPlay()
    {
        if (!hasAnnounced) NotificationManager.Instance.Notify(ApplicationCMD.PLAY_TIMELINE_END_EVENT);
        hasAnnounced = true;
    }

    protected override void OnDestroy()
    {
        if (Time.Scale > SkippingSpeed) OnBehaviourPlay();
    }
}
