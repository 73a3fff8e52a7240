namespace Tessaroon.Client;

/// <summary>What each queued pop-up opens.</summary>
internal static class PopUps
{
    private const int MonthRaceResults = 1324;
    private const int CountedInviteKind = 2, InviteEvent = 430007;

    private static PlayerModel Player => PlayerModel.Instance;

    /// <summary>Whether the pop-up shows the data it was queued with. The others read their model, so two would look the same.</summary>
    public static bool ShowsItsData(MessageQueueType type) => type
        is MessageQueueType.AllianceJoin or MessageQueueType.AllianceKickedOut or MessageQueueType.VipPast or MessageQueueType.VipRenew
        or MessageQueueType.Invite or MessageQueueType.Invited or MessageQueueType.MonthRaceReward
        or MessageQueueType.MonthRacePassReward or MessageQueueType.PopupEmail;

    /// <summary>A type that needs data and has none shows nothing. Unknown ones are the patch's, if there is one.</summary>
    public static void Show(MessageQueueType type, object?[] data)
    {
        var first = data.FirstOrDefault();
        switch (type)
        {
            case MessageQueueType.BuyGemSuccess:
                Window_GetDiamondScript.ShowIfOwed();
                break;
            case MessageQueueType.BattlePassGift:
                Window_BattlePassOpenScript.ShowIfNew();
                break;
            case MessageQueueType.AllianceTitanHuntResults:
                WindowManager.ShowWindow(WindowType.Window_AllianceTitanHuntResults);
                break;
            case MessageQueueType.AllianceWarResults:
                WindowManager.ShowWindow(WindowType.Window_AllianceWarResults);
                break;
            case MessageQueueType.BindAccount:
                break;
            case MessageQueueType.PVP:
                if (BattleLogModel.Instance.enemyRaidlogs.Count > 0) WindowManager.ShowWindow(WindowType.Window_EnemyRaid);
                break;
            case MessageQueueType.AllianceJoin or MessageQueueType.AllianceKickedOut:
                if (first is SCLeagueNotice notice) AllianceNotificationModel.Instance.ShowAllianceTwiceNotarize(notice);
                break;
            case MessageQueueType.VipPast:
                RemindOnce("VipPastTip", first, WindowType.Window_VipPast);
                break;
            case MessageQueueType.VipRenew:
                RemindOnce("VipRenewTip", first, WindowType.Window_VipRenew);
                break;
            case MessageQueueType.Invite:
                if (first is int kind) AskForInviteReward(kind);
                break;
            case MessageQueueType.Invited:
                if (first is int page) WindowManager.ShowWindow(WindowType.Window_Friend, new Window_Friend.Param(page));
                break;
            case MessageQueueType.MonthRaceReward:
                WindowManager.ShowWindow(MonthRaceResults, first);
                break;
            case MessageQueueType.MonthRacePassReward:
                if (first is SCAllPassReward reward) ShowPassReward(reward);
                break;
            case MessageQueueType.SevenSignIn:
                Window_SignInPop.ShowIfNew();
                break;
            case MessageQueueType.Rate:
                WindowManager.ShowWindow(WindowType.Window_Rate);
                break;
            case MessageQueueType.PopupEmail:
                if (first is EmailData { State: (int)MailState.Unread } mail) EmailReader.Show(mail);
                break;
            default:
                hotMgr.appdomain?.Invoke("Hot_Project.HotMessageQueueManager", "MessageTip", (int)type);
                break;
        }
    }

    private static void RemindOnce(string flag, object? expiry, int window)
    {
        if (expiry is null) return;
        Settings.Set($"{flag}_{Player.ID}_{expiry}", 1);
        WindowManager.ShowWindow(window);
    }

    private static void AskForInviteReward(int kind)
    {
        GlobalConstants.inviteType = kind;
        if (kind == CountedInviteKind)
            DataCollectionManager.Instance.LoadInviteCollection(InviteEvent, Player.inviteCode ?? "", $"{Player.Level}", "");
        Net.Send(new CSGetInviteReward { rtype = kind }, true);
    }

    private static void ShowPassReward(SCAllPassReward reward) => WindowManager.ShowWindow(
        WindowType.Window_SummonBoxGetReward,
        new Window_ChapterBoxGetRewardScript.Param(
            FromType.FROM_DIAMOND_GIFT_BAG, CommonUtil.TextOf("event_quest_tier_completed_txt"),
            DDropInfo: reward.dropInfo));
}
