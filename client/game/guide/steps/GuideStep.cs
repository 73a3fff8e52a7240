namespace Tessaroon.Client;

/// <summary>A step of a guide while it runs. <see cref="GuideRun"/> asks it in every frame.</summary>
internal abstract class GuideStep(ConfGuideClient row, Window_GuideMask mask)
{
    public const float UsualPatience = 10;

    protected ConfGuideClient Row => row;

    protected Window_GuideMask Mask => mask;

    /// <summary>The seconds that it may wait for anything but the player.</summary>
    public virtual float Patience => UsualPatience;

    /// <summary>Whether the player can do something. Otherwise a cover swallows every tap.</summary>
    public bool IsPlayersTurn { get; protected set; }

    /// <summary>Whether what it leads to has come about.</summary>
    public virtual bool IsOver => false;

    /// <summary>Whether a feature's <see cref="GuideManager.Next"/> is meant for it.</summary>
    public virtual bool TakesNext => true;

    /// <summary>Whether a tap on Skip is meant for it.</summary>
    public virtual bool TakesSkip => true;

    /// <summary>Set when it cannot succeed any more.</summary>
    public string? Trouble { get; protected set; }

    public virtual void Update() { }

    /// <summary>Removes its listeners. <see cref="GuideRun"/> clears the mask.</summary>
    public virtual void End() { }
}
