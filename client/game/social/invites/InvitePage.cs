namespace Tessaroon.Client;

/// <summary>The host's tab: how many guests have come, what each milestone brings, and the way to the own code.</summary>
public sealed class InvitePage : Component
{
    [Child("top/GameButton_tip")] private readonly GameButton tipButton = null!;
    [Child("sub_text/invite_level")] private readonly Text levelText = null!;
    [Child("sub_text/invite_num")] private readonly Text countText = null!;
    [Child("ScrollView")] private readonly RecyclingList list = null!;
    [Child("bottom/GameButton_Invite")] private readonly GameButton inviteButton = null!;

    protected override void OnAwake()
    {
        InviteDialogs.ExplainAt(tipButton);
        inviteButton.Clicked += InviteDialogs.ShowOwnCode;
        NotificationManager.Instance.Add(ApplicationCMD.InviteInfoUpdate, initInviteUI);
    }

    protected override void OnEnable() => initInviteUI();

    private void initInviteUI()
    {
        var openLevel = GameConstants.INVITE_OPEN_LEVEL.Value;
        var isOpen = PlayerModel.Instance.Level >= openLevel;
        inviteButton.SceneObject.Active = isOpen;
        countText.Value = isOpen ? GameText.Of("Mail.Sub.total_successful_invites", InviteModel.Instance.inviteNum) : "";
        levelText.Value = isOpen
            ? GameText.Of("Mail.Sub.total_successful_invites.disclaimer", GameConstants.INVITE_REWARD_LEVEL_REQUEST.Value)
            : GameText.Of("invite_from_level", openLevel);

        list.Show<ConfInviteReward, InviteRewardItem>(
            ConfInviteReward.array.FindAll(reward => isOpen && reward.invitetype == Invitations.ForHost),
            (row, reward, index) => row.SetItemData(reward, index, true), template: nameof(InviteRewardItem));
    }
}
