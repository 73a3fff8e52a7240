/*
 * Keeps the player's progress, best results, claimed rewards, video advert counters and guide
 * records. Nearly everything is stored as it is handed over, so a record is not compared with the
 * one before and a lower value replaces a higher one. SetFinishOfflineGuide is the one setter that
 * reaches beyond the model: it also sets up the areas of the home grid.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    /// <summary>
    /// Areas 0, 1 and 2 belong to the tutorial; the number is also the first area outside it.
    /// </summary>
    private const int TutorialAreas = 3;
    /// <summary>
    /// The loop's exclusive end, so the last area is 8.
    /// </summary>
    private const int HomeAreas = 9;

    public int NormalMissionId { get; private set; }
    public int HardMissionId { get; private set; }
    public int HighestTrophies { get; private set; }
    public int MostPowerfulHero { get; private set; }
    public int HighestCombo { get; private set; }
    public int RaidWins { get; private set; }
    public int TitansDefeated { get; private set; }
    public int StrongestTitansDefeated { get; private set; }
    public int HighestTitanDamage { get; private set; }
    public int FinishingTitanStrikes { get; private set; }
    public int LongestRaidWinStreak { get; private set; }
    public int fiveStarNum { get; private set; }
    public bool facebookReward { get; private set; }
    public bool bindWalletReward { get; private set; }
    public long lastVideoAdverTime { get; private set; }
    public int videoAdverBoxIndex { get; private set; }
    public int videoAdverBoxDay { get; private set; }
    public int rewardVideoDailyLimit { get; private set; }
    public int rewardVideoIntervalTime { get; private set; }
    public int rewardVideoNumDay { get; private set; }
    /// <summary>
    /// A session's end puts a fresh empty list here and does not clear the old one, so a holder of
    /// the earlier list keeps its contents.
    /// </summary>
    public List<int> GuideRecords { get; private set; } = [];
    public bool finishOfflineGuide { get; private set; }

    public void SetNormalMissionId(int value) => NormalMissionId = value;
    public void SetHardMissionId(int value) => HardMissionId = value;
    public void SetHighestTrophies(int value) => HighestTrophies = value;
    public void SetMostPowerfulHero(int value) => MostPowerfulHero = value;
    public void SetHighestCombo(int value) => HighestCombo = value;
    public void SetRaidWins(int value) => RaidWins = value;
    public void SetTitansDefeated(int value) => TitansDefeated = value;
    public void SetStrongestTitansDefeated(int value) => StrongestTitansDefeated = value;
    public void SetHighestTitanDamage(int value) => HighestTitanDamage = value;
    public void SetFinishingTitanStrikes(int value) => FinishingTitanStrikes = value;
    public void SetLongestRaidWinStreak(int value) => LongestRaidWinStreak = value;
    public void SetFbReward(bool value) => facebookReward = value;
    public void SetBindWalletReward(bool value) => bindWalletReward = value;
    /// <summary>
    /// The video advert values are only stored: neither the daily limit nor the interval is
    /// enforced or counted here.
    /// </summary>
    public void SetLastVideoAdTime(long value) => lastVideoAdverTime = value;
    public void SetVideoAdverBoxIndex(int value) => videoAdverBoxIndex = value;
    public void SetVideoAdverBoxDay(int value) => videoAdverBoxDay = value;
    public void SetRewardVideoDailyLimit(int value) => rewardVideoDailyLimit = value;
    public void SetRewardVideoIntervalTime(int value) => rewardVideoIntervalTime = value;
    public void SetRewardVideoNumDay(int value) => rewardVideoNumDay = value;
    /// <summary>
    /// Keeps the very list it is given, so later changes to that list by the caller show here too.
    /// </summary>
    public void SetGuideRecords(List<int> value) => GuideRecords = value;

    /// <summary>The areas that the tutorial frees stay blocked until it is done.</summary>
    public void SetFinishOfflineGuide(bool done)
    {
        // The reset at a session's end writes the property and not through this method, so it
        // leaves the areas untouched.
        finishOfflineGuide = done;
        var areas = HomeGridMonsterModel.Instance;
        // Runs before the loop, so that the areas are marked on a cleared state.
        if (!done) areas.ClearUnLockBlock();
        // Done goes through areas 0 to 8; not done starts at 3 and goes through 3 to 8, leaving 0,
        // 1 and 2 out.
        for (var area = done ? 0 : TutorialAreas; area < HomeAreas; area++) areas.SetAreaZombie(area, false);
    }
}
