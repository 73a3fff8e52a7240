namespace Tessaroon.Client;

/// <summary>What a server would say of shop, films and season, for scenes, tests and benchmarks. The player is logged in before.</summary>
public static class MadeUpShop
{
    private const long Hour = TimeSpan.MillisecondsPerHour, Day = TimeSpan.MillisecondsPerDay;
    private const int Resource = 1, Item = 2, Avatar = 5;

    private static readonly (int Sn, string Icon, int Target)[] Quests =
    [
        (1, "Zombie", 3), (2, "Food", 5), (3, "Hammer", 1), (4, "Energy", 20),
        (101, "Sword", 30), (102, "Supplies", 100), (103, "City", 20), (104, "Hero", 30), (105, "Rise", 25),
        (106, "HotIron", 10), (107, "Flag", 10), (108, "Scroll", 10), (109, "Bag", 5), (110, "Sun", 600),
    ];

    /// <summary>All packs, three gift bags of which the last is sold out, and three films seen.</summary>
    public static void Stock()
    {
        ShopModel.Instance.SCRechargePackageList(new() { payCallbackUrl = "" });
        var bags = new SCUserShopInfo();
        bags.diamondGiftbagList.AddRange(
            ConfGiftBag.array.Select(row => new DShopGiftBag { sn = row.sn, buyNum = row.sn / 3, leftTime = 70 * Hour }));
        ShopGiftModel.Instance.OnSCUserShopInfo(bags);
        new SCAccountHandler().OnSCHumanRecordUpdate(new()
        {
            humanRecord = new() { rewardVideoDailyLimit = 5, rewardVideoIntervalTime = 600, rewardVideoNumDay = 3, videoAdverBoxDay = 3 },
        });
    }

    /// <summary>A background in the first stall and a pin in the second.</summary>
    public static void AvatarOffers()
    {
        ApplicationModel.Instance.SetSwitch([new() { switchKey = SwitchConstants.AVATAR_SHOP_FUNC_OPEN, switchValue = "1" }]);
        var now = PlayerInfoModel.Instance.CurrentTimestampMiSecond;
        GiftModel.Instance.OnSCAvatarGiftUpdate(new()
        {
            gifts =
            {
                new() { sn = 1, stall = 1, goodsSn = 152, price = 80, timeStart = now, timeEnd = now + 50 * Hour },
                new() { sn = 2, stall = 2, goodsSn = 351, price = 150, timeStart = now, timeEnd = now + 5 * Hour },
            },
        });
    }

    /// <summary>Two more daily quests that ask for films: one on its way, one ready to be claimed.</summary>
    public static void FilmQuests()
    {
        var update = new SCActivityBattlepassUpdate();
        foreach (var (sn, seen) in ((int, int)[])[(5, 1), (6, 3)])
        {
            update.add.Add(new() { questSn = sn, process = seen });
            update.questConfs.Add(new()
            {
                sn = sn, icon = "Play", name = "battlepass_quest_films_name", description = "battlepass_quest_films_desc",
                type = (int)PassQuestType.Daily, objectiveType = BattlepassQuestInfo.WatchFilms, objectiveValue = 3, rewardExpCount = 20,
            });
        }

        BattlePassModel.Instance.OnSCActivityBattlepassUpdate(update);
    }

    /// <summary>A season of 30 levels in which all but the last two that were reached have been claimed.</summary>
    public static void Season(int level, bool isPaid = false, long millisecondsLeft = 12 * Day + 6 * Hour)
    {
        var state = new DActivityBattlepass { payFlag = isPaid ? 1 : 0, level = level, exp = 20 };
        var plan = new DActivityBattlepassConf { tempConf = new() { name = "battlepass_season_name" } };
        foreach (var (index, (sn, icon, target)) in Quests.Index())
        {
            var isDaily = sn < 100;
            plan.questConfs.Add(new()
            {
                sn = sn, icon = icon, name = $"battlepass_quest_{sn}_name", description = $"battlepass_quest_{sn}_desc",
                type = isDaily ? 1 : 0, objectiveValue = target,
                rewardExpCount = isDaily ? 20 : 80,
            });
            var process = index is 0 or 2 or 4 ? target : target * 3 / 5;
            state.questInfo.Add(new() { questSn = sn, process = process, flag = index == 2 ? 1 : 0 });
        }

        for (var each = 1; each <= 30; each++)
        {
            plan.levelConfs.Add(Level(each));
            if (each < level) state.rewardInfo.Add(new() { level = each, flag = isPaid && each < level - 1 ? 3 : 1 });
        }

        var end = PlayerInfoModel.Instance.CurrentTimestampMiSecond + millisecondsLeft;
        BattlePassModel.Instance.OnSCActivityBattlepassInit(
            new() { sn = 1, startTime = end - 28 * Day, endTime = end, giftSn = 301, battlepass = state, battlepassConf = plan });
    }

    private static DActivityBattlepassLevelConf Level(int level)
    {
        var (kind, id, count) = (level % 3) switch { 1 => (Item, 5005, 3), 2 => (Resource, 1, 20), _ => (Item, 2001 + level % 5, 2) };
        var (paidKind, paidId, paidCount) = level switch { 10 => (Avatar, 152, 1), 20 => (Avatar, 351, 1), _ => (kind, id, 2 * count) };
        return new()
        {
            level = level, reqExp = 60, reqGemsPerExp = 0.5f, reviewLevel = (level + 9) / 10 * 10,
            freePassRewardType = kind, freePassRewardId = id, freePassRewardCount = count,
            battlePassRewardType = paidKind, battlePassRewardId = paidId, battlePassRewardCount = paidCount,
            battlePassUIFlag = level % 10 == 0 ? 1 : 0,
        };
    }
}
