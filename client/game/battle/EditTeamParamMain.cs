namespace Tessaroon.Client;

/// <summary>What the team editor is opened with.</summary>
/// <param name="OpenEditTeamType">0 for the fight of a level.</param>
/// <param name="CombatLevelsID">The level to fight.</param>
/// <param name="Data">Only handed on.</param>
[Placeholder]
public record struct EditTeamParamMain(int OpenEditTeamType, int CombatLevelsID, int teamId, bool isFillItem, object? Data = null);
