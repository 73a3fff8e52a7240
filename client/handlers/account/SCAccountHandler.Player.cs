namespace Tessaroon.Client;

// What a message leaves out has not changed, so every field is asked whether it is there.
public sealed partial class SCAccountHandler
{
    private static PlayerModel Player => PlayerModel.Instance;
    private static NotificationManager Events => NotificationManager.Instance;

    /// <summary>The tutorial calls it too, with updates of its own making.</summary>
    [Receives]
    public static void OnSCHumanUpdate(SCHumanUpdate message)
    {
        Log.Info("玩家数据更新!");
        if (message.human is { } human)
        {
            UpdateAmounts(human);
            if (human.levelSpecified) RiseTo(human.level);
            UpdateProfile(human);
            UpdateVip(human);
            UpdateAccount(human);
        }

        Events.Notify(ApplicationCMD.SCHumanUpdate);
    }

    [Receives]
    public void OnSCHumanRecordInit(SCHumanRecordInit message)
    {
        PlayerAvatarModel.Instance.ClearAcatarInfoList();
        if (message.humanRecord is not { } record) return;
        UpdateAchievements(record);
        UpdateProgress(record);
    }

    [Receives]
    public void OnSCHumanRecordUpdate(SCHumanRecordUpdate message)
    {
        if (message.humanRecord is not { } record) return;
        UpdateAchievements(record);
        Events.Notify(ApplicationCMD.SCHumanRecordUpdate);
        UpdateProgress(record);
    }

    private static void UpdateAmounts(DHuman human)
    {
        if (human.foodSpecified) Player.UpDateTokNum(TokenNames.Food, human.food);
        if (human.ironSpecified) Player.UpDateTokNum(TokenNames.Mineral, human.iron);
        if (human.recruitSpecified) Player.UpDateTokNum(TokenNames.Recruit, human.recruit);
        if (human.diamondSpecified) Player.UpDateTokNum(TokenNames.Gem, human.diamond);
        if (human.expSpecified) Player.UpDateTokNum(TokenNames.Exp, human.exp);
        if (human.pveEnergySpecified) Player.UpDateTokNum(TokenNames.PveEnergy, human.pveEnergy);
        if (human.raidEnergySpecified) Player.UpDateTokNum(TokenNames.RaidEnergy, human.raidEnergy);
        if (human.bossEnergySpecified) Player.UpDateTokNum(TokenNames.BossEnergy, human.bossEnergy);
        if (human.oreSpecified) Player.UpDateTokNum(TokenNames.Ore, human.ore);
        if (human.serumSpecified) Player.UpDateTokNum(TokenNames.Serum, human.serum);
        if (human.qorbSpecified) Player.SetQorb(human.qorb);
        if (human.addPveEnergyTimeSpecified) Player.SetLastPveEnergyTime(human.addPveEnergyTime);
        if (human.addRaidEnergyTimeSpecified) Player.SetLastRaidEnergyTime(human.addRaidEnergyTime);
        if (human.addBossEnergyTimeSpecified) Player.SetLastBossEnergyTime(human.addBossEnergyTime);
    }

