namespace Tessaroon.Client;

/// <summary>Shrinks a held button on real time. It works on top of the scale that others give the button, also in mid-press.</summary>
internal struct PressScale
{
    private const float Shrink = 0.05f, Seconds = 0.06f;

    private Vector2 resting, written;
    private Edges restingMargin;
    private float depth;
    private bool isStruck;

    /// <summary>Lets the button shrink fully, also if the tap is shorter than that takes.</summary>
    public void Strike() => isStruck = true;

    public void Step(Selectable button, bool isHeld)
    {
        var goesDown = isHeld || isStruck;
        if (depth == 0 && !goesDown) return;
        Show(button, Math.Clamp(depth + (goesDown ? Time.UnscaledDelta : -Time.UnscaledDelta) / Seconds, 0, 1));
        isStruck &= depth < 1;
    }

    public void Reset(Selectable button)
    {
        isStruck = false;
        if (depth > 0) Show(button, 0);
    }

    private void Show(Selectable button, float newDepth)
    {
        var target = button.TargetGraphic;
        if (depth == 0) restingMargin = target?.TouchMargin ?? default;
        if (depth == 0 || button.Transform.Scale != written) resting = button.Transform.Scale;
        depth = newDepth;
        var factor = 1 - Shrink * depth;
        button.Transform.Scale = written = resting * factor;
        if (target is null) return;

        // A finger on the very edge stays on the button that shrinks away under it.
        var reach = target.Transform.Size * (1 / factor - 1);
        var (before, after) = (reach * target.Transform.Pivot, reach * (Vector2.One - target.Transform.Pivot));
        target.TouchMargin = new(
            restingMargin.Left + before.X, restingMargin.Top + after.Y, restingMargin.Right + after.X, restingMargin.Bottom + before.Y);
    }
}
