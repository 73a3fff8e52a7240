namespace Tessaroon.Engine;

/// <summary>The clocks of the game, in seconds. Only <see cref="Real"/> moves within a frame.</summary>
public static class Time
{
    public const float FixedStep = 0.02f;

    /// <summary>After a stall, game time moves on by no more than this, so that nothing jumps and fixed steps do not pile up.</summary>
    public const float LongestFrame = 1 / 3f;

    private const float UsualFrame = 1 / 60f, LongestAttention = 0.15f;

    private static Func<double> realClock = () => 0;
    private static double now, unscaled, attentive;
    private static long fixedSteps;

    /// <summary>The number of the running frame; the first is 1.</summary>
    public static int FrameCount { get; private set; }

    /// <summary>Game time, which obeys <see cref="Scale"/>.</summary>
    public static float Now => (float)now;

    public static float Unscaled => (float)unscaled;

    /// <summary>
    /// For the pause between two taps: of a long frame only the beginning counts. What is tapped during it arrives when it is over, and would
    /// seem to come after a pause.
    /// </summary>
    public static float Attentive => (float)attentive;

    /// <summary>Since the start, read from the host's clock at this very moment.</summary>
    public static float Real => (float)realClock();

    /// <summary><see cref="Real"/> with enough digits for milliseconds after weeks.</summary>
    public static double ExactReal => realClock();

    /// <summary>The game time that this frame covers.</summary>
    public static float Delta { get; private set; } = UsualFrame;

    /// <summary>Above 0 from the first frame on.</summary>
    public static float UnscaledDelta { get; private set; } = UsualFrame;

    /// <summary>The game time of the latest fixed step.</summary>
    public static float FixedNow => (float)(fixedSteps * (double)FixedStep);

    public static float Scale { get; set => field = Math.Max(value, 0); } = 1;

    /// <summary>Game time with enough digits for a session of days.</summary>
    internal static double Exact => now;

    internal static double ExactUnscaled => unscaled;

    internal static void Reset(Func<double> clock)
    {
        realClock = clock;
        now = 0;
        unscaled = 0;
        attentive = 0;
        fixedSteps = 0;
        FrameCount = 0;
        Scale = 1;
        Delta = UsualFrame;
        UnscaledDelta = UsualFrame;
    }

    internal static void Advance(float seconds)
    {
        FrameCount++;
        UnscaledDelta = seconds > 0 ? seconds : UsualFrame;
        Delta = Math.Min(UnscaledDelta, LongestFrame) * Scale;
        now += Delta;
        unscaled += UnscaledDelta;
        attentive += Math.Min(UnscaledDelta, LongestAttention);
    }

    /// <summary>Forgives the rounding of summed frames: thirty sixtieths of a second are half a second.</summary>
    internal static bool HasCome(double moment, double clock) => clock >= moment - 1e-5;

    internal static bool TakeFixedStep()
    {
        if (!HasCome((fixedSteps + 1) * (double)FixedStep, now)) return false;
        fixedSteps++;
        return true;
    }
}
