namespace Tessaroon.Rows;

/// <summary>The words of the shop, the test store, VIP and the films.</summary>
internal sealed class ShopTexts : RowSet
{
    protected override void Write()
    {
        Text("shop_main_ui_title_001", "Shop", "Laden");
        Text("shop_tab_offers", "Offers", "Angebote");
        Text("shop_tab_gems", "Gems", "Edelsteine");
        Text("shop_tab_supplies", "Supplies", "Vorräte");
        Text("shop_tab_battle", "Battle", "Kampf");
        Text("shop_tab_gift", "Gift", "Geschenk");
        Text("shop_empty", "The shelves are being filled. Come back later.", "Die Regale werden gerade gefüllt. Schau später wieder rein.");
        Text("shop_recharge_gems_more_001", "+{0}%", "+{0} %");
        Text("shop_goods_full", "Full already", "Schon voll");
        Text("shop_goods_all", "You have all", "Du hast alle");
        Text(ShopKeys.NothingToBuy, "There is no room for more of that.", "Für mehr davon ist kein Platz.");
        Text("shop_extra_team_tips_001", "Teams: {0} → {1}", "Teams: {0} → {1}");
        Text("shop_buy_item_have_num_001", "You have {0}", "Du hast {0}");
        Text("shop_gems_you_have", "Your gems: {0}", "Deine Edelsteine: {0}");
        Text("shop_sold_out", "Sold out", "Ausverkauft");
        Text("shop_avatar_question", "Buy this for your picture?", "Das für dein Bild kaufen?");
        Text("shop_avatar_owned", "Yours", "Gehört dir");
        Text("shop_giftbag_question", "Buy everything in it?", "Alles kaufen, was darin liegt?");
        Text("shop_pass_slogan", "Twice the rewards", "Doppelte Prämien");
        Text("sell_panel_in_stock_txt_001", "{0} left", "Noch {0}");
        Text("sell_error_001", "That offer is over.", "Dieses Angebot ist vorbei.");
        Text("sell_error_002", "You have as much of that as there is.", "Davon hast du schon alles, was es gibt.");
        Text("sell_error_003", "That is sold out.", "Das ist ausverkauft.");
        Text("shop_recharge_not_open", "The store is closed just now.", "Die Kasse ist gerade geschlossen.");
        Text("giftbag_descriptionIn_24", "Prize {0}: {1}%", "Gewinn {0}: {1} %");
        Text("custom_gift_name", "Gift of your choice", "Geschenk nach Wahl");
        Text("item_num_txt_x", "x{0}", "x{0}");
        Text("putchase_completed_txt", "Thank you!", "Vielen Dank!");
        Text("biolab_cost_make_sure_title", "Bought", "Gekauft");
        Text("pay_confirm_title_001", "Buy it?", "Kaufen?");
        WriteStore();
        WriteVip();
        WriteFilms();
    }

    private void WriteStore()
    {
        Text("shop_order_wait", "Writing your order…", "Die Bestellung wird notiert …");
        Text("shop_store_wait", "Waiting for the store…", "Warten auf die Kasse …");
        Text("shop_error_title", "Not paid", "Nicht bezahlt");
        Text("shop_error_desc", "Nothing was paid. You can try again whenever you like.",
            "Es wurde nichts bezahlt. Du kannst es jederzeit noch einmal versuchen.");
        Text("shop_error_help", "Help", "Hilfe");
        Text("platform_till_title", "Test store", "Testkasse");
        Text("platform_till_pay", "Pay {0}", "{0} zahlen");
        Text("platform_till_note", "Just for trying out. No money moves.", "Nur zum Ausprobieren. Es fließt kein Geld.");
        Text("platform_price", "${0}.{1}", "{0},{1} $");
        Text("platform_till_cancel", "Cancel", "Abbrechen");
        Text("platform_till_open_title", "No answer yet", "Noch keine Antwort");
        Text(
            "platform_till_open",
            "The server has not answered, so it is not known yet whether you have paid. If you have, your goods come by themselves.",
            "Der Server hat nicht geantwortet. Noch ist nicht klar, ob du bezahlt hast. Wenn ja, kommt deine Ware von selbst.");
    }

