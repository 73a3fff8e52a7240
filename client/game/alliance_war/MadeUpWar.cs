namespace Tessaroon.Client;

/// <summary>A war without a server, for scenes and tests. The player must be logged in and have an alliance.</summary>
/// <example><c>MadeUpAlliance.Lead(); new MadeUpWar { Stage = AllianceWarStage.BattleBefore }.Begin();</c></example>
public sealed record MadeUpWar
{
    /// <summary>The enemies' ids count on from this one. The player's side has those from 1 on, and the player.</summary>
    public const long FirstEnemy = 101;

    private const long Minute = TimeSpan.MillisecondsPerMinute, Hour = TimeSpan.MillisecondsPerHour;
    private const int WeakestTeam = 400, StrongerBy = 60, FullWar = 30;

    private static readonly string[] Names =
    [
        "Toastmaster*", "Thimble*", "Old Spoon*", "Butterknife*", "Marmalade*", "Eggcup*", "Second Sock*", "Crumb*", "Fern & Anda",
        "Lullabert*", "Bedsock*", "Sir Pillow*", "Five More*", "Lady Duvet*", "Snoozanne*", "Yawnathan*", "Doze*", "Kip", "Sugar Lump*",
        "Saucer*", "Tea Cosy*", "Biscuit*", "Whistle*", "Ladle*", "Mrs Porridge*", "Steamy*", "<b>Bold</b>", "Tiptoe*", "Pompom*", "Felix Felt*",
    ];

    public AllianceWarStage Stage { get; init; } = AllianceWarStage.BattleBegan;

    /// <summary>On each side, the player included.</summary>
    public int Members { get; init; } = FullWar;

    /// <summary>The attacks that the player has left.</summary>
    public int Energy { get; init; } = 2;

    public bool IsSpectator { get; init; }

    /// <summary>1 won, 2 lost, 0 a draw; for <see cref="AllianceWarStage.BattleEnd"/>.</summary>
    public int WinStatus { get; init; } = 1;

    public int Chest { get; init; } = 60;

    /// <summary>1 to 3.</summary>
    public int Skill { get; init; } = 2;

    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    private bool IsOn => Stage is AllianceWarStage.BattleBegan or AllianceWarStage.BattleEnd;

    /// <summary>Sends the whole state, as at a login.</summary>
    public void Begin() => new SCLeagueBattleHandler().OnSCLeagueWarInit(Message());

    /// <summary>What the server says at the end.</summary>
    public SCLeagueWarReward Result() => new()
    {
        winStatus = WinStatus,
        dropInfo = [MadeUpRewards.Of(RootType.RESOURCE, 1, WinStatus == 1 ? 30 : 10)],
        infos =
        [
            Result(MadeUpAlliance.Info(1), PlayerModel.Instance.ID, points: WinStatus == 1 ? 286 : 148),
            Result(MadeUpAlliance.Info(4), FirstEnemy, points: 173),
        ],
    };

    public SCLeagueWarInit Message()
    {
        var message = new SCLeagueWarInit
        {
            joinWar = true,
            warChestAmount = Chest,
            warChestComplete = Chest >= GameConstants.ALLIANCE_WAR_CHEST_MAX_NUMBER.Value,
            joinPoint = Chest,
            warStatus = (int)Stage,
            nextTime = Now + (Stage == AllianceWarStage.BattleBefore ? 4 * Minute : 13 * Hour),
            spectator = IsSpectator,
        };
        if (Stage is not (AllianceWarStage.BattleBefore or AllianceWarStage.BattleBegan or AllianceWarStage.BattleEnd)) return message;

        message.battleUID = "made-up";
        message.skillId = 63_000 + Skill;
        message.energy = IsOn && !IsSpectator ? Energy : 0;
        message.nextCoverTime = Now + Hour;
        message.winStatus = WinStatus;
        message.warInfos = [Side(MadeUpAlliance.Info(1), isOwn: true, points: 286), Side(MadeUpAlliance.Info(4), isOwn: false, points: 173)];
        if (IsOn) message.logs = [.. Enumerable.Range(0, 14).Select(Attack)];
        return message;
    }

