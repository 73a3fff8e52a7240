namespace Tessaroon.Server;

/// <summary>The slice of a player's teams. One that was never saved is not in it.</summary>
internal sealed class TeamBook : IPossession
{
    public List<Team> Saved { get; set; } = [];

    public int Bought { get; set; }

    public int Defence { get; set; } = 1;

    /// <summary>The team that fought last in each kind of fight.</summary>
    public Dictionary<BattleType, int> LastUsed { get; set; } = [];

    public bool IsGrown { get; set; }

    public bool IsNormal(int teamId) => teamId >= 1 && teamId <= TeamRules.FreeTeams + Bought;

    public IEnumerable<TeamPlace> NormalPlaces() => Saved.Where(team => IsNormal(team.Id)).SelectMany(team => team.Places);
}
