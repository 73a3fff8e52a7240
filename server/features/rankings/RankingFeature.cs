namespace Tessaroon.Server;

/// <summary>Answers with the best players, those around the asker, the best alliances, or all three.</summary>
internal sealed class RankingFeature : IFeature
{
    private const int Best = 1, Near = 2, OfAlliances = 3, All = 4;
    private const int MostListed = 50, NearPlaces = 10;

    public void Register(Registry on) =>
        on.Request<CSGainRanking>(Answer, refused: request => new SCGainRanking { rankingType = request.rankingType });

    private static void Answer(Player player, CSGainRanking request)
    {
        var type = request.rankingType;
        Refusal.Unless(type is >= Best and <= All);
        var standings = new Standings(player.Change);
        var place = standings.PlaceOf(player);
        var answer = new SCGainRanking { rankingType = type };
        if (type is Best or All)
        {
            answer.rankings1 = standings.At(place);
            answer.rankings2 = standings.Between(1, MostListed);
        }

        if (type is Near or All)
        {
            answer.rankings3 = standings.At(place);
            answer.rankings4 = standings.Between(place - NearPlaces, place + NearPlaces);
        }

        if (type is OfAlliances or All)
        {
            var alliances = standings.Alliances();
            var ownId = player.Alliance()?.Id;
            answer.leagueRankings1 = alliances.Find(alliance => alliance.id == ownId);
            answer.leagueRankings2 = [.. alliances.Take(MostListed)];
        }

        player.Push(answer);
    }
}
