namespace Tessaroon.Client;

/// <summary>Lets the clips of its object fade a picture to a white shape and back, and runs a continuation when one ends.</summary>
public abstract class ColorControl : Component
{
    private const float LatestPhaseToSkip = 0.9f;

    /// <summary>Written by the clips: 0 is the picture's own colours, 1 is plain white.</summary>
    public float ColorFillPhase;

    public float ColorAlpha = 1;
    public ClipPlayer anim = null!;

    private Action? callBack;

    protected abstract Graphic? Subject { get; }

    public virtual void PlayAnimation(Action? action, string animName)
    {
        callBack = action;
        ColorFillPhase = 0;
        ColorAlpha = 1;
        anim.Ended -= OnClipEnded;
        anim.Ended += OnClipEnded;
        anim.Play(animName);
    }

    /// <summary>Plays the first clip.</summary>
    public virtual void PlayAnimation(Action? action) => PlayAnimation(action, anim.Clips[0].Name);

    public void OnAnimtionComplete() => EventHelper.Do(callBack);

    /// <summary>Skips the rest of the clip, unless the picture would be left white.</summary>
    public void JumpAnim()
    {
        if (Subject is not null && ColorFillPhase > LatestPhaseToSkip) return;
        anim.Stop();
        OnAnimtionComplete();
    }

    public void Clear() => callBack = null;

    protected override void OnLateFrame()
    {
        Subject?.Material = Material.Flash(ColorFillPhase);
        Subject?.Colour = Colour.White.WithAlpha(ColorAlpha);
    }

    private void OnClipEnded(string name) => OnAnimtionComplete();
}
