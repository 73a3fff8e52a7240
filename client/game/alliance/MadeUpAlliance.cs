namespace Tessaroon.Client;

/// <summary>Alliances without a server, for scenes and tests. The player must be logged in.</summary>
public static class MadeUpAlliance
{
    private const long Day = TimeSpan.MillisecondsPerDay;

    private static readonly string[] Names = ["Early Birds", "Snooze Union", "Kettle's On", "Slipper Guard", "<b>Soft</b>", "Night Shift"];

    private static readonly (string Name, int Rank)[] People =
    [
        ("Toastmaster", 2), ("Thimble", 2), ("Old Spoon", 3), ("Fern & Anda", 3), ("Butterknife", 4), ("Marmalade", 4), ("Second Sock", 4),
    ];

    public static List<DLeagueInfo> All => [.. Names.Select((_, index) => Info(index + 1))];

    public static DLeagueInfo Info(int id) => new()
    {
        leagueId = id,
        name = Names[id - 1],
        description = "We start at five. Bring a spoon. Who comes late does the dishes, and there are a lot of dishes.",
        bannerBackgroud = 101 + (id + 3) % 8,
        banner = 206 - id,
        needRequest = id % 2 == 0,
        requiredTrophies = id == 1 ? 600 : 0,
        language = 1 + id % 3,
        memberAmount = id == 3 ? AllianceRules.MostMembers : People.Length + 1,
        leaderName = People[id].Name,
        totalMedals = 52_210 - id * 4_000,
        labels = [1, 3, 5],
        leagueNotice = "Breakfast is at five, second breakfast at six :smile: Please put your mug back where you found it.",
        warOpen = true,
    };

    public static List<DLeagueMember> Members() => [.. People.Select((person, index) => Member(index + 1, person.Name, person.Rank))];

    public static DLeagueMember Member(long id, string name, int rank) => new()
    {
        humanId = id,
        name = name,
        rank = rank,
        imageId = MadeUpFaces.Address((int)id),
        avatarInfo = (101 + id % 5) << 32,
        level = 44 - (int)(id % 10) * 2,
        medal = 2_600 - (int)(id % 10) * 330,
        joinTime = MadeUpPlayer.Now - 9 * Day,
    };

    /// <summary>Makes the player the leader of the first alliance, with two requests waiting.</summary>
    public static void Lead()
    {
        var player = PlayerModel.Instance;
        var alliance = Info(1);
        alliance.leaderName = player.Name;
        AllianceModel.Instance.SCLeagueUpdate(new()
        {
            updateInfo = new()
            {
                hasLeague = true,
                leagueInfo = alliance,
                memberAdd = [.. Members(), Member(player.ID, player.Name ?? "", rank: 1)],
                requestAdd =
                [
                    Request(11, "Button", "Room for one more? I bring my own mug."),
                    Request(12, "Professor Nap", "I have studied <color=red>sleep</color> for forty years, mostly at first hand."),
                ],
                needUpdateOnline = true,
                onlineMember = [1, 2, 4, player.ID],
            },
        });
    }

    private static DLeagueRequest Request(int id, string name, string words) => new()
    {
        humanId = id,
        name = name,
        requestContent = words,
        requestTime = MadeUpPlayer.Now - Day + id,
        imageId = MadeUpFaces.Address(id),
        avatarInfo = (101L + id % 5) << 32,
        level = id + 6,
        medals = id * 40,
    };
}
