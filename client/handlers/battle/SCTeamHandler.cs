namespace Tessaroon.Client;

/// <summary>Hands the saved teams, and the answer to saving one, to the model that edits them.</summary>
public sealed class SCTeamHandler : MessageHandler
{
    [Receives]
    public void OnSCTeamUpdate(SCTeamUpdate message) => EditTeamNewModel.Instance.SCTeamUpdate(message);

    [Receives]
    public void OnSCSaveTeam(SCSaveTeam message) => EditTeamNewModel.Instance.SCSaveTeam(message);
}
