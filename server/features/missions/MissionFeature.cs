namespace Tessaroon.Server;

/// <summary>The list of missions: the first steps and the road through the campaign one by one, the daily ones all at once.</summary>
internal sealed class MissionFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Missions, Introduce);
        on.Request<CSMissionComplete>(
            (player, request) => Claim(player, request.missionSn),
            refused: request => new SCMissionComplete { result = false, missionSn = request.missionSn });
        on.Deed<Counted>(CountToday);
        on.Deed<Crafted>(CountSips);
        on.Deed<BuildingFinished>((player, _) =>
        {
            MissionList.Report(player, MissionIds.FirstStepsGroup);
            MissionList.Report(player, MissionIds.DailyGroup);
        });
        on.Deed<LevelWon>((player, deed) =>
        {
            if (deed.IsFirst) ReportAll(player);
        });
        on.Midnight(player => MissionList.Report(player, MissionIds.DailyGroup));
        on.Grow(LoginStage.Rest, ReportAll);
    }

    /// <exception cref="Refusal">The player does not have that mission, or has not done it.</exception>
    public static void Claim(Player player, int missionSn)
    {
        var row = GameRows.Shipped.Get<ConfTask>(missionSn) ?? throw new Refusal(MissionRefusals.Gone);
        var mission = MissionList.Of(player, row.taskGroup).Find(each => each.missionSn == row.sn) ?? throw new Refusal(MissionRefusals.Gone);
        Refusal.Unless(row.taskGroup != MissionIds.SignpostGroup && mission.progress >= row.targetNum, MissionRefusals.NotDone);
        var book = player.Get<MissionBook>();
        if (row.taskGroup == MissionIds.DailyGroup) book.ClaimedToday.Add(row.sn);
        else book.ClaimedInRow[row.taskGroup] = book.ClaimedInRow.GetValueOrDefault(row.taskGroup) + 1;

        player.Push(new SCMissionComplete
        {
            result = true, missionSn = row.sn, dropInfo = player.GrantDrop(row.dropID, RewardSource.Mission),
        });
        MissionList.Report(player, row.taskGroup);
    }

    private static void Introduce(Player player)
    {
        var list = new SCMissionInit
        {
            actived = true, missions = [.. MissionList.Groups.SelectMany(group => MissionList.Of(player, group))],
        };
        player.Get<MissionBook>().Told = list.missions.ToDictionary(mission => mission.missionSn, mission => mission.progress);
        player.Push(list);
    }

    private static void ReportAll(Player player)
    {
        foreach (var group in MissionList.Groups) MissionList.Report(player, group);
    }

    private static void CountToday(Player player, Counted deed)
    {
        if (!MissionList.Dailies.Any(row => row.taskConditon == deed.Condition)) return;

        var today = MissionBook.Of(player).Today;
        var before = today.GetValueOrDefault(deed.Condition);
        var open = MissionList.Dailies.Where(row => row.taskConditon == deed.Condition && row.targetNum > before).ToList();
        if (open.Count == 0) return;

        var progress = today[deed.Condition] = deed.Advance(deed.Condition, before, open.Max(row => row.targetNum));
        if (open.Exists(row => row.targetNum <= progress)) MissionList.Report(player, MissionIds.DailyGroup);
        else open.ForEach(row => MissionList.ReportProgress(player, row.sn, progress));
    }

    private static void CountSips(Player player, Crafted deed)
    {
        if (deed.Item == ItemIds.SmallSip)
        {
            player.Get<MissionBook>().Count(MissionGoals.ForgeSips, deed.Count);
            MissionList.Report(player, MissionIds.FirstStepsGroup);
        }
    }
}
