namespace Tessaroon.Engine;

/// <summary>A value in a range, shown by a fill and a handle. Without a handle and not interactable it is a plain bar.</summary>
public class Slider : TrackWidget
{
    private float wanted;

    /// <summary>On every real change, by finger or from code.</summary>
    public event Action<float>? Changed;

    /// <summary>Spans its parent from the start to the value.</summary>
    public Transform? Fill { get; set; }

    public float Min { get; set => Change(ref field, value); }
    public float Max { get; set => Change(ref field, value); } = 1;
    public bool WholeNumbers { get; set; }

    /// <summary>Always within the range. What is not a number, such as 0 of 0, counts as <see cref="Min"/>.</summary>
    public float Value
    {
        get
        {
            if (float.IsNaN(wanted)) return Min;
            return Math.Max(Min, Math.Min(Max, WholeNumbers ? MathF.Round(wanted) : wanted));
        }
        set => Change(ref wanted, value);
    }

    [NotCopied]
    public override float Share
    {
        get => Max > Min ? (Value - Min) / (Max - Min) : 0;
        set => Value = Min + (Max - Min) * value;
    }

    private protected override float KeyStep => WholeNumbers && Max > Min ? 1 / (Max - Min) : base.KeyStep;

    private protected override Transform Track => (Handle ?? Fill)?.Parent ?? Transform;

    private protected override void ShowValue()
    {
        Span(Fill, 0, Share);
        Span(Handle, Share, Share);
    }

    private void Change(ref float setting, float value)
    {
        var before = Value;
        setting = value;

        // Until it wakes the settings come in any order, so a value may be waiting for its range.
        if (IsAwake) wanted = Value;
        ShowValue();
        if (Value != before) Changed.Raise(Value);
    }
}
