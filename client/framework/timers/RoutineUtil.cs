using System.Collections;

namespace Tessaroon.Client;

/// <summary>Runs delayed calls for what has no object of its own.</summary>
public sealed class RoutineUtil : Quenta.ComponentSingleton<RoutineUtil>
{
    [Uncalled]
    public Routine? DelayTimeCall(float seconds, Action? callback) => StartRoutine(CallAfter(seconds, callback));

    private static IEnumerator CallAfter(float seconds, Action? callback)
    {
        yield return Wait.Seconds(seconds);
        callback?.Invoke();
    }
}
