using static Tessaroon.Client.MadeUpMail;

namespace Tessaroon.Client;

/// <summary>The mail and the invitations, with made-up letters and guests.</summary>
internal static class MailScenes
{
    private const uint Resource = 1, Item = 2, Hero = 3, Troop = 4, Artifact = 6;
    private const string Tabs = "Rect_Top/Toggle_Group/";

    [Scene("social/mail")]
    private static void List(SceneContext scene)
    {
        Open(scene);
        EmailModel.Instance.LoadMails(Letters());
    }

    [Scene("social/mail-empty")]
    private static void Empty(SceneContext scene) => Open(scene);

    [Scene("social/mail-presents")]
    private static void Presents(SceneContext scene) => Read(scene, "2");

    [Scene("social/mail-hero")]
    private static void Heroes(SceneContext scene) => Read(scene, "430");

    [Scene("social/mail-letter")]
    private static void Plain(SceneContext scene) => Read(scene, "30");

    [Scene("social/mail-first")]
    private static void First(SceneContext scene) => Read(scene, "700");

    [Scene("social/mail-update")]
    private static void Update(SceneContext scene) => Read(scene, "500");

    [Scene("social/links")]
    private static void Links(SceneContext scene)
    {
        LogIn(scene);
        ConfGameSocial.Table.Fill(
            [.. ConfGameSocial.array.Select(row => new ConfGameSocial(row.sn, row.image, row.btnName, "https://tessaroon.example"))]);
        scene.ShowWindow(WindowType.Window_Email).ViewRoot!.Find<Toggle>(Tabs + "Toggle_Social")!.IsOn = true;
    }

    [Scene("social/invite")]
    private static void Invite(SceneContext scene) => ShowTab(scene, "Toggle_Invite", new() { inviteNum = 2, inviteRewardIndex = 1 });

    [Scene("social/invite-code")]
    private static void Code(SceneContext scene) => ShowTab(scene, "Toggle_Code", new());

    [Scene("social/invite-wrong-code")]
    private static void WrongCode(SceneContext scene)
    {
        Code(scene);
        NotificationManager.Instance.Notify(ApplicationCMD.INVITE_INFO_FAILED, Invitations.UnknownCode);
    }

    [Scene("social/invite-accepted")]
    private static void Accepted(SceneContext scene) => ShowTab(scene, "Toggle_Code", new() { introducer = 7, introducerName = "Thimble" });

    [Scene("social/invite-own-code")]
    private static void OwnCode(SceneContext scene)
    {
        Invite(scene);
        InviteDialogs.ShowOwnCode();
    }

    [Scene("social/invited")]
    private static void Invited(SceneContext scene)
    {
        LogIn(scene);
        InviteModel.Instance.introducerName = "Thimble";
        scene.ShowWindow(WindowType.Window_Friend, new Window_Friend.Param(Window_Friend.Invited));
    }

    [Scene("social/invite-prompt")]
    private static void Prompt(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.Window_Friend, new Window_Friend.Param(Window_Friend.Prompt));
    }

    [Scene("social/invite-reward")]
    private static void Reward(SceneContext scene)
    {
        LogIn(scene);
        var drops = DropHelper.GetBonusList_New(ConfInviteReward.Get(Invitations.GuestRow)!.Dropindex);
        scene.ShowWindow(WindowType.Window_FriendReward, new Window_FriendReward.Param(drops));
    }

    private static void LogIn(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer { Level = 3 }.LogIn();
    }

    private static UIWindow Open(SceneContext scene)
    {
        LogIn(scene);
        return scene.ShowWindow(WindowType.Window_Email);
    }

    private static void Read(SceneContext scene, string mailId)
    {
        List(scene);
        EmailReader.Show(EmailModel.Instance[mailId]!);
    }

    private static void ShowTab(SceneContext scene, string tab, SCInviteInfoMsg state)
    {
        var window = Open(scene);
        InviteModel.Instance.SCInviteInfoMsg(state);
        window.ViewRoot!.Find<Toggle>(Tabs + tab)!.IsOn = true;
    }

    private static List<DMailMessageInfo> Letters()
    {
        List<DMailMessageInfo> letters =
        [
            Letter(2, "Free breakfast", GameText.Of("letter_breakfast"), "Nela, baker",
                [Resource, 2, 10_000], [Resource, 1, 50], [Item, 4001, 5], [Item, 2003, 2]),
            Letter(30, "A word from Henk", "The scaffolding stays up. It has a view now, and the pigeons have moved in.", "Henk, builder"),
            Letter(430, "War prize", "You won 312 to 268. The others would like a nap and no questions.", null,
                [Hero, 10101, 2, 10, 1], [Troop, 30201, 1, 1], [Artifact, 40103, 1], [Resource, 1, 30]),
            Letter(500, "New in town", string.Join("\n\n", Enumerable.Repeat("There is a market now. Grete has swept it twice.", 6))),
            Letter(600, "Lost: one slipper", GameText.Of("letter_slipper"), "Maud Thistle"),
            Letter(700, "Your neighbours", GameText.Of("letter_neighbours", "K7M2Q"), "Ubo, postman"),
        ];
        letters[2..].ForEach(letter => letter.state = (int)MailState.Read);
        letters[1].content!.langType = MailMark.Special;
        letters[3].mailSubType = 4;
        letters[3].content!.url = "https://tessaroon.example/news";
        letters[3].content!.updateUrl = "https://tessaroon.example/update";
        return letters;
    }
}
