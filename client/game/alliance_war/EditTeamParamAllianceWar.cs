namespace Tessaroon.Client;

/// <summary>What the team editor of a war opens with.</summary>
public record struct EditTeamParamAllianceWar
{
    /// <summary>Who is attacked; 0 for nobody yet.</summary>
    public long playerId { get; set; }

    public int teamId { get; set; }

    /// <summary>Takes the heroes out who have fought in this war already.</summary>
    public bool clearTeam { get; set; }

    /// <summary>Asks the server for the fight.</summary>
    public Action<TeamData>? OnSendFight { get; set; }

    /// <summary>The server has agreed.</summary>
    public Action? OnBeforeBattle { get; set; }

    /// <summary>Only when no attack has begun.</summary>
    public Action? OnCloseWindow { get; set; }
}
