namespace Tessaroon.Server;

/// <summary>What every raid ends with, whoever has raided whom.</summary>
internal static class Raids
{
    /// <summary>Moves medals and loot, and writes the raid into both logs. The caller tells the players with <see cref="Report"/>.</summary>
    /// <param name="time">When it happened, which may be a while ago.</param>
    /// <returns>The raid from either side, and the loot as it reached the raider.</returns>
    public static (RaidLog Attack, RaidLog Defence, List<DBonus> Loot) Conclude(
        Player raider, Player victim, PvpLogType kind, bool isWin, long time)
    {
        var (bread, iron) = isWin ? (Loot(ResourceIds.Bread), Loot(ResourceIds.Iron)) : (0, 0);
        victim.Stake(ResourceIds.Bread, bread);
        victim.Stake(ResourceIds.Iron, iron);
        var loot = raider.GrantLoot([Reward.Resource(ResourceIds.Bread, bread), Reward.Resource(ResourceIds.Iron, iron)], RewardSource.Raid);

        var attackers = raider.Get<Profile>().Medals;
        var defenders = victim.Get<Profile>().Medals;
        var attack = raider.Get<RaidBook>().Add(new(0, kind, IsAttacker: true, isWin, victim.Id, time)
        {
            Medals = MedalsFor(isWin, attackers, defenders), Bread = bread, Iron = iron,
        });
        var defence = victim.Get<RaidBook>().Add(new(0, kind, IsAttacker: false, !isWin, raider.Id, time)
        {
            Medals = MedalsFor(!isWin, defenders, attackers),
            Bread = -bread,
            Iron = -iron,
            Revenges = isWin && kind == PvpLogType.MATCH ? 1 : 0,
        });
        raider.AddMedals(attack.Medals);
        victim.AddMedals(defence.Medals);
        NeighbourRaidFeature.Rest(raider);
        NeighbourRaidFeature.Rest(victim);
        return (attack, defence, loot);

        int Loot(int resource) => RaidStakes.Loot(raider, victim, resource);
    }

    /// <summary>Adds a raid to the player's list. A defence also opens the report, now or after the next login.</summary>
    public static void Report(Player player, RaidLog log)
    {
        var update = new SCBattleLogUpdate { adds = { log.Describe(player.Change) } };
        if (log.Id > RaidBook.KeptLogs) update.dels.Add(log.Id - RaidBook.KeptLogs);
        player.Push(update);
        if (player.IsOnline) player.Get<RaidBook>().LastSeen = log.Id;
    }

    private static int MedalsFor(bool isWin, int own, int others) =>
        isWin ? RaidRules.Gain(own, others) : -RaidRules.Loss(own, others);
}