    private static DLeagueWarRewardInfo Result(DLeagueInfo alliance, long best, int points) => new()
    {
        leagueId = alliance.leagueId,
        name = alliance.name,
        banner = alliance.banner,
        bannerBackgroud = alliance.bannerBackgroud,
        point = points,
        humanId = best,
        humanName = best != FirstEnemy ? PlayerModel.Instance.Name : Names[^1],
        imageId = MadeUpFaces.Address((int)best),
        avatarInfo = 102L << 32,
        level = 24,
        medal = 900,
        humanPoint = points / 4,
    };

    private static DWarLog Attack(int number)
    {
        long own = 1 + (number * 3 % 8);
        var enemy = FirstEnemy + (number * 5 % 8);
        var (attacker, defender) = number % 3 == 0 ? (enemy, own) : (own, enemy);
        return new()
        {
            attackerId = attacker, defenderId = defender, point = 6 + (number * 7 % 30), createTime = Now - (number * 9 * Minute),
        };
    }

    private DLeagueWarInfo Side(DLeagueInfo alliance, bool isOwn, float points) => new()
    {
        leagueId = alliance.leagueId,
        name = alliance.name,
        banner = alliance.banner,
        bannerBackgroud = alliance.bannerBackgroud,
        warPoint = IsOn ? points : 0,
        gridChange = true,
        grids = [.. Enumerable.Range(0, Members).Select(index => Member(index, isOwn))],
    };

    // The first is the player or the enemies' leader, and each further one is a little stronger. In a battle every fifth is beaten,
    // every seventh is hurt, and the second of each side is fighting the other.
    private DWarGrid Member(int index, bool isOwn)
    {
        var player = PlayerModel.Instance;
        var isPlayer = isOwn && index == 0;
        var id = isOwn ? index : FirstEnemy + index;
        var name = Names[isOwn ? index % Names.Length : ^(1 + (index % Names.Length))];
        var health = 100;
        if (IsOn && !isPlayer && index % 5 == 4) health = 0;
        else if (IsOn && !isPlayer && index % 7 == 2) health = 40;
        var member = new DWarGrid
        {
            humanId = isPlayer ? player.ID : id,
            name = isPlayer ? player.Name : name,
            imageId = MadeUpFaces.Address(isOwn ? index : index + 7),
            medal = 120 + (index * 85),
            rank = index switch { 0 => 1, < 3 => 2, < 7 => 3, _ => 4 },
            level = 12 + index,
            joinTime = Now - ((9 + index) * 24 * Hour),
            avatarInfo = (101L + (index % 5)) << 32,
            online = index % 4 == 1,
            heroChange = true,
            heros = [.. Team(WeakestTeam + (index * StrongerBy), seed: index + (isOwn ? 0 : 100)).Select(hero => Defender(hero, health))],
            currentPoint = health == 0 ? 0 : 10 + index,
            energy = IsOn ? index % 4 : 0,
        };
        if (health == 0)
        {
            member.status = (int)WarMemberStatus.Asleep;
            member.resurgenceTime = Now + ((3 + index) * Minute);
        }
        else if (IsOn && index == 1)
        {
            member.status = (int)WarMemberStatus.Fought;
            member.targetId = isOwn ? FirstEnemy + 1 : 1;
        }
        return member;
    }

    private static List<DMatchHero> Team(int power, int seed) => SampleHeroes.Of(LoadedRows.Instance, power, seed);

    private static DWarGridHero Defender(DMatchHero hero, int percent) =>
        new() { hero = hero, hp = FighterCards.OfDefender(LoadedRows.Instance, hero)!.Health * percent / 100 };
}
