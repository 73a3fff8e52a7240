namespace Tessaroon.Server;

/// <summary>Answers with the best players, those around the asker, the best alliances, or all three.</summary>
internal sealed class RankingFeature : IFeature
{
    private const int MostListed = 50, NearPlaces = 10;

    public void Register(Registry on) =>
        on.Request<CSGainRanking>(Answer, refused: request => new SCGainRanking { rankingType = request.rankingType });

    private static void Answer(Player player, CSGainRanking request)
    {
        var isForAll = request.rankingType == RankRequest.AllTypes;
        var type = (RankType)request.rankingType;
        Refusal.Unless(isForAll || Enum.IsDefined(type));
        var standings = new Standings(player.Change);
        var place = standings.PlaceOf(player);
        var answer = new SCGainRanking { rankingType = request.rankingType };
        if (isForAll || type == RankType.GLOBALRANK)
        {
            answer.rankings1 = standings.At(place);
            answer.rankings2 = standings.Between(1, MostListed);
        }

        if (isForAll || type == RankType.LOCALRANK)
        {
            answer.rankings3 = standings.At(place);
            answer.rankings4 = standings.Between(place - NearPlaces, place + NearPlaces);
        }

        if (isForAll || type == RankType.ALLIANCERANK)
        {
            var alliances = standings.Alliances();
            var ownId = player.Alliance()?.Id;
            answer.leagueRankings1 = alliances.Find(alliance => alliance.id == ownId);
            answer.leagueRankings2 = [.. alliances.Take(MostListed)];
        }

        player.Push(answer);
    }
}
