namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueDismiss</c>, which recalls a leader who has been away for long.</summary>
public enum AllianceRecallRefusal
{
    NotTheLeader = 1,
    NotYours = 2,
    Gone = 3,
    NoRight = 4,
    TooNew = 5,
    LeaderAwake = 6,
    IsLeader = 7,
}
