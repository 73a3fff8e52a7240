namespace Tessaroon.Client;

/// <summary>The player's teams.</summary>
public sealed class EditTeamNewModel : Singleton<EditTeamNewModel>, ISessionState
{
    public int DefendTeamId { get; set; }

    public void RefreshTeamAddData() { }

    public void OnSessionEnded() => DefendTeamId = 0;
}
