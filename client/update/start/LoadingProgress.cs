namespace Tessaroon.Client;

/// <summary>Moves the loading bar: quickly over the steps that are done, and creeping through the one that is under way.</summary>
public sealed class LoadingProgress
{
    private const float StepSeconds = 1 / 60f, SecondsForWholeBar = 1, SecondsForOneState = 10;

    private static readonly InitializeState[] States = Enum.GetValues<InitializeState>();

    private float unusedSeconds;

    /// <summary>From 0 to 1. It never goes back.</summary>
    public float Shown { get; private set; }

    /// <summary>Takes as many steps as fit into the time, so that the bar is as quick on a slow machine as on a fast one.</summary>
    /// <param name="beyond">A share of the whole bar that has been reached on top of the state.</param>
    public void Advance(float seconds, InitializeState state, float beyond = 0)
    {
        var place = Array.IndexOf(States, state);
        var target = (int)state / 100f + beyond;
        var done = place > 0 ? (int)States[place - 1] / 100f : 0;
        if (state == InitializeState.LobbyLoginSucceed) done = 1;
        for (unusedSeconds += seconds; unusedSeconds >= StepSeconds * 0.999f; unusedSeconds -= StepSeconds)
        {
            if (Shown < done) Shown = Math.Min(done, Shown + StepSeconds / SecondsForWholeBar);
            else if (Shown < target) Shown = Math.Min(target, Shown + (target - done) * StepSeconds / SecondsForOneState);
        }
    }
}
