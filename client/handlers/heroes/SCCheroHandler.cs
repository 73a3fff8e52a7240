namespace Tessaroon.Client;

/// <summary>Keeps the heroes as the server has them, and shows what has come of a hero's growth.</summary>
/// <remarks>The server sends the reason of a refusal as a tip of its own, so a refused answer is only logged here.</remarks>
public sealed class SCCheroHandler : MessageHandler
{
    private static HeroModel Heroes => HeroModel.Instance;

    public static void SCHeroUpgradeRankSucceed(SCCHeroUpgradeRank message)
    {
        if (Held(message.heroId) is { } hero) HeroModel.OpenWindowAscendAnimation(hero.ID);
    }

    /// <summary>Comes before the update of the collection, which therefore still holds the hero as he was.</summary>
    [Receives]
    public static void OnSCCHeroUpgradeLevel(SCCHeroUpgradeLevel message)
    {
        if (!message.result || message.upgradeHero is null)
        {
            Log.Error($"OnSCCHeroUpgradeLevel:{message.errorCode}");
        }
        else if (HeroData.From(message.upgradeHero) is { HasRow: true } grown)
        {
            HeroModel.OpenWindowLevelUpAnimation(grown, Heroes.Find(grown.ID), OpenHeroAnimationType.HeroLevelUp);
        }
    }

    [Receives]
    public void OnSCContractHeroInit(SCContractHeroInit message)
    {
        Load(Heroes, Known(message.hero), hero => hero.ID, hero => hero);
        Recount();
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_FIVESTAR_HERO, "", "", "", "");
    }

    [Receives]
    public void OnSCContractHeroUpdate(SCContractHeroUpdate message)
    {
        Change(Heroes, Known(message.add), message.del, Known(message.mod), hero => hero.ID, hero => hero);
        Recount();
    }

    [Receives]
    public void OnSCCHeroUpgradeRank(SCCHeroUpgradeRank message)
    {
        if (message.result) SCHeroUpgradeRankSucceed(message);
        else Log.Error($"OnSCCHeroUpgradeRank:{message.errorCode}");
    }

    [Receives]
    public void OnSCHatchHero(SCHatchHero message)
    {
        if (message.result) NotificationManager.Instance.NotifyImmediate(ApplicationCMD.RefreshIncubate);
        else Log.Error($"OnSCHatchHero error Code{message.errorCode}");
        Heroes.isFuhuaingZombie = false;
    }

    [Receives]
    public void OnSCObtainHero(SCObtainHero message)
    {
        if (!message.result)
        {
            Log.Error($"OnSCObtainHero errorCode{message.errorCode}");
            return;
        }

        NotificationManager.Instance.Notify(ApplicationCMD.OnSCObtainHero);
        if (Held(message.heroId) is not { } hero) return;
        if (Heroes.IsShowingHero)
        {
            Heroes.NeedShowHeroData = hero;
            return;
        }

        Heroes.IsShowingHero = true;
        HeroModel.OpenWindowHeroShow(hero, OpenHeroInfoType.FromBattleResult);
    }

    [Receives]
    public void OnSCPassiveSkillUpgrade(SCPassiveSkillUpgrade message)
    {
        if (message.result) HeroModel.OpenWindowSkillLevelUpShow(message.heroId);
        else Log.Error($"OnSCPassiveSkillUpgrade{message.errorCode}");
    }

    [Receives]
    public void OnSCLearnTalent(SCLearnTalent message)
    {
        if (!message.result)
        {
            Log.Error($"天赋升级错误,errorCode = {message.errorCode}");
            return;
        }

        TipManager.Instance.HideTalentInfoTip();
        NotificationManager.Instance.Notify(ApplicationCMD.TalentWindowRefresh);
    }

    [Receives]
    public void OnSCResetHeroTalent(SCResetHeroTalent message)
    {
        if (!message.result)
        {
            Log.Error($"天赋重置错误,errorCode = {message.errorCode}");
            return;
        }

        NotificationManager.Instance.Notify(ApplicationCMD.RemoveTalentRefreshNotify);
        if (message.dropInfo.Count > 0)
        {
            var refund = new Window_ChapterBoxGetRewardScript.Param
            {
                FromType = FromType.FROM_RESET_HERO_TALENT,
                DDropInfo = message.dropInfo,
            };
            WindowManager.ShowWindow(WindowType.Window_ChapterBoxGetReward, refund);
        }

        WindowManager.HideWindow(WindowType.Window_TalentReset);
    }

    private static HeroData? Held(long id)
    {
        var hero = Heroes.Find(id);
        if (hero is null) Log.Error($"hero data is null :{id}");
        return hero;
    }

    /// <summary>A hero without a row has been logged and stays out, or every list would fail on him.</summary>
    private static List<HeroData> Known(List<DContractHero> records)
    {
        var heroes = records.Where(record => record.confId != 0).Select(HeroData.From).Where(hero => hero.HasRow).ToList();
        var locked = HeroLocks.Read();
        heroes.ForEach(hero => hero.IsLock = locked.Contains(hero.ID));
        return heroes;
    }

    private static void Recount()
    {
        Heroes.SetAllListPoint();
        HomeModel.Instance.CountFreeHeroes();
    }
}
