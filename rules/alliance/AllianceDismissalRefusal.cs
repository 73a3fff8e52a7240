namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueKick</c>.</summary>
public enum AllianceDismissalRefusal
{
    NoMember = 1,
    NotYours = 2,
    Gone = 3,
    NoRight = 4,
}
