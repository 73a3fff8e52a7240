namespace Tessaroon.Rows;

/// <summary>Texts of the ring around a building, of swapping two, and of the watchtower's page.</summary>
internal sealed class RingTexts : RowSet
{
    protected override void Write()
    {
        Text("ring_info", "Info", "Info");
        Text("ring_convert", "Convert", "Umbau");
        Text("ring_convert_back", "Revert", "Rückbau");
        Text("ring_upgrade", "Upgrade", "Ausbau");
        Text("ring_hurry", "Hurry", "Sofort");
        Text("ring_collect", "Collect", "Abholen");
        Text("ring_train", "Recruit", "Kurse");
        Text("ring_craft", "Craft", "Rezepte");
        Text("ring_lookout", "Raids", "Raubzüge");
        Text("ring_troops", "Troops", "Truppen");
        Text("ring_farewell", "Farewell", "Abschied");
        Text("ring_talents", "Talents", "Talente");
        Text("ring_dig", "Dig", "Graben");
        Text("ring_artifacts", "Artifacts", "Artefakte");
        Text("ring_errands", "Errands", "Besorgen");
        Text("ring_appoint", "Appoint", "Leitung");
        Text("ring_guests", "Guests", "Gäste");
        Text("building_button_free_txt_001", "Free", "Gratis");

        Text("relocate_title", "Swap places", "Plätze tauschen");
        Text("relocate_hint", "Tap a marked building to swap with.", "Mit wem tauschen? Tipp auf ein markiertes Haus.");

        Text("watchtower_title", "Watchtower", "Wachturm");
        Text("watchtower_panel_desc_001", "Level {0}", "Stufe {0}");
        Text("watchtower_each_hour", "Every hour", "Jede Stunde");
        Text("watchtower_outposts", "Lookouts won", "Ausgucke gewonnen");
        Text(
            "watchtower_outposts_tip",
            "Sleepwalkers live in them, out on the map. Each one you win brings more bread and iron here.",
            "Türme auf der Karte, in denen Schlafwandler wohnen. Jeder, den du eroberst, bringt hier mehr Brot und Eisen.");
        Text("watchtower_panel_desc_004", "+{0}", "+{0}");
        Text("watchtower_raids", "Raids", "Raubzüge");
        Text(
            "raid_land_report_desc_010",
            "Nobody has come by.\nGrete swept the steps anyway.",
            "Niemand kam vorbei.\nGrete hat trotzdem gefegt.");
        Text("raid_land_report_desc_011", "in {0}", "in {0}");
        Text("raid_trophies_tips_title_001", "Medals", "Medaillen");
        Text("raid_trophies_tips_desc_001", "Won and lost in raids. They make your rank.", "Aus Raubzügen. Sie bestimmen deinen Rang.");
    }
}
