namespace Tessaroon.Client;

/// <summary>The rankings, with a made-up answer in place of the server's.</summary>
internal static class RankScenes
{
    private const int OwnPlace = 104;

    private static readonly string[] Names = ["Toastmaster", "Old Spoon", "Madame Marmalade", "Pip", "The Very Late Breakfast", "Crumb"];
    private static readonly string[] Alliances = ["Early Birds", "Night Owls", "The Second Helping", "Toast Club"];

    [Scene("rankings/best")]
    private static void Best(SceneContext scene) => Show(scene, RankType.GLOBALRANK);

    [Scene("rankings/near")]
    private static void Near(SceneContext scene) => Show(scene, RankType.LOCALRANK);

    [Scene("rankings/alliances")]
    private static void BestAlliances(SceneContext scene) => Show(scene, RankType.ALLIANCERANK);

    [Scene("rankings/empty")]
    private static void Empty(SceneContext scene) => Show(scene, RankType.ALLIANCERANK, hasAlliances: false);

    private static void Show(SceneContext scene, RankType type, bool hasAlliances = true)
    {
        scene.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpAlliance.Lead();
        Net.SendWait = (_, _) => { };
        RankModel.Instance.OnSCGainRanking(new()
        {
            rankingType = RankRequest.AllTypes,
            rankings1 = PlayerAt(OwnPlace),
            rankings2 = [.. Enumerable.Range(1, 50).Select(PlayerAt)],
            rankings3 = PlayerAt(OwnPlace),
            rankings4 = [.. Enumerable.Range(OwnPlace - 10, 21).Select(PlayerAt)],
            leagueRankings1 = hasAlliances ? AllianceAt(1) : null,
            leagueRankings2 = [.. Enumerable.Range(1, hasAlliances ? 12 : 0).Select(AllianceAt)],
        });
        scene.ShowWindow(WindowType.Window_Rank, new Window_RankScript.Param(type));
    }

    private static DHumanRankingInfo PlayerAt(int place) => new()
    {
        id = place == OwnPlace ? PlayerModel.Instance.ID : 1000 + place,
        name = Names[(place - 1) % Names.Length],
        level = 40 - place / 4,
        icon = MadeUpFaces.Address(place % Names.Length + 1),
        avatarInfo = 101L << 32,
        leagueName = place % 4 == 0 ? "" : Alliances[place % 4 - 1],
        score = 1300 - 11 * place,
        ranking = place,
    };

    private static DLeagueRankingInfo AllianceAt(int place) => new()
    {
        id = place,
        name = Alliances[(place - 1) % Alliances.Length],
        leader = Names[(place - 1) % Names.Length],
        bannerBackgroud = 101 + place % 6,
        banner = 201 + place,
        score = 48_000 / place,
        ranking = place,
    };
}
