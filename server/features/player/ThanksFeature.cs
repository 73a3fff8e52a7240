/*
 * Guards three things that a player gets or is asked once, with their state kept in Thanks. Gift
 * codes and the link reward are marked as used before anything is granted, so a repeat is refused.
 * The rating moves from null to None when the question is due, and to an answer when the client
 * replies; login repeats the question while it stands at None.
 */
namespace Tessaroon.Server;

/// <summary>What happens once in a city's life: each gift code, the gems for a linked account, and the question for a rating.</summary>
internal sealed class ThanksFeature : IFeature
{
    private static readonly int RatingLevel = LevelIds.Of(3, LevelIds.BossStage);

    public void Register(Registry on)
    {
        on.Request<CSUseGiftCode>(Redeem, refused: (_, code) => new SCUseGiftCode { errorCode = code });
        on.Request<CSObtainFacebookReward>((player, _) => PayForLink(player), refused: _ => new SCObtainFacebookReward { result = false });
        on.Request<CSGameRate>(KeepRating, refused: _ => new SCGameRate { rateRecord = (int)RatingAnswer.Closed });
        on.Deed<LevelWon>(NoteWin);
        on.Login(LoginStage.Rest, Remind);
    }

    private static void Redeem(Player player, CSUseGiftCode request)
    {
        // A missing code becomes empty text, and " abc " becomes "ABC", so different spellings
        // count as the same used code.
        var code = (request.giftcode ?? "").Trim().ToUpperInvariant();
        Refusal.Unless(GiftCodes.Drops.TryGetValue(code, out var drop), GiftCodeRefusal.Unknown);
        // Add is false for a code already in the set, so one call both checks and marks. Unknown
        // codes were turned away above and never enter it.
        Refusal.Unless(player.Get<Thanks>().UsedCodes.Add(code), GiftCodeRefusal.Used);
        player.Push(new SCUseGiftCode { errorCode = 0, rewards = player.GrantDrop(drop, RewardSource.GiftCode) });
    }

    // Links are made on the device and there is no provider to ask, so all that the server can hold to is "once".
    private static void PayForLink(Player player)
    {
        var thanks = player.Get<Thanks>();
        Refusal.Unless(!thanks.HasLinkReward, "link_reward_taken");
        thanks.HasLinkReward = true;
        // The game constant is text, so Arguments reads the number from it.
        var gems = new Arguments(GameRows.Shipped.ValueOf(GameConstants.SIGN_FACEBOOK_REWARD_NUMBER)).Number<int>();
        player.Grant([Reward.Resource(ResourceIds.Gems, gems)], RewardSource.LinkedAccount);
        TellOfLinkReward(player);
        player.Push(new SCObtainFacebookReward { result = true });
    }

    private static void KeepRating(Player player, CSGameRate request)
    {
        var answer = (RatingAnswer)request.rateRecord;
        // None is a defined value but means that the question is still open; storing it as an
        // answer would bring the question back at the next login.
        Refusal.Unless(answer != RatingAnswer.None && Enum.IsDefined(answer));
        player.Get<Thanks>().Rating = answer;
        player.Push(new SCGameRate { rateRecord = request.rateRecord });
    }

    private static void NoteWin(Player player, LevelWon deed)
    {
        var thanks = player.Get<Thanks>();
        // Only null lets the question start, so winning the level again neither asks twice nor
        // wipes out an answer.
        if (deed.Level != RatingLevel || thanks.Rating is not null) return;

        thanks.Rating = RatingAnswer.None;
        player.Push(new SCGameRate { rateRecord = (int)RatingAnswer.None });
    }

    /// <summary>
    /// Both messages restate stored state and grant nothing, so they can be sent at every login.
    /// </summary>
    private static void Remind(Player player)
    {
        var thanks = player.Get<Thanks>();
        if (thanks.HasLinkReward) TellOfLinkReward(player);
        if (thanks.Rating == RatingAnswer.None) player.Push(new SCGameRate { rateRecord = (int)RatingAnswer.None });
    }

    private static void TellOfLinkReward(Player player) =>
        player.Push(new SCHumanRecordUpdate { humanRecord = new() { facebookReward = true } });

    private sealed class Thanks
    {
        public HashSet<string> UsedCodes { get; set; } = [];

        public bool HasLinkReward { get; set; }

        /// <summary>Null until the question is due.</summary>
        public RatingAnswer? Rating { get; set; }
    }
}
