namespace Tessaroon.Client;

/// <summary>The time for a step of the walkers. The first step after a pause makes up for all of it.</summary>
internal sealed class WalkerClock
{
    private float? closeLogicTime;

    public void Pause() => closeLogicTime = RunTimer.NowTime;

    public float TakeStep()
    {
        var seconds = RunTimer.NowTime - closeLogicTime ?? RunTimer.DeltaTime;
        closeLogicTime = null;
        return seconds;
    }
}
