namespace Tessaroon.Client;

/// <summary>A level: the reward for everybody on the left, that of the paid track on the right.</summary>
public sealed class BattlePassRewardsItem2 : BattlePassRewardsRow
{
    private const int MilestoneEvery = 5, Shines = 1;

    [Child("Paid/Prize")] private readonly PrizeCell AwardItem_1 = null!;
    [Child("Paid/Effect")] private readonly SceneObject Rect_AwardItemEffect1 = null!;
    [Child("Paid/Received")] private readonly GameButton GameButton_Received1 = null!;
    [Child("Paid/Lock")] private readonly GameButton Rect_Lock1 = null!;
    [Child("Free/Prize")] private readonly PrizeCell AwardItem_2 = null!;
    [Child("Free/Effect")] private readonly SceneObject Rect_AwardItemEffect2 = null!;
    [Child("Free/Received")] private readonly GameButton GameButton_Received2 = null!;
    [Child("GameButton_Claim")] private readonly GameButton GameButton_Claim = null!;
    [Child("GameButton_Claim/Face/Text")] private readonly LanguageText Text_Claim = null!;
    [Child("Rect_Progress")] private readonly SceneObject Rect_Progress = null!;
    [Child("Level/Text_Level")] private readonly Text Text_Level = null!;
    [Child("Level/Rect_Frame")] private readonly SceneObject Rect_Frame = null!;
    [Child("Level/Rect_LevelEffect")] private readonly SceneObject Rect_LevelEffect = null!;
    [Child("Level/Rect_BottoEffect")] private readonly SceneObject Rect_BottoEffect = null!;
    private Action? m_ClaimClick;

    [NotCopied]
    public BattlepassLevelInfo BattlepassLevelInfo { get; private set; } = new();

    /// <param name="receivedLevel">The level whose reward has just been claimed.</param>
    public void SetData(BattlePassData pass, BattlepassLevelInfo level, int receivedLevel, Action? claimClick, Action? buyClick)
    {
        BattlepassLevelInfo = level;
        m_ClaimClick = claimClick;
        AwardItem_1.Show(level.BattlePassRewardType, level.BattlePassRewardId, level.BattlePassRewardCount);
        AwardItem_2.Show(level.FreePassRewardType, level.FreePassRewardId, level.FreePassRewardCount);
        Rect_AwardItemEffect1.Active = level.BattlePassUIFlag == Shines;
        Rect_AwardItemEffect2.Active = level.FreePassUIFlag == Shines;
        Text_Level.Value = $"{level.Level}";
        Rect_BottoEffect.Active = level.Level % MilestoneEvery == 0;

        var isReached = pass.Level >= level.Level;
        Rect_Progress.Active = Rect_LevelEffect.Active = isReached;
        Rect_Frame.Active = !isReached;
        ShowClaims(level, isReached, pass.IsPaid, isNews: level.Level == receivedLevel);
        ShowPlate(pass, level.Level, buyClick);
    }

    protected override void Connect()
    {
        base.Connect();
        GameButton_Claim.Clicked += () => m_ClaimClick?.Invoke();
        Rect_Lock1.Clicked += Window_BattlePassGift.Offer;
        foreach (var mark in (GameButton[])[GameButton_Received1, GameButton_Received2])
        {
            mark.Clicked += () => RewardDetails.ShowWords(
                "ui_battlepass_tip_reward_claimed_title", "ui_battlepass_tip_reward_claimed_desc", mark.Transform.WorldPosition);
        }
    }

    private static void Mark(GameButton mark, bool isClaimed, bool isNews)
    {
        mark.SceneObject.Active = isClaimed;
        if (isClaimed && isNews) mark.Transform.ScaleTo(1, 0.3f).From(new(2)).Eased(Ease.OutBack);
    }

    private void ShowClaims(BattlepassLevelInfo level, bool isReached, bool isPaid, bool isNews)
    {
        var hasFree = level.FreePassRewardType != 0;
        var isPaidClaimed = isReached && level.Claimed.HasFlag(PassTracks.Paid);
        var isFreeClaimed = isReached && hasFree && level.Claimed.HasFlag(PassTracks.Free);
        Mark(GameButton_Received1, isPaidClaimed, isNews);
        Mark(GameButton_Received2, isFreeClaimed, isNews);
        Rect_Lock1.SceneObject.Active = !isPaid && !isPaidClaimed;

        // One button claims both. It stands beside the first reward that is still there.
        GameButton_Claim.SceneObject.Active = isReached && level.HasReward(isPaid);
        Text_Claim.SetKey(isPaid && hasFree && level.Claimed == PassTracks.None ? "ui_battlepass_claim_both" : "ui_battlepass_claim");
        var place = GameButton_Claim.Transform.AnchoredPosition;
        GameButton_Claim.Transform.AnchoredPosition = place with { X = MathF.Abs(place.X) * (hasFree && !isFreeClaimed ? -1 : 1) };
    }
}
