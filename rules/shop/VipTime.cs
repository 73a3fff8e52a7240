namespace Tessaroon.Rules;

/// <summary>A membership at one moment, all in seconds. Its reward periods are counted backwards from the expiry.</summary>
public readonly record struct VipTime(long Now, long Expiry, long Period)
{
    public long SecondsLeft => Math.Max(0, Expiry - Now);

    public bool IsRunning => SecondsLeft > 0;

    /// <summary>Until the present period ends.</summary>
    public long SecondsToNextReward => Period > 0 ? SecondsLeft % Period : 0;

    /// <summary>A period that has begun counts whole. Without a membership it is -1.</summary>
    public int PeriodsLeft
    {
        get
        {
            if (!IsRunning) return -1;
            return Period > 0 ? int.CreateSaturating((SecondsLeft + Period - 1) / Period) : 0;
        }
    }

    public bool EndsWithin(long seconds) => Expiry >= Now && Expiry - Now <= seconds;

    public bool EndedWithin(long seconds) => Now >= Expiry && Now - Expiry <= seconds;

    public bool HasReward(long lastTaken) => IsRunning && Period > 0 && lastTaken < Now + SecondsToNextReward - Period;

    public bool CanAdd(int days, long mostDays) => (long)PeriodsLeft + days <= mostDays;
}
