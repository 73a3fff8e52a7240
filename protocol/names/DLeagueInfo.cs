using Tessaroon.Protocol;

namespace msg;

public sealed partial class DLeagueInfo
{
    private FilteredText filteredName;
    private FilteredText filteredDescription;
    private FilteredText filteredLeagueNotice;
    private FilteredText filteredLeaderName;

    /// <summary><see cref="name"/> without size and style tags.</summary>
    public string? Name => filteredName.Of(name);

    /// <summary><see cref="description"/> without size and style tags.</summary>
    public string? Description => filteredDescription.Of(description);

    /// <summary><see cref="leagueNotice"/> without size and style tags.</summary>
    public string LeagueNotice => filteredLeagueNotice.Of(leagueNotice);

    /// <summary><see cref="leaderName"/> without size and style tags.</summary>
    public string? LeaderName => filteredLeaderName.Of(leaderName);
}
