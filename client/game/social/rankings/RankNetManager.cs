namespace Tessaroon.Client;

/// <summary>Asks the server for rankings. The answers arrive in <see cref="RankModel"/>.</summary>
public sealed class RankNetManager : Singleton<RankNetManager>
{
    public void RequestAllRankData() => Request(RankRequest.AllTypes);

    public void RequestGlobalRankData() => Request((int)RankType.GLOBALRANK);

    public void RequestLocalRankData() => Request((int)RankType.LOCALRANK);

    public void RequestAllianceRankData() => Request((int)RankType.ALLIANCERANK);

    private static void Request(int type) => Net.Send(new CSGainRanking { rankingType = type }, isWait: false);
}
