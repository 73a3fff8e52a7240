namespace Tessaroon.Server;

/// <summary>What a war brings, at its end and from the chest. Only people who have attacked get anything.</summary>
internal static class WarRewards
{
    private const int Named = 10;

    private static readonly Letter LateReward = new("letter_war_title", "letter_war");

    public static void Award(Change change, War war, WarNews news)
    {
        foreach (var side in war.Sides)
        {
            var outcome = war.OutcomeFor(side.AllianceId);
            if (change.FindAlliance(side.AllianceId) is { } alliance)
            {
                alliance.WarScore += PointsFor(outcome);
                AllianceReports.TellMembers(change, alliance, new());
                NameAttackers(change, side);
            }

            var infos = new[] { side, war.Against(side) }.Select(each => Describe(change, each)).ToList();
            var message = new SCLeagueWarReward { winStatus = (int)outcome, dropInfo = [GemsFor(outcome).Describe()], infos = infos };
            foreach (var member in side.Members.Where(member => member.Attacks > 0))
            {
                var player = change.Player(member.PlayerId);
                if (player.IsNeighbour()) continue;

                Award(player, outcome, message);
                if (member.HasLeft) SendAsLetter(player);
                else news.Results.Add((player, message));
            }
        }
    }

    /// <summary>Pays the latest result. Asked twice, it pays once.</summary>
    public static void Collect(Player player)
    {
        var part = player.Get<WarPart>();
        Refusal.Unless(part.Result is not null, AnswerCode.Refused);
        player.Grant([GemsFor(part.Result.Outcome)], RewardSource.War);
        part.Result = null;
    }

    /// <summary>For a result that nobody will look at any more, as there is a newer one or no alliance.</summary>
    public static void SendAsLetter(Player player)
    {
        var part = player.Get<WarPart>();
        if (part.Result is not { } result) return;

        player.SendLetter(LateReward with { Presents = [GemsFor(result.Outcome)] });
        part.Result = null;
    }

    public static List<DBonus> OpenChest(Player player)
    {
        var part = player.Get<WarPart>();
        Refusal.Unless(part.IsChestFull, AnswerCode.Refused);
        part.ChestPoints -= WarPart.FullChest;
        return player.GrantDrop(DropIds.WarChest, RewardSource.War);
    }

    private static void Award(Player player, WarOutcome outcome, SCLeagueWarReward message)
    {
        SendAsLetter(player);
        var part = player.Get<WarPart>();
        part.ChestPoints += PointsFor(outcome);
        part.Result = new(outcome, MessageCodec.Write(message));
    }

    private static Reward GemsFor(WarOutcome outcome) => Reward.Resource(ResourceIds.Gems, PointsFor(outcome));

    /// <summary>The same number of gems, of points for the chest and of war points for the alliance.</summary>
    private static int PointsFor(WarOutcome outcome) =>
        GameRows.Shipped.ValueOf(GameConstants.ALLIANCE_WAR_CHEST_ADD_NUMBER)[outcome - WarOutcome.Won];

    private static void NameAttackers(Change change, WarSide side)
    {
        var best = side.Members.Where(member => member.Earned > 0).OrderByDescending(member => member.Earned).Take(Named)
            .Select(member => (change.Player(member.PlayerId), member.Earned)).ToList();
        if (best.Count > 0) AllianceChat.NameAttackers(side.AllianceId, AllianceNotices.WarAttacker, best);
    }

    /// <summary>With the member who has earned most, if anybody has.</summary>
    private static DLeagueWarRewardInfo Describe(Change change, WarSide side)
    {
        var info = new DLeagueWarRewardInfo
        {
            leagueId = side.AllianceId, name = side.Name, banner = side.Sign, bannerBackgroud = side.Cloth, point = side.Points,
        };
        if (side.Members.MaxBy(member => member.Earned) is not { Earned: > 0 } best) return info;

        var player = change.Player(best.PlayerId);
        var profile = player.Get<Profile>();
        info.humanId = player.Id;
        info.humanName = profile.Name;
        info.imageId = player.FaceAddress();
        info.avatarInfo = profile.AvatarInfo;
        info.medal = profile.Medals;
        info.level = profile.Level;
        info.humanPoint = best.Earned;
        return info;
    }
}
