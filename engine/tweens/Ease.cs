namespace Tessaroon.Engine;

/// <summary>How a motion gathers and loses speed.</summary>
public enum Ease
{
    // The families come in threes, which Easing relies on.
    InSine, OutSine, InOutSine,
    InQuadratic, OutQuadratic, InOutQuadratic,
    InCubic, OutCubic, InOutCubic,
    InQuartic, OutQuartic, InOutQuartic,
    InQuintic, OutQuintic, InOutQuintic,
    InExponential, OutExponential, InOutExponential,
    InCircular, OutCircular, InOutCircular,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,

    Linear,

    /// <summary>Soft at both ends, and the cheapest of that kind.</summary>
    Smooth,

    /// <summary>Stays at the start and jumps at the end.</summary>
    Jump,
}