    private void WriteVip()
    {
        Text("vip_function_tips_title_001", "VIP", "VIP");
        Text("vip_function_tips_desc_001", "The plane brings your gifts once a day. More days are added to those you have, up to {0}.",
            "Das Flugzeug bringt deine Geschenke einmal am Tag. Neue Tage kommen zu deinen dazu, bis zu {0}.");
        Text("vip_shop_slogan", "Gems every day and a second builder", "Täglich Edelsteine und ein zweiter Bautrupp");
        Text("vip_shop_more", "More", "Mehr");
        Text("vip_shop_title_txt", "days", "Tage");
        Text("vip_shop_inactive_time_txt", "Not a VIP just now", "Gerade kein VIP");
        Text("vip_shop_active_time_txt", "You are a VIP", "Du bist VIP");
        Text("vip_limit_reached_title_001", "Plenty of days", "Tage genug");
        Text("vip_limit_reached_desc_001", "You can hold up to {0} days. Use some of them first.",
            "Du kannst bis zu {0} Tage haben. Verbrauch erst ein paar davon.");
        Text("buy_vip_success_desc_txt", "You are a VIP! The second builder is here, and the plane waits east of town with your gifts.",
            "Du bist VIP! Der zweite Bautrupp ist da, und im Osten wartet das Flugzeug mit deinen Geschenken.");
        Text("buy_vip_success_desc_txt_2", "Your new days have been added.", "Deine neuen Tage sind dazugekommen.");
        Text("vip_invite_title", "Bring a friend,", "Bring wen mit,");
        Text("vip_invite_desc", "both get presents.", "ihr werdet beide beschenkt.");
        Text("vip_invite_button", "Invite", "Einladen");
        Text("vip_past_title", "VIP is over", "VIP ist vorbei");
        Text("vip_past_desc", "The plane flies empty now, and the second builder has gone home.",
            "Das Flugzeug fliegt jetzt leer, und der zweite Bautrupp ist nach Hause gegangen.");
        Text("vip_renew_title", "Back on board?", "Wieder an Bord?");
        Text("vip_renew_plane", "The daily plane", "Das tägliche Flugzeug");
        Text("vip_renew_button", "See the offers", "Zu den Angeboten");
        Text("main_ui_vip_pass_expiring_txt", "VIP ends soon", "VIP endet bald");
        Text("main_ui_vip_pass_expired_txt", "VIP is over", "VIP ist vorbei");
    }

    private void WriteFilms()
    {
        Text("video_title", "Balloon cinema", "Ballonkino");
        Text("video_addition_gettip", "{0} films in a day fill the chest.", "{0} Filme an einem Tag füllen die Truhe.");
        Text("video_eachclick_tip", "Every film brings this:", "Jeder Film bringt dir das:");
        Text("video_addition_chest_name", "Film chest", "Filmtruhe");
        Text("video_addition_chest_tips", "A Double Day lies inside.", "Darin liegt ein Doppeltag.");
        Text("ad_video_rules_txt", "Five films a day, ten minutes apart. Whoever leaves before the end gets nothing.",
            "Fünf Filme am Tag, mit zehn Minuten Pause. Wer vor dem Ende geht, bekommt nichts.");
        Text("advert_next_time_txt", "Next film", "Nächster Film");
        Text("video_watch", "Watch", "Ansehen");
        Text("video_remind", "Remind me", "Erinnere mich");
        Text("video_no_reward", "That film brought nothing. Watch the next to its end.",
            "Dieser Film hat nichts gebracht. Sieh den nächsten bis zum Ende.");
        Text("platform_film_note", "A test film.", "Ein Testfilm.");
        Text("platform_film_slogan", "Breakfast. Even sleepwalkers get up for it.", "Frühstück. Dafür stehen sogar Schlafwandler auf.");
        Text("platform_film_left", "Reward in {0}", "Belohnung in {0}");
    }
}
