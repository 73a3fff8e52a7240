namespace Tessaroon.Client;

// Invitations, gift codes, and answers that belong to other models.
public sealed partial class SCAccountHandler
{
    private const int InviteAccepted = 430005, InviteFailed = 430010, InviteTooLate = 430011;

    /// <param name="errorCode">A <see cref="GiftCodeRefusal"/>, or a code that only a newer server knows.</param>
    public static string GetUseGiftCodeTip(int errorCode, string? param)
    {
        var key = $"use_code_gift_tip_{errorCode}";
        if (ConfKey.Get(key) is null) key = "use_code_gift_tip_other";
        if (string.IsNullOrEmpty(param)) return GameText.Of(key);
        return long.TryParse(param, out var moment)
            ? GameText.Of(key, TimeHelper.GetTipByTimestamp(moment))
            : $" Server Error: UseGiftCode errorCode{errorCode} param is Error!!";
    }

    [Receives]
    public void OnSCUseGiftCode(SCUseGiftCode message)
    {
        if (message.errorCode == 0)
        {
            ShowRewards(FromType.FROM_USE_CODE_GIFT, message.rewards);
            return;
        }

        Window_UseCodeGift.Explain(GetUseGiftCodeTip(message.errorCode, message.param));
    }

    [Receives]
    public void OnSCGetInviteReward(SCGetInviteReward message)
    {
        // Not when the window opens: by then the next reward may be waiting.
        MessageQueueManager.Instance.RemoveMessage(MessageQueueType.Invite);
        if (message.ret == (int)SocialResult.Done)
        {
            WindowManager.ShowWindow(WindowType.Window_FriendReward, new Window_FriendReward.Param { DDropInfo = message.dropInfo });
            return;
        }

        Log.Info($"GetInviteReward ret===={message.ret}");
        MessageQueueManager.Instance.CheckMessageQueue(0);
    }

    [Receives]
    public void OnSCInvitePushMsg(SCInvitePushMsg message)
    {
        if (message.ret != 0)
        {
            Log.Info($"OnSCInvitePushMsg === ret==={message.ret}");
            NotificationManager.Instance.Notify(ApplicationCMD.INVITE_INFO_FAILED, message.ret);
        }

        var (report, error) = message.ret switch
        {
            0 => (InviteAccepted, ""),
            Invitations.LevelTooHigh => (InviteTooLate, ""),
            _ => (InviteFailed, $"{message.ret}"),
        };
        var player = PlayerModel.Instance;
        DataCollectionManager.Instance.LoadInviteCollection(report, player.inviteCode ?? "", $"{player.Level}", error);
    }

    /// <summary>A report that failed is made again at the next login.</summary>
    [Receives]
    public void OnSCFriendInviteReport(SCFriendInviteReport message)
    {
        Log.Info($"OnSCFriendInviteReport==========={message.result}");
        if (message.result) PlayerModel.Instance.SetInvitedUser("");
    }

    [Receives]
    public void OnSCReportChat(SCReportChat message)
    {
        if (message.ret == 0) Log.Info("ReportChat success");
        else Log.Error("ReportChat failed");
        TipManager.Instance.ShowErrorTip(message.ret == 0 ? "report_user_tips_desc_001" : "chat_report_failed");
    }

    [Receives]
    public void OnSCGetPlayerInfo(SCGetPlayerInfo message) => OtherPlayerInfoModel.Instance.OnSCGetPlayerInfo(message);

    [Receives]
    public void OnSCInviteInfoMsg(SCInviteInfoMsg message) => InviteModel.Instance.SCInviteInfoMsg(message);

    [Receives]
    public void OnSCRewardRecord(SCRewardRecord message) => RewardRecordModel.Instance.SCRewardRecord(message);

    [Receives]
    public void OnSCMinorAccount(SCMinorAccount message) => PlayerAuthorityModel.Instance.OnSCMinorAccount(message);

    // The rest is received so that a patch can give it work.
    [Receives]
    public void OnSCMsgFill(SCMsgFill message) { }

    [Receives]
    public void OnSCAccountLoginQueue(SCAccountLoginQueue message) { }

    [Receives]
    public void OnSCPushClientReload(SCPushClientReload message) { }
}
