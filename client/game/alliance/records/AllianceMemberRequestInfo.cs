namespace Tessaroon.Client;

/// <summary>A player who waits to be let into the alliance.</summary>
public sealed class AllianceMemberRequestInfo
{
    public long Id { get; private set; }
    public string Name { get; private set; } = "";
    public string IconId { get; private set; } = "";
    public int Level { get; private set; }
    public long RequestTime { get; private set; }
    public string RequestDesc { get; private set; } = "";
    public int RaidsScore { get; private set; }
    public long AvatarInfo { get; private set; }

    public void SetAllianceMemberRequestInfo(DLeagueRequest leagueRequest)
    {
        Id = leagueRequest.humanId;
        Name = leagueRequest.name ?? "";
        IconId = leagueRequest.imageId ?? "";
        Level = leagueRequest.level;
        RequestTime = leagueRequest.requestTime;
        RequestDesc = leagueRequest.requestContent ?? "";
        RaidsScore = leagueRequest.medals;
        AvatarInfo = leagueRequest.avatarInfo;
    }
}
