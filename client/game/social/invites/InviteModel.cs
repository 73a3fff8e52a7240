using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Who invited the player and how many guests the player has. From that it queues pop-ups and requests for rewards.</summary>
public sealed class InviteModel : Singleton<InviteModel>, ISessionState
{
    /// <summary>Settings of this device; the player's uid follows.</summary>
    public const string BeInvitedKey = "BE_INVITED", InviteKey = "SHOW_INVITE_TIME";

    private const int InviteTrigger = 6, RewardEvent = 430007;

    /// <summary>The host's id; below 1 without one.</summary>
    public long introducer { get; set; }

    public string introducerName { get; set; } = "";

    /// <summary>Above 0 once the player has had the guest's reward.</summary>
    public int introducerRewardIndex { get; set; }

    public int inviteNum { get; set; }

    /// <summary>How many of the host's milestones the player has taken.</summary>
    public int inviteRewardIndex { get; set; }

    public static bool IsClosed => ApplicationModel.Instance.GetSwitch(SwitchConstants.INVITE_FUNCTION_CLOSE) == "1";

    private static PlayerModel Player => PlayerModel.Instance;

    private static MessageQueueManager Queue => MessageQueueManager.Instance;

    private static string AssetInfoKey => string.Create(CultureInfo.InvariantCulture, $"{Player.ID}{DateTime.Now:d}assetInfo");

    /// <summary>Tells whoever listens that the player has come upon the invitations: 1 in the mail, 2 in the pop-up.</summary>
    public static void Trigger(int place)
    {
        if (!IsClosed) NotificationManager.Instance.Notify(ApplicationCMD.TriggerEvent, InviteTrigger, place);
    }

    public void SCInviteInfoMsg(SCInviteInfoMsg? message)
    {
        if (message is null)
        {
            Log.Error("SCInviteInfoMsg error null");
            return;
        }

        Store(message);
        NotificationManager.Instance.Notify(ApplicationCMD.InviteInfoUpdate);
        if (introducer >= 1) NotificationManager.Instance.Notify(ApplicationCMD.INVITE_INFO_SUCCESS);
        if (!Queue.IsContainKey(MessageQueueType.Invited) && DuePopUp() is { } page) Queue.AddMessage(MessageQueueType.Invited, true, page);
        if (!Queue.IsContainKey(MessageQueueType.Invite) && DueReward() is { } kind) Queue.AddMessage(MessageQueueType.Invite, false, kind);
    }

    [Uncalled]
    public bool TodayNeedShowAssetInfo() =>
        ApplicationModel.Instance.GetSwitch("asset_info_close") != "1"
        && ScreenManager.IsOpen(ScreenType.HOME_SCREEN)
        && WindowManager.CurrentWindow == WindowNavigator.None
        && !GuideManager.Instance.IsGuide
        && Settings.GetInt(AssetInfoKey) == 0;

    [Uncalled]
    public void SetShowAssetInfoPref() => Settings.Set(AssetInfoKey, 1);

    public void OnSessionEnded() => Store(new());

    internal static string OwnKey(string stem) => stem + Player.Uid;

    [PopUp(MessageQueueType.Invite)]
    private static void AskForReward(int kind)
    {
        GlobalConstants.inviteType = kind;
        if (kind == Invitations.ForGuest)
            DataCollectionManager.Instance.LoadInviteCollection(RewardEvent, Player.inviteCode ?? "", $"{Player.Level}", "");
        Net.Send(new CSGetInviteReward { rtype = kind }, true);
    }

    [PopUp(MessageQueueType.Invited)]
    private static void ShowPage(int page) => WindowManager.ShowWindow(WindowType.Window_Friend, new Window_Friend.Param(page));

    private void Store(SCInviteInfoMsg state)
    {
        introducer = state.introducer;
        introducerName = state.introducerName ?? "";
        introducerRewardIndex = state.introducerRewardIndex;
        inviteNum = state.inviteNum;
        inviteRewardIndex = state.inviteRewardIndex;
    }

    private int? DuePopUp()
    {
        if (ApplicationModel.Instance.POP_INVITE_CLOSE) return null;

        var isNewGuest = introducer >= 1 && Player.Level < Invitations.GuestLevel;
        if (isNewGuest && Settings.GetInt(OwnKey(BeInvitedKey)) == 0) return Window_Friend.Invited;

        var sinceShown = PlayerInfoModel.Instance.CurrentTimestamp - Settings.GetInt(OwnKey(InviteKey));
        var isDue = Player.Level <= GameConstants.INVITE_FRIENDS_PANEL_FUCTION_LEVEL.Value
            && sinceShown >= GameConstants.INVITE_FRIENDS_PANEL_FUCTION_APPER_TIME.Value;
        return isDue ? Window_Friend.Prompt : null;
    }

    private int? DueReward()
    {
        if (introducer >= 1 && introducerRewardIndex < 1) return Player.Level >= Invitations.GuestLevel ? Invitations.ForGuest : null;

        return ConfInviteReward.Get(inviteRewardIndex + 1)?.inviteNum <= inviteNum ? Invitations.ForHost : null;
    }
}
