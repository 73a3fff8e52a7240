/*
 * Numbers the reasons against founding an alliance from 1, so 0 names none.
 */
namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCCreateLeague</c>.</summary>
public enum AllianceFoundingRefusal
{
    HasAlliance = 1,
    TooPoor = 2,
    BadName = 3,
    BadDescription = 4,
    NameTaken = 5,
}
