using System.Runtime.CompilerServices;

namespace Tessaroon.Benchmarks;

/// <summary>
/// Tells how fast this machine is at this moment, from a fixed piece of what frames are made of: objects that lie apart in memory, virtual
/// calls, places computed from each other. It uses nothing of the game, so it stays as it is when that becomes slower.
/// </summary>
internal static class Yardstick
{
    private const int Count = 4000, Rounds = 301;

    /// <summary>Milliseconds that it takes on the machine for which all limits are written.</summary>
    private const double Usual = 0.031;

    private static readonly Part[] Parts = Build();

    /// <summary>How many times as long things take here as on the machine for which the limits are written.</summary>
    public static double Slowness() => Timing.MedianOf(Enumerable.Range(0, Rounds).Select(_ => Timing.Once(Work))).Milliseconds / Usual;

    /// <summary>A limit as it holds on this machine: longer on a slower one, and never shorter.</summary>
    public static double Stretch(double limit) => limit * Math.Max(1, Slowness());

    // Optimised from the first call on, since the rest of a process decides when the runtime gets to it otherwise.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Work()
    {
        foreach (var part in Parts) part.Turn();
    }

    private static Part[] Build()
    {
        var random = new Random(1);
        var parts = new Part[Count];
        for (var i = 0; i < Count; i++)
        {
            var parent = i == 0 ? null : parts[random.Next(i)];
            parts[i] = i % 2 == 0 ? new Part(parent) : new Mirrored(parent);
        }

        random.Shuffle(parts);
        return parts;
    }

    private class Part(Part? parent)
    {
        private float across = 1, up, x, y;

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public virtual void Turn()
        {
            var from = parent ?? this;
            (across, up) = (0.8f * from.across - 0.6f * from.up, 0.6f * from.across + 0.8f * from.up);
            x = from.x * 0.5f + across;
            y = from.y * 0.5f + up / (1 + MathF.Abs(x));
        }
    }

    private sealed class Mirrored(Part? parent) : Part(parent)
    {
        private int turns;

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public override void Turn()
        {
            base.Turn();
            turns++;
        }
    }
}
