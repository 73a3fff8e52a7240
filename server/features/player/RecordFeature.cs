/*
 * Changes a player's records through Note and pushes the full set to the client when something
 * differs. Fights and raids arrive as deeds, while other features call Note themselves, as Medals
 * does.
 */
namespace Tessaroon.Server;

/// <summary>Keeps the <see cref="Records"/> of fights and raids, and reports all of them.</summary>
internal sealed class RecordFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Deed<FightSettled>((player, deed) => Note(player, best => best.HighestCombo = Math.Max(best.HighestCombo, deed.HighestCombo)));
        on.Deed<RaidFought>((player, deed) => Note(player, best => CountRaid(best, deed.IsWin)));
        // Measured against fresh records, so a player who has achieved nothing yet is sent
        // nothing.
        on.Login(LoginStage.Rest, player => ReportIfOther(player, new Records()));
    }

    public static void Note(Player player, Action<Records> alter)
    {
        // The copy is needed because alter changes the stored object in place; a mere reference
        // would always equal it and no report would go out.
        var before = player.Get<Records>() with { };
        alter(player.Get<Records>());
        ReportIfOther(player, before);
    }

    private static void CountRaid(Records best, bool isWin)
    {
        if (isWin) best.RaidWins++;
        // Won, won, lost, won makes the streak 1, 2, 0, 1, while the longest stays 2.
        best.RaidStreak = isWin ? best.RaidStreak + 1 : 0;
        best.LongestRaidStreak = Math.Max(best.LongestRaidStreak, best.RaidStreak);
    }

    private static void ReportIfOther(Player player, Records known)
    {
        var best = player.Get<Records>();
        // Records compare by value, RaidStreak included, so a lost raid that ends a streak is
        // reported although the streak itself is not sent.
        if (best == known) return;

        player.Push(new SCHumanRecordUpdate
        {
            humanRecord = new()
            {
                highestCombo = best.HighestCombo,
                highestTrophies = best.MostMedals,
                raidWins = best.RaidWins,
                longestRaidWinStreak = best.LongestRaidStreak,
                titansDefeated = best.Titans,
                strongestTitansDefeated = best.StrongestTitan,
                highestTitanDamage = best.HighestTitanDamage,
                finishingTitanStrikes = best.FinishingTitanStrikes,
            },
        });
    }
}
