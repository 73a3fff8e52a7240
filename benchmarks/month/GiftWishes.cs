/*
 * Lists the rewards that a player can claim now, each as a request of its own. Of gathers the
 * sources into one finished list, so their order there decides what is claimed first. Nothing is
 * marked as taken here: a wish disappears only when the player's state, read anew after the
 * request, no longer meets its condition.
 */
using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>What only has to be taken: missions, letters, the season pass, the boxes of chapters and titans, and the day's tarot cards.</summary>
internal static class GiftWishes
{
    private static readonly int[] TarotCards = [101, 203, 204, 301, 304, 305];

    private static GameRows Rows => GameRows.Shipped;

    public static IEnumerable<Wish> Of(Player player) =>
        [.. Missions(player), .. ChapterMissions(player), .. Letters(player), .. Pass(player), .. Boxes(player), .. Tarot(player)];

    /// <summary>
    /// A mission is ready as soon as its progress reaches the target of its row; the signpost group
    /// is left out altogether.
    /// </summary>
    private static IEnumerable<Wish> Missions(Player player) =>
        from list in MissionList.Groups.Where(each => each != MissionIds.SignpostGroup)
        from mission in MissionList.Of(player, list)
        where mission.progress >= Rows.Get<ConfTask>(mission.missionSn)!.targetNum
        select new Wish(new CSMissionComplete { missionSn = mission.missionSn });

    private static IEnumerable<Wish> ChapterMissions(Player player)
    {
        var book = player.Get<MissionBook>();
        if (book.IsStoryOver) yield break;
        // The list holds the tasks of the current chapter that are not yet claimed, finished or
        // not. It is made once because the loop reads it and the chapter's award depends on its
        // count.
        var open = Rows.Of<ConfChapterTask>()
            .Where(task => task.chapter == book.Chapter && !book.ClaimedTasks.Contains(task.sn)).ToList();
        foreach (var task in open)
        {
            // A task without an entry counts as 0, so it is done only if its target is 0 or less.
            var isDone = book.Reached.GetValueOrDefault(task.sn) >= task.objectiveValue;
            // Looking at talents is a goal that the player can meet with a single request, so it
            // is sent instead of waiting for progress.
            if (isDone) yield return new(new CSChapterTaskAward { taskSn = task.sn });
            else if (task.objectiveType == MissionGoals.ViewTalents) yield return new(new CSSelectHeroTalent());
        }

        // One unfinished task is enough to hold the award back, since it stays in the list until
        // it is claimed.
        if (open.Count == 0) yield return new(new CSChapterAward { chapterSn = book.Chapter });
    }

    private static IEnumerable<Wish> Letters(Player player) =>
        from letter in player.Get<Mailbox>().Letters
        where !letter.IsClaimed && letter.Letter.Presents.Count > 0 && letter.Expires > player.Now
        select new Wish(new CSReceivingAwardsMessage { mailId = letter.MailId });

    private static IEnumerable<Wish> Pass(Player player)
    {
        var season = player.Get<Season>();
        if (!season.IsRunningAt(player.Now)) yield break;
        foreach (var quest in PassQuest.All.Where(season.CanClaim))
        {
            yield return new(new CSActivityBattlepassGainQuestReward { questSn = quest.Id });
        }

        if (season.StoredPoints > 0) yield return new(new CSActivityBattlepassGainStoreExp());
        // At level 0 the range is empty. At level 4 with 1 and 2 claimed, it yields 3 and 4.
        foreach (var level in Enumerable.Range(1, season.Level).Where(level => !season.ClaimedLevels.ContainsKey(level)))
        {
            yield return new(new CSActivityBattlepassGainLevelReward { level = level });
        }
    }

    private static IEnumerable<Wish> Boxes(Player player)
    {
        var taken = player.Get<CampaignProgress>().Boxes;
        foreach (var chapter in Rows.Of<ConfChapterList>().Where(each => player.HasWon(each.chapterBoxUnlock) && !taken.Contains(each.sn)))
        {
            yield return new(new CSObtainChapterBoxReward { chapterId = chapter.sn });
        }

        if (player.Get<TitanPart>().Result is not null) yield return new(new CSClearBossReward());
    }

    /// <summary>
    /// The spread goes through fixed steps, and each call offers at most the next one: choose the
    /// cards, shuffle them, then open one while there are keys. The tests must stay in this order,
    /// as each relies on the step before it.
    /// </summary>
    private static IEnumerable<Wish> Tarot(Player player)
    {
        var spread = Spread.Of(player);
        if (!spread.IsOffered) return [];
        if (spread.Cards.Count == 0) return [new(new CSActivityTarotSelectPool { selectSns = [.. TarotCards] })];
        if (!spread.IsShuffled) return [new(new CSActivityTarotStart())];
        return spread.Keys > 0 ? [new(new CSActivityTarotOpen())] : [];
    }
}
