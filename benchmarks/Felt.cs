namespace Tessaroon.Benchmarks;

/// <summary>The milliseconds that a player notices. They are the same on every machine.</summary>
internal static class Felt
{
    /// <summary>What moves goes on smoothly if nearly all frames stay within it.</summary>
    public const double Frame = 16;

    /// <summary>One late frame looks like a jerk from here on.</summary>
    public const double Jerk = 50;

    /// <summary>What a tap has asked for seems to be there at once.</summary>
    public const double Answer = 100;

    /// <summary>A picture that only fades or waits may stand still for as long: behind the black, at the start and at a first opening.</summary>
    public const double Standstill = 200;
}
