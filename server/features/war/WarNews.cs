namespace Tessaroon.Server;

/// <summary>Gathers what has happened in a war, so that even a whole night of it is a few messages.</summary>
internal sealed class WarNews(War war)
{
    private readonly List<WarHit> hits = [];

    /// <summary>A stage has begun, so the whole war is sent anew.</summary>
    public bool IsNewStage { get; set; }

    public bool IsNewWar { get; set; }

    public HashSet<WarMember> Changed { get; } = [];

    /// <summary>Whose teams got up again.</summary>
    public HashSet<WarMember> Risen { get; } = [];

    /// <summary>The attacks that begin now. The map shows each to everybody but the attacker.</summary>
    public List<(WarMember Attacker, WarMember Target)> Flights { get; } = [];

    /// <summary>What pops up once the stage is known to be over.</summary>
    public List<(Player Player, SCLeagueWarReward Message)> Results { get; } = [];

    public void Add(WarHit hit)
    {
        war.Hits.Add(hit);
        hits.Add(hit);
    }

    /// <summary>The map shows an explosion for a hit only if the other news of it have come before.</summary>
    public void Tell(Change change)
    {
        if (!IsNewStage && Changed.Count == 0) return;

        var members = Changed.Select(member => WarReports.Describe(change, war, member, withTeam: true, hasRisen: Risen.Contains(member)));
        var grids = new SCUpdateWarGrid { grids = IsNewStage ? [] : [.. members] };
        var logs = new SCAddWarLog { addLogs = hits.ConvertAll(WarReports.Describe) };
        foreach (var player in WarReports.Audience(change, war))
        {
            if (grids.grids.Count > 0) player.Push(grids);
            if (IsNewStage || hits.Count > 0 || Changed.Any(member => member.PlayerId == player.Id))
            {
                player.Push(WarReports.Update(player, IsNewStage, clearLogs: IsNewWar));
            }

            foreach (var (attacker, target) in Flights.Where(flight => flight.Attacker.PlayerId != player.Id))
            {
                player.Push(new SCAttackTargetMovie { attackerId = attacker.PlayerId, defenderId = target.PlayerId });
            }

            if (hits.Count > 0) player.Push(logs);
        }

        Results.ForEach(result => result.Player.Push(result.Message));
    }
}
