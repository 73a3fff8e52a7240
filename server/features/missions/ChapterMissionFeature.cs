namespace Tessaroon.Server;

/// <summary>The missions of one chapter at a time. All that the player ever did counts for them, also before their chapter began.</summary>
internal sealed class ChapterMissionFeature : IFeature
{
    private const int GrownChapter = 9;

    private static readonly ILookup<int, ConfChapterTask> ByChapter = Rows.Of<ConfChapterTask>().ToLookup(row => row.chapter);
    private static readonly HashSet<int> AskedFor = [.. Rows.Of<ConfChapterTask>().Select(row => row.objectiveType)];

    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Missions, player => Report(player));
        on.Request<CSChapterTaskAward>(ClaimTask);
        on.Request<CSChapterAward>(ClaimChapter);
        on.Request<CSSelectHeroTalent>((player, _) =>
        {
            player.Get<MissionBook>().Count(MissionGoals.ViewTalents, 1);
            Report(player);
        });
        on.Deed<Counted>((player, deed) => Count(player, deed.Condition, deed.Amount));
        on.Deed<TalentLearned>((player, _) => Count(player, MissionGoals.ViewTalents, 1));
        on.Deed<LevelWon>((player, _) => ReportIfNearer(player, MissionGoals.WinLevel));
        on.Deed<BuildingFinished>((player, _) => ReportIfNearer(player, MissionGoals.HallLevel));
        on.Deed<HeroFed>((player, _) => ReportIfNearer(player, MissionGoals.HeroesAtLevel));
        on.Deed<HeroAscended>((player, _) => ReportIfNearer(player, MissionGoals.HeroesAtLevel));
        on.Grow(LoginStage.Rest, player => SkipTo(player, Math.Max(GrownChapter, player.Get<MissionBook>().Chapter)));
        on.Command("chapter", "NUMBER", "goes to that chapter of missions", (player, words) => SkipTo(player, words.Number<int>()));
    }

    private static IEnumerable<ConfChapterTask> TasksOf(Player player) => ByChapter[player.Get<MissionBook>().Chapter];

    private static void Count(Player player, int condition, int amount)
    {
        if (AskedFor.Contains(condition))
        {
            player.Get<MissionBook>().Count(condition, amount);
            ReportIfNearer(player, condition);
        }
    }

    private static void ReportIfNearer(Player player, int goal)
    {
        var reached = player.Get<MissionBook>().Reached;
        if (TasksOf(player).Any(task => task.objectiveType == goal && ProgressOf(player, task) > reached.GetValueOrDefault(task.sn)))
        {
            Report(player);
        }
    }

    private static int ProgressOf(Player player, ConfChapterTask task)
    {
        var now = player.Measure(task.objectiveType, task.objectiveParam1.FirstOrDefault());
        return Math.Min(Math.Max(now, player.Get<MissionBook>().Reached.GetValueOrDefault(task.sn)), task.objectiveValue);
    }

    /// <summary>Always names every task, because the client takes the tasks of a chapter from the first report that it gets.</summary>
    private static void Report(Player player, List<DBonus>? rewards = null)
    {
        var book = player.Get<MissionBook>();
        var sync = new SCSyncChapterInfo { chapterId = book.Chapter, isAward = book.IsStoryOver };
        foreach (var task in TasksOf(player))
        {
            var progress = book.Reached[task.sn] = ProgressOf(player, task);
            var isClaimed = book.ClaimedTasks.Contains(task.sn);
            var canClaim = progress >= task.objectiveValue && !isClaimed;
            sync.chapterTaskInfos.Add(new() { sn = task.sn, currentValue = progress, isAward = isClaimed, canAward = canClaim });
        }

        sync.reward.AddRange(rewards ?? []);
        player.Push(sync);
    }

    private static void ClaimTask(Player player, CSChapterTaskAward request)
    {
        var task = TasksOf(player).FirstOrDefault(each => each.sn == request.taskSn);
        Refusal.Unless(task is not null && player.Get<MissionBook>().ClaimedTasks.Add(task.sn), MissionRefusals.Gone);
        Refusal.Unless(ProgressOf(player, task) >= task.objectiveValue, MissionRefusals.NotDone);
        Report(player, player.GrantDrop(task.dropId, RewardSource.Mission));
    }

    private static void ClaimChapter(Player player, CSChapterAward request)
    {
        var book = player.Get<MissionBook>();
        Refusal.Unless(request.chapterSn == book.Chapter && !book.IsStoryOver, MissionRefusals.Gone);
        Refusal.Unless(TasksOf(player).All(task => book.ClaimedTasks.Contains(task.sn)), MissionRefusals.NotDone);
        var rewards = player.GrantDrop(Rows.Get<ConfChapterReward>(book.Chapter)!.dropId, RewardSource.Mission);
        book.IsStoryOver = !ByChapter.Contains(book.Chapter + 1);
        if (!book.IsStoryOver) book.BeginChapter(book.Chapter + 1);

        Report(player, rewards);
    }

    private static void SkipTo(Player player, int chapter)
    {
        Refusal.Unless(ByChapter.Contains(chapter));
        var book = player.Get<MissionBook>();
        if (chapter != book.Chapter)
        {
            book.IsStoryOver = false;
            book.BeginChapter(chapter);
        }

        Report(player);
    }
}
