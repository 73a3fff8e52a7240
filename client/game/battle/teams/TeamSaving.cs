namespace Tessaroon.Client;

/// <summary>Saves the changed teams before something that needs them. Its owner calls <see cref="OnSaved"/> at EDITTEAM_CLOSE_UI.</summary>
internal sealed class TeamSaving
{
    private Action? afterSave;

    /// <summary>The team of a war attack is never saved.</summary>
    public static bool HasUnsaved =>
        Teams.OperateTeamId != (int)TeamType.AllianceBattleAtkTeam && (Teams.IsEditTeam() || Teams.TempDefendTeamId > 0);

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    /// <summary>Runs it at once if there is nothing to save, and never if the server refuses the teams.</summary>
    public void Then(Action goOn)
    {
        afterSave = HasUnsaved ? goOn : null;
        if (afterSave is null) goOn();
        else Teams.CSSaveTeam(isDeleteEditTeamData: true, Teams.TempDefendTeamId);
    }

    public void Forget() => afterSave = null;

    public void OnSaved()
    {
        var goOn = afterSave;
        afterSave = null;
        Teams.TempDefendTeamId = -1;
        EventHelper.Do(goOn);
    }
}
