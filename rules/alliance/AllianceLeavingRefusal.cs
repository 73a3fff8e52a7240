namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueLeave</c>.</summary>
public enum AllianceLeavingRefusal
{
    Gone = 1,
    NotYours = 2,
    StillLeads = 3,
}
