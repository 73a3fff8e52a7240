namespace Tessaroon.Client;

/// <summary>The talents that heroes learn at the College.</summary>
public sealed class TalentModel : Singleton<TalentModel>
{
    [Placeholder] public bool IsOpen => false;
    [Placeholder] public bool TalentSwitch => false;

    /// <summary>True if the player has been told that talents are switched off.</summary>
    [Placeholder] public bool TalentCloseTip() => false;

    /// <summary>True if the player has been told that the City Hall is too low for talents.</summary>
    [Placeholder] public bool TalentLockTip() => false;
}
