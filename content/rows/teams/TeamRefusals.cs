namespace Tessaroon.Rows;

/// <summary>The keys of the tips with which the server refuses a team.</summary>
public static class TeamRefusals
{
    public const string Unknown = "refusal_team_unknown";
    public const string Empty = "refusal_team_empty";
    public const string TooCostly = "refusal_team_cost";
    public const string GearTwice = "refusal_team_gear_twice";
    public const string TroopUnfit = "refusal_team_troop";
    public const string ArtifactUnfit = "refusal_team_artifact";
    public const string BadName = "refusal_team_name";
    public const string AllBought = "refusal_team_all_bought";
}