    private static void RiseTo(int level)
    {
        if (Player.Level > 0 && level > Player.Level) TipManager.Instance.ShowLevelUpTip(Player.Level, level);
        Player.SetLevel(level);
        Player.LevelUp();
        Player.IsLevelUp = true;
        Player.SetHeroBagAmount(Player.BuyHeroBagAmount);
        Player.SetExpBagAmount(Player.BuyExpBagAmount);
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_LEVEL_UP, "", "", "", "");
    }

    private static void UpdateProfile(DHuman human)
    {
        if (human.nameSpecified) Player.SetUserName(human.name);
        if (human.medalSpecified) Player.SetMedal(human.medal);
        if (human.defendTeamIdSpecified) EditTeamNewModel.Instance.DefendTeamId = human.defendTeamId;
        if (human.buyHeroBagAmountSpecified) Player.SetHeroBagAmount(human.buyHeroBagAmount);
        if (human.freeCnTimesSpecified) Player.SetFreeCnTimes(human.freeCnTimes);
        if (human.imageIdSpecified) Player.SetUserImage(human.imageId);
    }

    private static void UpdateVip(DHuman human)
    {
        if (human.vipExpireTimeSpecified)
        {
            Events.Notify(ApplicationCMD.VIPBUYSUCCESS, Player.IsVip);
            Player.SetVipExpireTime(human.vipExpireTime);
        }

        if (human.lastVipRewardTimeSpecified) Player.SetLastVipRewardTime(human.lastVipRewardTime);
        if (!human.vipSnSpecified) return;
        Player.SetVipSn(human.vipSn);
        Events.Notify(ApplicationCMD.VIPUPDATE, human.vipSn);
    }

    private static void UpdateAccount(DHuman human)
    {
        if (human.avatarInfoSpecified) PlayerAvatarModel.Instance.SetAvatarInfo(human.avatarInfo);
        if (human.totalPaySpecified) Player.SetTotalCost(human.totalPay);
        if (human.babelEnergySpecified) Player.UpDateTokNum(TokenNames.BabylonTower, human.babelEnergy);
        if (human.addBabelEnergyTimeSpecified) Player.SetLastBTEnergyTime(human.addBabelEnergyTime);
        if (human.emailSpecified) Player.SetUserEmail(human.email);
        if (human.accountAddressSpecified) Player.SetUserAccountAddress(human.accountAddress);
    }

    private static void UpdateAchievements(DHumanRecord record)
    {
        if (record.normalMissionIdSpecified) Player.SetNormalMissionId(record.normalMissionId);
        if (record.hardMissionIdSpecified) Player.SetHardMissionId(record.hardMissionId);
        if (record.highestTrophiesSpecified) Player.SetHighestTrophies(record.highestTrophies);
        if (record.mostPowerfulHeroSpecified) Player.SetMostPowerfulHero(record.mostPowerfulHero);
        if (record.highestComboSpecified) Player.SetHighestCombo(record.highestCombo);
        if (record.raidWinsSpecified) Player.SetRaidWins(record.raidWins);
        if (record.titansDefeatedSpecified) Player.SetTitansDefeated(record.titansDefeated);
        if (record.strongestTitansDefeatedSpecified) Player.SetStrongestTitansDefeated(record.strongestTitansDefeated);
        if (record.highestTitanDamageSpecified) Player.SetHighestTitanDamage(record.highestTitanDamage);
        if (record.finishingTitanStrikesSpecified) Player.SetFinishingTitanStrikes(record.finishingTitanStrikes);
        if (record.longestRaidWinStreakSpecified) Player.SetLongestRaidWinStreak(record.longestRaidWinStreak);
        if (record.facebookRewardSpecified) Player.SetFbReward(record.facebookReward);
        if (record.lastVideoAdverTimeSpecified) Player.SetLastVideoAdTime(record.lastVideoAdverTime);
        PlayerAvatarModel.Instance.SetAcatarInfoList(record.buyAvatar);
        if (record.guideRecords.Count > 0) Player.SetGuideRecords(record.guideRecords);
    }

    private static void UpdateProgress(DHumanRecord record)
    {
        if (record.videoAdverBoxDaySpecified) Player.SetVideoAdverBoxDay(record.videoAdverBoxDay);
        if (record.videoAdverBoxIndexSpecified) Player.SetVideoAdverBoxIndex(record.videoAdverBoxIndex);
        if (record.finishOfflineGuideSpecified) Player.SetFinishOfflineGuide(record.finishOfflineGuide);
        if (record.rewardVideoDailyLimitSpecified) Player.SetRewardVideoDailyLimit(record.rewardVideoDailyLimit);
        if (record.rewardVideoIntervalTimeSpecified) Player.SetRewardVideoIntervalTime(record.rewardVideoIntervalTime);
        if (record.rewardVideoNumDaySpecified) Player.SetRewardVideoNumDay(record.rewardVideoNumDay);
        if (record.bindWalletRewardSpecified) Player.SetBindWalletReward(record.bindWalletReward);
    }
}
