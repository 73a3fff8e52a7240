namespace Tessaroon.Client;

/// <summary>Titan hunts without a server, for scenes and tests. The player must be in an alliance.</summary>
public static class MadeUpTitan
{
    private const long Hour = TimeSpan.MillisecondsPerHour;

    private static readonly (int Member, int Damage, int MinutesAgo)[] Attacks =
        [(3, 18_200, 4), (2, 24_310, 17), (1, 9_870, 33), (2, 23_890, 95), (5, 0, 170), (3, 11_400, 260), (4, 14_750, 400)];

    /// <param name="status">1 while it is up, 2 if it was beaten, 3 if it got away.</param>
    public static DLeagueBoss Titan(int sn, float health = 0.57f, int status = 1) => new()
    {
        sn = sn,
        hp = (int)((AllianceTitanInfo.GetConfMonster(sn)?.hp ?? 0) * health),
        status = status,
        nextTime = MadeUpPlayer.Now + 9 * Hour,
        events = [.. Attacks.Select(attack => Attack(attack.Member, attack.Damage, attack.MinutesAgo))],
        harpoonAttackNum = 20,
        harpoonNumConfig = [10, 30, 60],
    };

    public static DLeagueBossEvent Attack(int member, int damage, int minutesAgo)
    {
        var who = MadeUpAlliance.Members().First(each => each.humanId == member);
        return new()
        {
            humanId = member,
            name = who.name,
            damage = damage,
            logTime = MadeUpPlayer.Now - minutesAgo * TimeSpan.MillisecondsPerMinute,
            imageId = who.imageId,
            medal = who.medal,
            avatarInfo = who.avatarInfo,
        };
    }

    /// <summary>Sends the hunt to the player's alliance, as the server does after every attack.</summary>
    public static void Send(DLeagueBoss hunt) =>
        AllianceModel.Instance.SCLeagueUpdate(new() { updateInfo = new() { hasLeague = true, bossInfo = hunt } });

    public static SCLeagueBossResultMsg Result(int sn, int status = 2) => new()
    {
        bossId = sn,
        bossHp = status == 2 ? 0 : 6_300,
        status = status,
        reason = 1,
        scoreRank = "2",
        reducedLevel = sn % 100 - (status == 2 ? 0 : 1),
        damage = 29_600,
        players =
        [
            .. from attack in Attacks.Take(3)
               orderby attack.Damage descending
               select new DLeagueBossTopPlayer { humanId = attack.Member, name = Attack(attack.Member, 0, 0).name, damage = attack.Damage },
        ],
        drops = [.. MadeUpRewards.EveryKind.Take(6)],
        harpoonAttackNum = 34,
        harpoonNumConfig = [10, 30, 60],
    };
}
