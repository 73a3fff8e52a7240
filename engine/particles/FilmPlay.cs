namespace Tessaroon.Engine;

/// <summary>Which frame of its film a particle shows.</summary>
public enum FilmPlay
{
    /// <summary>All frames once, from birth to death.</summary>
    OverLife,

    /// <summary>Round and round at the frame rate, each particle from a frame of its own.</summary>
    Loop,

    /// <summary>One frame drawn by chance, for all its life.</summary>
    Pick,
}
