namespace Tessaroon.Engine;

/// <summary>A handle whose length shows how much is seen and whose place shows which part. Upright, 0 is usually the bottom.</summary>
public class ScrollBar : TrackWidget
{
    /// <summary>Keeps the handle of a very long list large enough to see and to take.</summary>
    private const float SmallestHandle = 0.08f;

    private float place;

    /// <summary>On every real change of the value, by finger or from code.</summary>
    public event Action<float>? Changed;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => place;
        set
        {
            var before = place;
            SetSilently(value);
            if (place != before) Changed.Raise(place);
        }
    }

    /// <summary>The handle's share of the track.</summary>
    public float Size
    {
        get;
        set
        {
            field = Bounded(value);
            ShowValue();
        }
    } = 0.2f;

    [NotCopied]
    public override float Share { get => Value; set => Value = value; }

    private protected override float HandleShare => Math.Max(Size, SmallestHandle);

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(float value)
    {
        place = Bounded(value);
        ShowValue();
    }

    private protected override void ShowValue()
    {
        var start = place * (1 - HandleShare);
        Span(Handle, start, start + HandleShare);
    }

    private static float Bounded(float share) => float.IsNaN(share) ? 0 : Math.Clamp(share, 0, 1);
}
