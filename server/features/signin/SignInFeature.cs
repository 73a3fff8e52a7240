namespace Tessaroon.Server;

/// <summary>
/// One gift for each day on which the player looks in, in weeks of seven. A gift's <c>sn</c> is its drop and its <c>level</c> its
/// day of the week; <c>timeout</c> is the next midnight.
/// </summary>
internal sealed class SignInFeature : IFeature
{
    private const int Refused = (int)AnswerCode.Refused;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Report);
        on.Request<CSNewPlayerGiftMessage>((player, _) => Report(player));
        on.Request<CSNewPlayerGiftGainMessage>(
            Claim, refused: request => new SCNewPlayerGiftGainMessage { sn = request.sn, ret = Refused });
        on.Midnight(Report);
    }

    /// <summary>A full week stays in sight until the next day.</summary>
    private static List<DNewPlayerGiftInfo> WeekOf(Player player)
    {
        var visits = player.Get<Visits>();
        var isDue = visits.LastDay < player.Today();
        var (week, today) = Math.DivRem(isDue ? visits.Count : visits.Count - 1, MissionIds.SignInDays);
        return
        [
            .. from index in Enumerable.Range(0, MissionIds.SignInDays)
               let begun = index == today && isDue ? GiftState.Ready : GiftState.Taken
               let state = index > today ? GiftState.Waiting : begun
               select new DNewPlayerGiftInfo { sn = MissionIds.SignInDrop(index + 1, week == 0), level = index + 1, state = (int)state },
        ];
    }

    private static void Report(Player player)
    {
        player.Push(new SCNewPlayerGiftInfoMessage { timeout = Calendar.StartOf(player.Today() + 1), gifts = WeekOf(player) });
    }

    private static void Claim(Player player, CSNewPlayerGiftGainMessage request)
    {
        var ready = WeekOf(player).Find(gift => gift.state == (int)GiftState.Ready) ?? throw new Refusal(MissionRefusals.SignedIn);
        Refusal.Unless(ready.sn == request.sn);
        var visits = player.Get<Visits>();
        visits.Count++;
        visits.LastDay = player.Today();
        var answer = new SCNewPlayerGiftGainMessage { sn = ready.sn, ret = 0, dropInfo = player.GrantDrop(ready.sn, RewardSource.SignIn) };
        Report(player);
        player.Push(answer);
    }

    private sealed class Visits
    {
        public int Count { get; set; }

        public int LastDay { get; set; }
    }
}
