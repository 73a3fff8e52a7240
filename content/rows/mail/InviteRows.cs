namespace Tessaroon.Rows;

/// <summary>What an invitation brings to the host and to the guest, and all that is said about it.</summary>
internal sealed class InviteRows : RowSet
{
    /// <summary>Whoever has reached this level can no longer enter a code.</summary>
    public const int CodesEndAt = Invitations.GuestLevel;

    private const int Drops = 630_000;

    protected override void Write()
    {
        Milestone(1, guests: 1, gems: 20, ("1 friend", "1 Person"));
        Milestone(2, guests: 3, gems: 40, ("3 friends", "3 Personen"));
        Milestone(3, guests: 5, gems: 60, ("5 friends", "5 Personen"));

        const int guestRow = Invitations.GuestRow;
        Add(new ConfNewDropTemplate { sn = Drops + guestRow, Gem = 20 }.With(RewardTypes.Item, ItemIds.Coffee, 3));
        Add(new ConfInviteReward(guestRow, Invitations.ForGuest, inviteNum: 0, Dropindex: Drops + guestRow));

        Events();
        HostTexts();
        GuestTexts();
    }

    private void Milestone(int sn, int guests, int gems, Words title)
    {
        Add(new ConfNewDropTemplate { sn = Drops + sn, Gem = gems });
        Add(new ConfInviteReward(sn, Invitations.ForHost, guests, Dropindex: Drops + sn));
        Text($"Mail.Sub.title.friendsNum{guests}", title);
    }

    private void Events()
    {
        (int Sn, string Key)[] events =
        [
            (430005, "accepted"), (430006, "level_5"), (430007, "guest_reward"), (430008, "level_10"), (430009, "code_sent"),
            (430010, "code_refused"), (430011, "code_too_late"), (430012, "tab_opened"), (430015, "panel_ok"), (430016, "panel_closed"),
        ];
        foreach (var (sn, key) in events) Add(new ConfInvitation { sn = sn, type = "invite", key = $"invite_{key}" });
    }

    private void HostTexts()
    {
        Text("Mail.invites", "Invite", "Einladen");
        Text("Invite_title", "Invitations", "Einladungen");
        Text("Invite_Ok_button", "Invite friends", "Freunde einladen");
        Text(
            "Mail.invites.subdescription",
            "There is room at the table. Bring your friends.",
            "Am Tisch ist noch Platz. Bring Freunde mit.");
        Text("Mail.Sub.total_successful_invites", "Your friends here: {0}", "Deine Einladungen: {0}");
        Text("Mail.Sub.total_successful_invites.disclaimer", "A friend counts from level {0}.", "Eine Einladung zählt ab Stufe {0}.");
        Text(
            "Mail.invites.info_tips",
            "A friend enters your code before level {1}. When they reach level {0}, there are presents for both of you.",
            "Wer neu ist, gibt vor Stufe {1} deinen Code ein. Mit Stufe {0} gibt es Geschenke für euch beide.");
        Text("Mail.invites.Sreward.title", "A friend has settled in!", "Da hat sich jemand eingelebt!");
        Text(
            "ui_new_invite_friends_reward_funture_panel_01",
            "Breakfast is better in company. Invite friends, and there are gems for all of you.",
            "Frühstück schmeckt in Gesellschaft besser. Lade Freunde ein, dann gibt es Edelsteine für alle.");
        Text("invite_own_code_title", "Your code", "Dein Code");
        Text(
            "invite_own_code",
            "<size=96><b>{0}</b></size><br>Friends enter it in their mail.",
            "<size=96><b>{0}</b></size><br>Freunde geben ihn in der Post ein.");
        Text("invite_from_level", "You can invite friends from level {0}.", "Einladen kannst du ab Stufe {0}.");
        Text("invite_closed", "Invitations are taking a nap.", "Einladungen machen gerade Pause.");
        Text("invite_copy", "Copy", "Kopieren");
        Text("invite_copied", "Copied. Pass it on.", "Kopiert. Gib ihn weiter.");
        Text("invite_claimed", "Claimed", "Abgeholt");
        Text("invitefriend_success", "The invitation is on its way.", "Die Einladung ist unterwegs.");
        Text("invitefriend_fail", "The invitation did not go out.", "Die Einladung ging nicht hinaus.");
        Text("sharetosocialapp_success", "Shared.", "Geteilt.");
        Text("sharetosocialapp_fail", "That could not be shared.", "Das ließ sich nicht teilen.");
    }

    private void GuestTexts()
    {
        Text("invite_code_hint", "Your friend's code", "Code eingeben");
        Text("Mail.invites.receiver.subtitle", "Did a friend bring you here?", "Hat dich jemand mitgebracht?");
        Text("Mail.invites.RExp_to_collect_rewards", "Yours at level {0}", "Deins ab Stufe {0}");
        Text("Mail.invites.Rreward.title", "Welcome to the table!", "Willkommen am Tisch!");
        Text("Mail.invited.dialog.confirm.button", "Lovely", "Wie schön");
        Text(
            "Mail.invited.dialog.message",
            "{0} is glad that you came. Reach level {1} for a present.",
            "{0} freut sich, dass du da bist. Erreiche Stufe {1}, dann gibt es ein Geschenk für dich.");
        Status(
            "noinvite",
            ("No code yet", "Noch kein Code"),
            ("Enter their code, and there are presents for both of you.",
                "Gib den Code ein, dann gibt es Geschenke für euch beide."));
        Status(
            "wronginvite",
            ("That code does not fit", "Der Code passt nicht"),
            ("Check it with your friend. It cannot be your own, or that of somebody you invited. The present comes at level {0}.",
                "Frag noch einmal nach. Dein eigener und die deiner Gäste zählen nicht. Das Geschenk kommt mit Stufe {0}."));
        Status(
            "leveltoohigh",
            ("You are no stranger", "Du bist nicht mehr neu"),
            ("Codes are for newcomers. You can still invite others.", "Codes sind für Neue. Einladen kannst du weiterhin."));
        Status(
            "rewardsclaimed",
            ("Present claimed", "Geschenk abgeholt"),
            ("You have your present for level {0}. {1} gets something for it too.",
                "Dein Geschenk für Stufe {0} hast du. Auch {1} hat etwas davon."));
        Text("Mail.inviteRSatus.validinvite", "You are invited", "Du bist eingeladen");
        Text(
            "Mail.inviteRSatusDisp.validationsuccess",
            "{0} has invited you. There is something in it for both of you.",
            "{0} hat dich eingeladen. Davon habt ihr beide etwas.");
    }

    private void Status(string key, Words status, Words description)
    {
        Text($"Mail.inviteRSatus.{key}", status);
        Text($"Mail.inviteRSatusDisp.{key}", description);
    }
}
