namespace Tessaroon.Rules;

/// <summary>What both ends must judge alike in an alliance.</summary>
public static class AllianceRules
{
    public const int MostMembers = 30;

    /// <summary>The key of the row of <see cref="ConfGameFunction"/> that names the level from which there are alliances.</summary>
    public const string Function = "alliance";

    /// <summary>Without either row nothing is allowed, nor where both have the sign bit.</summary>
    public static bool Allows(ConfAllianceRank? rank, ConfAllianceJurisdiction? right) =>
        rank is not null && right is not null && ((int)rank.Permission & right.PermissionID) > 0;
}
