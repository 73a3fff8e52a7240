namespace Tessaroon.Server;

/// <summary>
/// Answers with the best players, those around the asker, the best alliances, or all three. When one of the very best logs in,
/// everybody else hears of it.
/// </summary>
internal sealed class RankingFeature : IFeature
{
    private const int MostListed = 50, NearPlaces = 10, MostAnnounced = 10;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Announce);
        on.Request<CSGainRanking>(Answer, refused: request => new SCGainRanking { rankingType = request.rankingType });
    }

    private static void Announce(Player player)
    {
        var profile = player.Get<Profile>();
        if (profile.Medals == 0 || new Standings(player.Change).PlaceOf(player) > MostAnnounced) return;
        var star = new DTopPlayerInfo
        {
            humanId = player.Id,
            name = profile.Name,
            level = profile.Level,
            medal = profile.Medals,
            imageId = player.FaceAddress(),
        };
        foreach (var other in player.Change.InGame.Where(other => other.Id != player.Id)) other.Push(new SCGetTopPalyer { result = star });
    }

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
