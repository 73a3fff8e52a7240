namespace Tessaroon.Client;

public sealed partial class PlayerInfoModel
{
    /// <summary>The short ids of the players for whom a login switches the log and its viewer on. None as shipped.</summary>
    public HashSet<string> DebugAccounts { get; } = [];

    /// <summary>Copies the record of a character login into the models.</summary>
    /// <returns>False for an unusable record: it is logged, nothing is changed, and the caller must fail the login.</returns>
    public bool InitFromLoginData(DHuman? human)
    {
        if (human is not { settings: { } settings } || !PlayerModel.TryParseQorb(human.qorb, out _))
        {
            Log.Error("The player's record lacks its settings or has a token balance that is no number");
            return false;
        }

        // The order matters: the clock and the id decide on the VIP reminders, the level on bag sizes and energy.
        if (human.lastLoginDateSpecified) LoadServerTime(human.lastLoginDate);
        LoginTimestamp = CurrentTimestamp;
        FillIdentity(human);
        Pd.SetLevel(human.level);
        Pd.SetExp(human.exp);
        FillAmounts(human);
        FillSettings(settings);
        FillPurchases(human);
        PlayerAvatarModel.Instance.SetAvatarInfo(human.avatarInfo);
        EditTeamNewModel.Instance.DefendTeamId = human.defendTeamId;
        GuideManager.Instance.HandleClientSet(human.clientSet);
        if (!GameConfigManager.Instance.HideSDKLogin) SetUpDiagnostics();
        return true;
    }

    private void FillIdentity(DHuman human)
    {
        Pd.SetUserID(human.id);
        Pd.PlayerShrotId = human.shrotId;
        Pd.SetUserName(human.name);
        Pd.SetUserImage(human.imageId);
        Pd.SetIsNewUser(human.isNewUser);
        Pd.SetLocaleLanguage(human.locale);
        Pd.SetCreateTime(human.timeCreate);
        Pd.SetLastLoginDate(human.lastLoginDate);
        Pd.SetLastLogoutDate(human.lastLogoutDate);
        Pd.SetFreeCnTimes(human.freeCnTimes);
        Pd.SetUserEmail(human.email);
        Pd.SetUserAccountAddress(human.accountAddress);
    }

    private void FillAmounts(DHuman human)
    {
        Pd.SetGem(human.diamond);
        Pd.SetFood(human.food);
        Pd.SetMineral(human.iron);
        Pd.SetRecruitNum(human.recruit);
        Pd.SetSerum(human.serum);
        Pd.SetOreNum(human.ore);
        Pd.SetMedal(human.medal);
        Pd.SetPveEnergy(human.pveEnergy);
        Pd.SetRaidEnergy(human.raidEnergy);
        Pd.SetBossEnergy(human.bossEnergy);
        Pd.SetBTEnergy(human.babelEnergy);
        Pd.SetMaxPveEnergy(Pd.ConfHuman?.pveEnergy ?? 0);
        Pd.SetMaxRaidEnergy(GameConstants.INIT_TOKEN_PVP_PRE.Value);
        Pd.SetMaxBossEnergy(GameConstants.INIT_TOKEN_ALLIANCE_BOSS_PRE.Value);
        Pd.SetLastPveEnergyTime(human.addPveEnergyTime);
        Pd.SetLastRaidEnergyTime(human.addRaidEnergyTime);
        Pd.SetLastBossEnergyTime(human.addBossEnergyTime);
        Pd.SetLastBTEnergyTime(human.addBabelEnergyTime);

        // Last, because it tells the counters, which then find every amount in place.
        Pd.SetQorb(human.qorb);
    }

    private void FillSettings(DSettingInfo settings)
    {
        // An account that has never chosen a language goes on in that of the device.
        var ofDevice = Settings.GetText(LanguageManager.saveLanguageTypeName, CommonUtil.GetLanguageFromSDK());
        Pd.SetLanguageSetting(settings.langSpecified ? settings.lang : ofDevice);
        Pd.SetMusicSetting(settings.music);
        Pd.SetSoundSetting(settings.sound);
        Pd.SetPushSetting(settings.push);
        Pd.SetColorBlindness(settings.colormode);
    }

    private void FillPurchases(DHuman human)
    {
        Pd.InitDiamondPairs();
        Pd.SetHeroBagAmount(human.buyHeroBagAmount);
        Pd.SetVipExpireTime(human.vipExpireTime);
        Pd.SetLastVipRewardTime(human.lastVipRewardTime);
        Pd.SetVipSn(human.vipSn);
        Pd.SetTotalCost(human.totalPay);
    }

    private void SetUpDiagnostics()
    {
        CrashReports.Instance.UserId = Pd.PlayerShrotId;
        if (!DebugAccounts.Contains(Pd.PlayerShrotId)) return;
        Log.ShowLog = true;
        OutLog.Show($"Debug account {Pd.PlayerShrotId}");
    }
}
