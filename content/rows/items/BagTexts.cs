namespace Tessaroon.Rows;

/// <summary>The bag, and the windows that use what is in it.</summary>
internal sealed class BagTexts : RowSet
{
    protected override void Write()
    {
        Text("bag_title", "Bag", "Tasche");
        Text("bag_all", "All", "Alles");
        Text("bag_supplies", "Supplies", "Vorräte");
        Text("bag_battle", "Battle", "Kampf");
        Text("bag_growth", "Growth", "Lehre");
        Text("bag_materials", "Crafting", "Material");
        Text("bag_new", "New", "Neu");
        Text("bag_use", "Use", "Benutzen");
        Text("bag_empty", "Only crumbs so far.\nUbo puts whatever you win in here.",
            "Bisher nur Krümel.\nWas du gewinnst, legt Ubo hier hinein.");
        Text("bag_pocket_empty", "Nothing in this pocket yet.\nUbo has looked twice.",
            "In diesem Fach ist noch nichts.\nUbo hat zweimal nachgesehen.");

        Text("use_item_desc_food", "Brings {0} bread.", "Bringt {0} Brot.");
        Text("use_item_desc_iron", "Brings {0} iron.", "Bringt {0} Eisen.");
        Text("use_item_overflows", "Not all of it fits into your store.", "Nicht alles passt in dein Lager.");
        Text("use_item_desc_error_title", "Too much", "Zu viel");
        Text("use_item_desc_error_002", "{1}: {0} won't fit into your store and will be lost.",
            "{1}: {0} zu viel fürs Lager. Das geht verloren.");
        Text("use_item_btn_001", "Use anyway", "Trotzdem");
        Text("use_item_energy_full", "You are wide awake already.", "Du bist schon hellwach.");
        Text("use_item_store_full", "Your store is full. The item will keep.", "Dein Lager ist voll. Das hier hält sich ja.");
        Text("use_item_no_farm", "This clock needs a farm.", "Diese Uhr braucht einen Hof.");
        Text("use_item_no_mine", "This clock needs a mine.", "Diese Uhr braucht eine Mine.");
        Text("use_relic_panel_tital", "Start anew?", "Neu beginnen?");
        Text("use_relic_panel_desc", "{0} still works for {1}. A new one takes its place.",
            "{0} wirkt noch {1}. Ein neuer tritt an seine Stelle.");
        Text("level_up_high_rarity_btn_001", "Not now", "Jetzt nicht");
        Text("level_up_high_rarity_btn_002", "Go ahead", "Nur zu");
    }
}
