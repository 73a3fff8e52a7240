namespace Tessaroon.Server;

/// <summary>Which rows of <see cref="ConfTask"/> a player has now, group by group, and how far each has come.</summary>
internal static class MissionList
{
    private static readonly ILookup<int, ConfTask> ByGroup = GameRows.Shipped.Of<ConfTask>().ToLookup(row => row.taskGroup);

    public static IEnumerable<int> Groups => ByGroup.Select(group => group.Key);

    public static IEnumerable<ConfTask> Dailies => ByGroup[MissionIds.DailyGroup];

    public static List<DMission> Of(Player player, int group)
    {
        if (player.IsInTutorial() && group != MissionIds.FirstStepsGroup) return [];

        var book = MissionBook.Of(player);
        var rows = ByGroup[group];
        var shown = group switch
        {
            MissionIds.DailyGroup => rows.Where(row => !book.ClaimedToday.Contains(row.sn) && CanBeDone(player, row)),
            MissionIds.SignpostGroup => rows.Where(row => !player.HasWon(row.taskPara1)).Take(1),
            _ => rows.Skip(book.ClaimedInRow.GetValueOrDefault(group)).Take(1),
        };
        return [.. shown.Select(row => new DMission { missionSn = row.sn, progress = ProgressOf(player, book, row) })];
    }

    /// <summary>For a mission that is on its way, which changes nothing about the others.</summary>
    public static void ReportProgress(Player player, int sn, int progress)
    {
        player.Get<MissionBook>().Told[sn] = progress;
        player.Push(new SCMissionUpdate { mod = { new() { missionSn = sn, progress = progress } } });
    }

    /// <summary>Sends what differs in a group from what the client has.</summary>
    public static void Report(Player player, int group)
    {
        var told = player.Get<MissionBook>().Told;
        var missions = Of(player, group);
        var update = new SCMissionUpdate
        {
            del = [.. told.Keys.Where(sn => GroupOf(sn) == group && !missions.Exists(mission => mission.missionSn == sn))],
        };
        update.del.ForEach(sn => told.Remove(sn));
        foreach (var mission in missions.Where(mission => told.GetValueOrDefault(mission.missionSn, -1) != mission.progress))
        {
            (told.ContainsKey(mission.missionSn) ? update.mod : update.add).Add(mission);
            told[mission.missionSn] = mission.progress;
        }

        if (update.add.Count + update.mod.Count + update.del.Count > 0) player.Push(update);
    }

    private static int? GroupOf(int sn) => GameRows.Shipped.Get<ConfTask>(sn)?.taskGroup;

    private static int ProgressOf(Player player, MissionBook book, ConfTask row) => row switch
    {
        { taskGroup: MissionIds.SignpostGroup } =>
            Enumerable.Range(1, LevelIds.BossStage).Count(back => player.HasWon(row.taskPara1 - back)),
        { taskConditon: MissionGoals.OtherDailies } => Math.Min(Dailies.Count(other => other != row && IsDone(book, other)), row.targetNum),
        { taskGroup: MissionIds.DailyGroup } => Math.Min(book.Today.GetValueOrDefault(row.taskConditon), row.targetNum),
        _ => Math.Min(player.Measure(row.taskConditon, row.taskPara1), row.targetNum),
    };

    /// <summary>Raids and errands wait for their building.</summary>
    private static bool CanBeDone(Player player, ConfTask daily) => daily.taskConditon switch
    {
        ConditionIds.WinRaids => player.Get<City>().LevelOf(BuildingIds.Watchtower) > 0,
        ConditionIds.SendErrands => player.Get<City>().LevelOf(BuildingIds.College) > 0,
        _ => true,
    };

    private static bool IsDone(MissionBook book, ConfTask daily) => book.Today.GetValueOrDefault(daily.taskConditon) >= daily.targetNum;
}
