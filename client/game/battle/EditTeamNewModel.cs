namespace Tessaroon.Client;

/// <summary>The player's teams.</summary>
public sealed class EditTeamNewModel : Singleton<EditTeamNewModel>, ISessionState
{
    public int DefendTeamId { get; set; }

    /// <summary>By the number of teams on the ore field, the lowest level of the rail mine that sends them.</summary>
    public Dictionary<int, int> VureRevTeamCountToArtifactFurnaceLevel { get; } = [];

    public void RefreshTeamAddData() { }

    public void OnSessionEnded() => DefendTeamId = 0;

    public void SCTeamUpdate(SCTeamUpdate message) { }

    public void SCSaveTeam(SCSaveTeam message) { }
}
