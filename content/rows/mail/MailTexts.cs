/*
 * Supplies the mail feature's share of the game data: window texts, the game's own letters, the
 * links of the social tab and two mail rows that pair a number with a key. Write is the entry
 * point and hands most of the work to Windows, Letters and Link. None of them reads what another
 * has written, so their order is free. A text is registered under its key with the English wording
 * first and the German second.
 */
namespace Tessaroon.Rows;

/// <summary>What the mail windows say, the game's own letters, and the links of the social tab.</summary>
internal sealed class MailTexts : RowSet
{
    protected override void Write()
    {
        Windows();
        Letters();
        // The number becomes the row's sn and also part of its text key, so link 1 is named by
        // gamesocial_1_name. Two links with one number would compete for the same key.
        Link(1, "News", ("News from the city", "Neues aus der Stadt"));
        Link(2, "Forum", ("The players' forum", "Das Forum"));
        Add(new ConfEmailData { sn = 1, type = "mail", key = "mail_read" });
        Add(new ConfEmailData { sn = 2, type = "mail", key = "mail_deleted" });
    }

    /// <summary>The game has no site, so neither has a page to open.</summary>
    private void Link(int sn, string picture, Words name) =>
        Add(new ConfGameSocial(sn, picture, btnName: Text($"gamesocial_{sn}_name", name), link: ""));

    private void Windows()
    {
        Text("mail_title", "Mail", "Post");
        Text("mail_tab_letters", "Letters", "Briefe");
        Text("mail_tab_social", "Social", "Treff");
        Text("mail_tab_code", "Code", "Code");
        Text("mail_new", "New", "Neu");
        Text("mail_empty", "No letters today.\nUbo has looked twice.", "Heute keine Post.\nUbo hat zweimal nachgesehen.");
        Text("mail_basket", "In the basket", "Im Korb");
        Text("mail_basket_claimed", "Already claimed", "Schon abgeholt");
        Text("mail_claim", "Claim", "Abholen");
        Text("mail_delete", "Delete", "Löschen");
        // This string is not interpolated, so {0} goes into the stored text as it stands and is
        // filled later. Both languages need the same placeholder, but its place may differ.
        Text("mail_main_panel_desc_002", "{0} left", "noch {0}");
        Text("mail_main_panel_desc_003", "From City Hall", "Aus dem Rathaus");
        Text("mail_main_panel_desc_004", "All yours.", "Alles deins.");
        Text("mail_main_panel_desc_006", "From {0}", "Von {0}");
        Text("mail_link_opens", "Opens in your browser", "Öffnet sich im Browser");
        Text("mail_link_missing", "There is no page yet.", "Die Seite gibt es noch nicht.");
        Text("mail_link_refused", "This link leads nowhere.", "Dieser Link führt ins Leere.");
        Text("mail_gone", "Ubo has taken this letter back.", "Ubo hat diesen Brief wieder mitgenommen.");
        Text("mail_claimed_before", "This basket is empty already.", "Dieser Korb ist schon leer.");
        Text("mail_claim_first", "Take the presents out first.", "Nimm erst die Geschenke heraus.");
    }

    /// <summary>
    /// A letter takes two keys, one for the body and the same with _title added. Senders have keys
    /// of their own and are not tied to a letter here.
    /// </summary>
    private void Letters()
    {
        Text("letter_sender_ubo", "Ubo, postman", "Ubo, Briefträger");
        Text("letter_sender_nela", "Nela, baker", "Nela, Bäckerin");
        Text("letter_neighbours_title", "Your neighbours", "Deine Nachbarn");
        // The guest level is put in while the rows are written, the code only later. In a piece
        // that starts with $, the placeholder must be doubled to come out as {0}; the German piece
        // with the code has no $, so it stands there singly. With single braces after a $, the
        // letter would show a plain 0. The 30 days are typed into both languages and follow no
        // constant.
        Text(
            "letter_neighbours",
            "You found your key. The door is another story altogether.\n\n" +
            "Neighbours with a * come with the game. No person plays them. Toastmaster* has a present for you " +
            $"at level {Invitations.GuestLevel}, if you type his code {{0}} before that: here in the mail, under Code. " +
            "Later the page is gone.\n\n" +
            "Letters wait here for 30 days, then I need the room.",
            "Den Schlüssel hast du schon. Die Tür ist eine andere Geschichte.\n\n" +
            $"Nachbarn mit * gehören zum Spiel. Kein Mensch spielt sie. Toastmaster* hat auf Stufe {Invitations.GuestLevel} " +
            "ein Geschenk für dich, wenn du vorher seinen Code {0} eingibst: hier in der Post unter „Code“. " +
            "Später gibt es die Seite nicht mehr.\n\nBriefe warten hier 30 Tage.");
        Text("letter_breakfast_title", "Free breakfast", "Frühstück gratis");
        Text(
            "letter_breakfast",
            "The bakery was faster than hunger today. Take what you can carry, the rest goes to the ducks.",
            "Die Backstube war heute schneller als der Hunger. Nimm, was du tragen kannst, den Rest bekommen die Enten.");
        Text("letter_slipper_title", "Lost: one slipper", "Pantoffel vermisst");
        Text("letter_slipper", "Left foot, green. Answers to the name of Gerald.", "Linker Fuß, grün. Hört auf den Namen Gerald.");
    }
}
