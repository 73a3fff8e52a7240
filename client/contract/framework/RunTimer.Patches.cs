/*
 * Passes on the engine's clocks, reading them anew each time and storing nothing.
 */
namespace Tessaroon.Client;

public sealed partial class RunTimer
{
    public static float UnscaledTime => Time.Unscaled;
    public static float UnscaledDeltaTime => Time.UnscaledDelta;
    public static float FixedRunTime => Time.FixedNow;
    public static float FixedDeltaTime => Time.FixedStep;
}
