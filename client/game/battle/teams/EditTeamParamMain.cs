namespace Tessaroon.Client;

/// <summary>What the team editor is opened with. With neither a level nor an offer it only saves.</summary>
/// <param name="OpenEditTeamType">0; the editor does not read it.</param>
/// <param name="CombatLevelsID">The level to fight.</param>
/// <param name="isFillItem">Fills the empty places for battle items from the bag.</param>
/// <param name="Data">The <see cref="FightOffer"/> of a fight that is no level.</param>
public record struct EditTeamParamMain(int OpenEditTeamType, int CombatLevelsID, int teamId, bool isFillItem, object? Data = null)
{
    /// <summary>For a level, with the team that fought the last one.</summary>
    public static EditTeamParamMain OfLevel(int levelId) => new(0, levelId, EditTeamNewModel.Instance.LastPveAttackTeamId, true);
}
