namespace Tessaroon.Client;

/// <summary>The guest's tab: the field for a friend's code, and afterwards the present that waits.</summary>
public sealed class InviteCodePage : Component
{
    private const int CodeSent = 430009;

    [Child("top/GameButton_tip")] private readonly GameButton tipButton = null!;
    [Child("top/sub_title")] private readonly LanguageText greeting = null!;
    [Child("sub_text/valid_invite")] private readonly Text status = null!;
    [Child("bottom")] private readonly SceneObject entry = null!;
    [Child("bottom/inputField")] private readonly TextInput input = null!;
    [Child("bottom/gameButton_Send")] private readonly ChatSendScript send = null!;
    [Child("Reward_Content/desc")] private readonly Text description = null!;
    [Child("Reward_Content/Image")] private readonly InviteRewardItem reward = null!;
    [Child("Reward_Content/Image/reward_title")] private readonly Text rewardTitle = null!;

    private static int _beInvitedLimitLv => GameConstants.BE_INVITED_LEVEL_LIMIT.Value;

    private static string CountingLevel => GameConstants.INVITE_REWARD_LEVEL_REQUEST.Value;

    protected override void OnAwake()
    {
        InviteDialogs.ExplainAt(tipButton);
        input.Changed += send.Follow;
        input.Submitted += _ => send.sendBtn.Click();
        send.sendBtn.Clicked += SendCode;
        NotificationManager.Instance.Listen<int>(ApplicationCMD.INVITE_INFO_FAILED, ChangeInviteTextState);
        NotificationManager.Instance.Add(ApplicationCMD.INVITE_INFO_SUCCESS, initCodeUI);
    }

    protected override void OnEnable()
    {
        input.Value = "";
        send.Follow("");
        initCodeUI();
    }

    private void initCodeUI()
    {
        var state = InviteModel.Instance;
        var hasHost = state.introducer >= 1;
        entry.Active = !hasHost;
        reward.SceneObject.Active = hasHost;
        greeting.SetKey(hasHost ? "Mail.invites.Rreward.title" : "Mail.invites.receiver.subtitle");
        if (!hasHost)
        {
            Say("noinvite", "noinvite", GameConstants.INVITE_OPEN_LEVEL.Value);
            return;
        }

        rewardTitle.Value = GameText.Of("Mail.invites.RExp_to_collect_rewards", _beInvitedLimitLv);
        reward.SetItemData(ConfInviteReward.Get(Invitations.GuestRow), Invitations.GuestRow, false);

        var host = ChatWords.Name(state.introducerName);
        if (state.introducerRewardIndex < 1) Say("validinvite", "validationsuccess", host, _beInvitedLimitLv, host, CountingLevel);
        else Say("rewardsclaimed", "rewardsclaimed", _beInvitedLimitLv, host, CountingLevel);
    }

    private void Say(string statusKey, string descriptionKey, params object[] arguments)
    {
        status.Value = GameText.Of($"Mail.inviteRSatus.{statusKey}");
        description.Value = GameText.Of($"Mail.inviteRSatusDisp.{descriptionKey}", arguments);
    }

    private void SendCode()
    {
        var code = input.Value.Trim();
        DataCollectionManager.Instance.LoadInviteCollection(CodeSent, code, $"{PlayerModel.Instance.Level}", "");
        PlayerModel.Instance.SetInviteCode(code);
        send.StartInvoke(code);
        SDKManager.Instance.CheckInviteInfo(code);
    }

    private void ChangeInviteTextState(int code)
    {
        send.EnableBtn();
        switch (code)
        {
            case Invitations.UnknownCode or Invitations.OwnCode or Invitations.HasHost:
                Say("wronginvite", "wronginvite", CountingLevel);

                // Sending has taken the focus from the field, where the code now has to be corrected.
                if (input.SceneObject.ActiveInHierarchy) Focus.Set(input.SceneObject);
                break;
            case Invitations.LevelTooHigh:
                Say("leveltoohigh", "leveltoohigh");
                break;
            default:
                status.Value = "";
                description.Value = "";
                break;
        }
    }
}
