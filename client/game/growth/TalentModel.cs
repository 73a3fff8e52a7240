namespace Tessaroon.Client;

/// <summary>The talents that heroes learn at the College.</summary>
public sealed class TalentModel : Singleton<TalentModel>
{
    public bool IsOpen => false;
    public bool TalentSwitch => false;

    /// <summary>True if the player has been told that talents are switched off.</summary>
    public bool TalentCloseTip() => false;

    /// <summary>True if the player has been told that the City Hall is too low for talents.</summary>
    public bool TalentLockTip() => false;
}
