namespace Tessaroon.Engine;

/// <summary>Where within an emitter's area its particles are born.</summary>
public enum EmitterShape
{
    /// <summary>Anywhere in the oval that fills the area.</summary>
    Oval,

    /// <summary>On the rim of that oval.</summary>
    Ring,

    Box,
}
