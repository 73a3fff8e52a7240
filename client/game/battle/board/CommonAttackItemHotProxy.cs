namespace Tessaroon.Client;

/// <summary>What rises from a cleared piece. Heights are in world units, and speeds in world units a fixed step.</summary>
public sealed class CommonAttackItemHotProxy : Component
{
    public const float TopSpeed = 0.1f;

    private const float CruisePerSecond = 6, FadePerStep = 0.035f;

    /// <summary>Runs on every step above the end height, until the item is locked.</summary>
    public Action? OnArrived;

    [NotCopied] public object? bindData { get; set; }

    public bool Locked { get; set; }
    public float endPos { get; set; }

    /// <summary>Above this height an item without a target fades.</summary>
    public float matchTopPosY { get; set; }

    public float speed { get; set; }
    public float Addspeed { get; set; }
    public bool hasTarget { get; set; }
    public Image? troopImage1 { get; set; }
    public Image? troopImage2 { get; set; }
    public Image? troopImage3 { get; set; }
    public Image? troopImage4 { get; set; }

    /// <summary>How far the next fixed step will lift it.</summary>
    public float NextRise => speed < TopSpeed ? Math.Min(speed + Addspeed, TopSpeed) : CruisePerSecond * Time.FixedStep;

    public void PlayMoveAnim(float speed, float addSpeed, float endPos)
    {
        this.speed = speed;
        Addspeed = addSpeed;
        this.endPos = endPos;
        Locked = false;
    }

    protected override void OnFixedStep()
    {
        if (Locked || endPos == 0) return;
        var position = Transform.WorldPosition;
        if (position.Y > endPos)
        {
            OnArrived.Raise();
            return;
        }

        var rise = NextRise;
        if (speed < TopSpeed) speed = rise;
        if (!hasTarget && position.Y > matchTopPosY) Fade();
        Transform.WorldPosition = position with { Y = position.Y + rise };
    }

    private void Fade()
    {
        foreach (var image in (ReadOnlySpan<Image?>)[troopImage1, troopImage2, troopImage3, troopImage4])
        {
            image?.Colour = image.Colour.WithAlpha(Math.Max(0, image.Colour.A - FadePerStep));
        }
    }
}
