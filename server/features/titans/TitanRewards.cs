/*
 * Works out what a finished hunt brings to its attackers and keeps it until it is paid. Award
 * needs the hunt's final Status; it ranks the attackers, grades them and stores rewards and
 * message in each player's TitanPart. From there Collect pays on request, or SendAsLetter mails
 * the rewards when a newer result comes or the player is no member. Both clear Result, which keeps
 * a reward from being paid twice.
 */
using System.Globalization;

namespace Tessaroon.Server;

/// <summary>What the end of a hunt brings to the people who have attacked.</summary>
internal static class TitanRewards
{
    private const int Named = 10, ScoreOfAStar = 10, GradeWasEarned = 1;

    private static readonly Letter LateReward = new(TitanMessageTexts.LetterTitle, TitanMessageTexts.Letter);

    private static GameRows Rows => GameRows.Shipped;

    public static void Award(Change change, TitanHunt hunt)
    {
        var ranking = hunt.Ranking();
        var isWon = hunt.Status == TitanStatus.TuckedIn;
        var alliance = change.FindAlliance(hunt.AllianceId);
        if (isWon) alliance?.TitanScore += ScoreOfAStar * hunt.Row.star;
        // The score above is added even without attackers. Past this line the ranking has an
        // entry, which Average needs, as it throws on an empty list.
        if (ranking.Count == 0) return;

        var best = ranking.Take(Named).Select(each => (Player: change.Player(each.PlayerId), each.Damage)).ToList();
        if (alliance is not null) AllianceChat.NameAttackers(hunt.AllianceId, AllianceNotices.TitanAttacker, best);

        var message = new SCLeagueBossResultMsg
        {
            bossId = hunt.Titan,
            bossHp = hunt.Health,
            status = (int)hunt.Status,
            reason = GradeWasEarned,
            players = best.ConvertAll(each =>
                new DLeagueBossTopPlayer { humanId = each.Player.Id, name = each.Player.Get<Profile>().Name, damage = each.Damage }),
            harpoonAttackNum = hunt.DartHits,
            harpoonNumConfig = [.. Titans.DartStages],
        };
        var average = ranking.Average(each => each.Damage);
        foreach (var (index, (id, damage)) in ranking.Index())
        {
            var player = change.Player(id);
            // Neighbours get nothing, yet they hold their rank and their damage counts in the
            // average.
            if (player.IsNeighbour()) continue;

            // One message object is refilled for each player. The stored results stay apart
            // because Award writes it to bytes before the next round.
            message.scoreRank = (index + 1).ToString(CultureInfo.InvariantCulture);
            message.damage = damage;
            // A 4-star titan that got away gives 3, and 2 to someone with 100 damage at an average
            // of 250, as 200 is less. The floor of 1 also keeps the index grade - 1 in RewardsFor
            // from going below 0.
            var grade = hunt.Row.star;
            if (!isWon) grade--;
            if (damage * 2 < average) grade--;
            message.reducedLevel = Math.Max(1, grade);
            Award(player, hunt, message, isMember: alliance?.Member(id) is not null);
            if (isWon) RecordFeature.Note(player, records => CountWin(records, hunt.Row.star));
        }
    }

    /// <summary>Pays the latest result. Asked twice, it pays once.</summary>
    public static void Collect(Player player)
    {
        var part = player.Get<TitanPart>();
        player.Grant(part.Result?.Rewards ?? [], RewardSource.Titan);
        part.Result = null;
    }

    /// <summary>For a result that nobody will look at any more, as there is a newer one or no alliance.</summary>
    public static void SendAsLetter(Player player)
    {
        var part = player.Get<TitanPart>();
        if (part.Result is not { } result) return;

        player.SendLetter(LateReward with { Presents = result.Rewards });
        part.Result = null;
    }

    private static void Award(Player player, TitanHunt hunt, SCLeagueBossResultMsg message, bool isMember)
    {
        // Has to come first, as storing the new result would overwrite an older one that is still
        // untaken.
        SendAsLetter(player);
        var rewards = RewardsFor(hunt, message.reducedLevel, player.Dice);
        message.drops = rewards.ConvertAll(reward => reward.Describe());
        player.Get<TitanPart>().Result = new(rewards, MessageCodec.Write(message));
        if (isMember) player.Push(message);
        else SendAsLetter(player);
    }

    private static List<Reward> RewardsFor(TitanHunt hunt, int grade, Random dice)
    {
        // 35 dart hits reach the stages 10 and 30, so bread and iron grow by two quarters: 100
        // becomes 100 * 6 / 4 = 150. The division drops fractions, so 5 at one stage gives 6.
        var stages = Titans.DartStages.Count(hits => hunt.DartHits >= hits);
        var rewards = Drops.Roll(DropIds.Titan(grade), dice).ConvertAll(reward =>
            reward is { Type: RewardTypes.Resource, Id: ResourceIds.Bread or ResourceIds.Iron }
                ? reward with { Count = reward.Count * (4 + stages) / 4 }
                : reward);

        // The second number of a group is a guest, the others are items.
        foreach (var (place, id) in Rows.ValueOf(GameConstants.TITAN_SERUM_DROP_LIST)[grade - 1].Index())
        {
            if (id != 0) rewards.Add(new(place == 1 ? RewardTypes.Sleepwalker : RewardTypes.Item, id));
        }

        if (hunt.Row.specialDropShow is > 0 and var treasure) rewards.Add(Reward.Item(treasure, grade));
        return rewards;
    }

    private static void CountWin(Records records, int stars)
    {
        records.Titans++;
        records.StrongestTitan = Math.Max(records.StrongestTitan, stars);
    }
}
