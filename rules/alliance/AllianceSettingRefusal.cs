namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueChangeSetting</c> and <c>SCLeagueChangeLabel</c>.</summary>
public enum AllianceSettingRefusal
{
    NotYours = 2,
    Gone = 3,
    NoRight = 4,
    BadName = 5,
    BadDescription = 6,
    NameTaken = 7,
    BadNotice = 8,

    /// <summary>Settings cannot be changed for the time being. This server never closes them.</summary>
    Closed = 9,
}
