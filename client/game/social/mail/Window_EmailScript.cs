namespace Tessaroon.Client;

/// <summary>The post office: letters, the game's links, invitations and the field for a friend's code.</summary>
[Window(WindowType.Window_Email, "Window_Email/Window_Email")]
[SideButton("Mail", rank: 2, Badge = RedDotType.Email)]
public sealed class Window_EmailScript : UIWindow
{
    /// <summary>The <see cref="Param.type"/> that opens the window at its invitations.</summary>
    public const int InviteTab = 3;

    private const string Tabs = "Rect_Top/Toggle_Group/";
    private const int InviteTabOpened = 430012;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton close = null!;
    [Child(Tabs + "Toggle_Messages")] private readonly Toggle messagesToggle = null!;
    [Child(Tabs + "Toggle_Social")] private readonly Toggle socialToggle = null!;
    [Child(Tabs + "Toggle_Invite")] private readonly Toggle inviteToggle = null!;
    [Child(Tabs + "Toggle_Invite")] private readonly GameButton inviteButton = null!;
    [Child(Tabs + "Toggle_Code")] private readonly Toggle codeToggle = null!;
    [Child("Rect_Messages")] private readonly SceneObject messagesPage = null!;
    [Child("Rect_Messages/ScrollViewLoop_EmailList")] private readonly ScrollViewLoop list = null!;
    [Child("Rect_Messages/Text_NoData")] private readonly SceneObject noMail = null!;
    [Child("Rect_Social")] private readonly SceneObject socialPage = null!;
    [Child("Rect_Invite")] private readonly InvitePage invitePage = null!;
    [Child("Rect_Code")] private readonly InviteCodePage codePage = null!;

    private List<EmailData> emailDatas = [];

    public override bool IsFullScreen => true;

    protected override void OnInit()
    {
        close.Clicked += Close;
        messagesToggle.Changed += isOn => messagesPage.Active = isOn;
        socialToggle.Changed += OnSocialValueChange;
        inviteToggle.Changed += OnInviteValueChange;
        codeToggle.Changed += isOn => codePage.SceneObject.Active = isOn;
        inviteButton.onUnEnableClick += OnClosedInviteClick;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        EmailModel.Instance.UpDateData += Refresh;

        var canInvite = !InviteModel.IsClosed;
        inviteButton.SetButtonEnable(canInvite);
        inviteToggle.FlipsOnTap = canInvite;
        socialToggle.SceneObject.Active = ConfGameSocial.array.Any(row => row.link.Length > 0);
        codeToggle.SceneObject.Active = PlayerModel.Instance.Level < GameConstants.BE_INVITED_LEVEL_LIMIT.Value;

        FillList(fromTop: true);
        (canInvite && Data is Param { type: InviteTab } ? inviteToggle : messagesToggle).IsOn = true;
        InviteModel.Trigger(1);
    }

    protected override void OnClose()
    {
        base.OnClose();
        EmailModel.Instance.UpDateData -= Refresh;
    }

    private void Refresh() => FillList(fromTop: false);

    private void FillList(bool fromTop)
    {
        // Of two letters of the same moment, the one that came later stands above.
        var mailbox = EmailModel.Instance;
        emailDatas = mailbox.IsInit ? [.. Enumerable.Reverse(mailbox.GetAllValues()).OrderByDescending(mail => mail.CreateTime)] : [];
        noMail.Active = emailDatas.Count == 0;
        list.Show<EmailData, EmailItemScript>(emailDatas, EmailItemScript.Template, (cell, mail) => cell.InitUI(mail), fromTop);
    }

    private void OnSocialValueChange(bool isOn)
    {
        socialPage.Active = isOn;
        if (!isOn) return;

        EngineUtil.ClearChildrenImmediate(socialPage.Transform);
        foreach (var row in ConfGameSocial.array) SocialItemScript.GetSocialItem(socialPage).InitUI(row);
    }

    private void OnInviteValueChange(bool isOn)
    {
        invitePage.SceneObject.Active = isOn;
        if (!isOn) return;

        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        DataCollectionManager.Instance.LoadInviteCollection(InviteTabOpened, "", "", "");
    }

    private void OnClosedInviteClick()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.FRIEND_INVITE)) return;

        RewardDetails.ShowWords("Mail.invites", "invite_closed", inviteToggle.Transform.WorldPosition - new Vector2(0, 0.8f));
    }

    public record struct Param(int type);
}
