namespace Tessaroon.Client;

/// <summary>Whose hero stands in a place of a team.</summary>
public enum OpenHeroInfoFrom
{
    Own = 0,
    Other = 1,
    MineTeamInfo = 2,
}
