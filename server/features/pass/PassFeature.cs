namespace Tessaroon.Server;

/// <summary>The season pass: quests bring points, points bring levels, and each level has a free and a paid reward.</summary>
internal sealed class PassFeature : IFeature
{
    private const int Refused = (int)AnswerCode.Refused;
    private const int GrownPoints = (7 * Season.PointsOfALevel) + 20;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Arrive);
        on.Deed<LevelReached>((player, _) =>
        {
            if (player.Get<Season>().Number == 0) Arrive(player);
        });
        on.Deed<DayBegan>((player, _) => RenewDailyQuests(player));
        on.Deed<Counted>(Advance);
        on.Grow(LoginStage.Rest, player => GivePoints(player, Math.Max(0, GrownPoints - player.Get<Season>().Points)));
        on.Command("points", "AMOUNT", "gives points of the season pass", (player, words) => GivePoints(player, words.Number<ushort>()));

        on.Request<CSActivityBattlepassGainQuestReward>(
            ClaimQuest, refused: _ => new SCActivityBattlepassGainQuestReward { ret = Refused });
        on.Request<CSActivityBattlepassGainStoreExp>(ClaimStored, refused: _ => new SCActivityBattlepassGainStoreExp { ret = Refused });
        on.Request<CSActivityBattlepassGainLevelReward>(
            ClaimLevel, refused: _ => new SCActivityBattlepassGainLevelReward { ret = Refused });
        on.Request<CSActivityBattlepassBuyLevelExp>(BuyLevel, refused: _ => new SCActivityBattlepassBuyLevelExp { ret = Refused });
    }

    public static void OpenPaidTrack(Player player)
    {
        player.Get<Season>().IsPaid = true;
        Report(player);
    }

    private static void Report(Player player) => player.Push(PassReports.Update(player.Get<Season>()));

    private static void Arrive(Player player)
    {
        if (player.Get<Profile>().Level < GameRows.Shipped.ValueOf(GameConstants.BATTLEPASS_FEATURE_OPEN_LEVEL)) return;

        var season = player.Get<Season>();
        if (player.Now >= season.End)
        {
            SendLeftovers(player, season);
            Begin(player, season);
        }

        // A new day is told before, so the daily quests are today's. A season from an older version does not know that yet.
        season.Day = player.Today();
        player.Push(PassReports.Introduce(season));
    }

    /// <summary>Done quests count even if they were not claimed, so nobody loses points by staying away.</summary>
    private static void SendLeftovers(Player player, Season season)
    {
        season.AddPoints(season.StoredPoints + PassQuest.All.Where(season.CanClaim).Sum(quest => quest.Points));
        List<Reward> left =
        [
            .. from reward in Enumerable.Range(1, season.Level).SelectMany(season.Claim)
               group reward.Count by (reward.Type, reward.Id) into same
               select new Reward(same.Key.Type, same.Key.Id, same.Sum()),
        ];
        if (left.Count > 0)
        {
            player.SendLetter(
                new(ShopKeys.SeasonLetterTitle, ShopKeys.SeasonLetterBody) { Arguments = [$"{season.Level}"], Presents = left });
        }
    }

    private static void Begin(Player player, Season season)
    {
        season.Number++;
        season.Start = Calendar.StartOf(player.Today());
        season.End = Calendar.StartOf(player.Today() + Season.Days);
        season.IsPaid = false;
        season.Points = season.StoredPoints = 0;
        season.Progress.Clear();
        season.ClaimedQuests.Clear();
        season.ClaimedLevels.Clear();

        // Decorations in a letter count as owned while it lies there, so the new season does not give them again.
        var letters = player.Get<Mailbox>().Letters.Where(letter => letter.Expires > player.Now);
        var waiting = letters.SelectMany(letter => letter.Letter.Presents).Where(present => present.Type == RewardTypes.Avatar);
        season.Keepsakes = [.. player.Get<Wardrobe>().Owned.Keys, .. waiting.Select(present => present.Id)];
    }

    private static void RenewDailyQuests(Player player)
    {
        var season = player.Get<Season>();
        if (season.Number == 0) return;

        season.TurnTo(player.Today());
        if (player.IsOnline) Report(player);
    }

    private static void Advance(Player player, Counted deed)
    {
        var season = player.Get<Season>();
        if (!season.IsRunningAt(player.Now)) return;

        // A builder may finish after midnight, before the player is back to be told of the new day. A season from an older version has no
        // day until then, and keeps its quests.
        if (season.Day > 0) season.TurnTo(player.Today());
        foreach (var quest in PassQuest.All)
        {
            var before = season.Progress.GetValueOrDefault(quest.Id);
            var now = deed.Advance(quest.Condition, before, quest.Target);
            if (now != before)
            {
                season.Progress[quest.Id] = now;
                player.Push(new SCActivityBattlepassQuestUpdate { questSn = quest.Id, process = now });
            }
        }
    }

    private static void GivePoints(Player player, int points)
    {
        var season = player.Get<Season>();
        Refusal.Unless(season.Number > 0);
        season.AddPoints(points);
        Report(player);
    }

    private static void ClaimQuest(Player player, CSActivityBattlepassGainQuestReward request)
    {
        var season = player.Get<Season>();
        var quest = PassQuest.All.FirstOrDefault(each => each.Id == request.questSn);
        Refusal.Unless(quest is not null && season.IsRunningAt(player.Now) && season.CanClaim(quest));
        season.ClaimedQuests.Add(quest.Id);
        GivePoints(player, quest.Points);
        player.Push(new SCActivityBattlepassGainQuestReward { ret = 0 });
    }

    private static void ClaimStored(Player player, CSActivityBattlepassGainStoreExp request)
    {
        var season = player.Get<Season>();
        var points = season.StoredPoints;
        Refusal.Unless(points > 0);
        season.StoredPoints = 0;
        GivePoints(player, points);
        player.Push(new SCActivityBattlepassGainStoreExp { ret = 0 });
    }

    private static void ClaimLevel(Player player, CSActivityBattlepassGainLevelReward request)
    {
        var season = player.Get<Season>();
        Refusal.Unless(request.level >= 1 && request.level <= season.Level);
        var rewards = season.Claim(request.level);
        Refusal.Unless(rewards.Count > 0);
        var answer =
            new SCActivityBattlepassGainLevelReward { ret = 0, level = request.level, flag = (int)season.ClaimedLevels[request.level] };
        answer.dropInfo.AddRange(player.Grant(rewards, RewardSource.Pass));
        Report(player);
        player.Push(answer);
    }

    private static void BuyLevel(Player player, CSActivityBattlepassBuyLevelExp request)
    {
        var season = player.Get<Season>();
        Refusal.Unless(season.IsRunningAt(player.Now) && !season.IsFull);
        var missing = Season.PointsOfALevel - (season.Points % Season.PointsOfALevel);
        player.Pay(ResourceIds.Gems, ShopPrices.PassLevel(missing, Season.GemsPerPoint));
        GivePoints(player, missing);
        player.Push(new SCActivityBattlepassBuyLevelExp { ret = 0 });
    }
}
