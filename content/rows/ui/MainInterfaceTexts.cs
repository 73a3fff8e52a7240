namespace Tessaroon.Rows;

/// <summary>What the counters, the player's plate and the builders say.</summary>
internal sealed class MainInterfaceTexts : RowSet
{
    protected override void Write()
    {
        Text("main_amount", "You have {0}.", "Du hast {0}.");
        Text("main_amount_of", "You have {0} of {1}.", "Du hast {0} von {1}.");
        Text("main_amount_full", "You have {0}. That is full.", "Du hast {0}. Das ist voll.");
        Text("main_level", "Level {0}", "Stufe {0}");
        Text("main_experience", "{0} of {1} experience.", "{0} von {1} Erfahrung.");
        Text("main_builder", "Builders", "Bautrupp");
        Text("main_builder_free", "Free", "Frei");
        Text("main_builder_busy", "Done in {0}.", "Fertig in {0}.");
        Text("main_builder_idle", "They are having a second breakfast.", "Er sitzt beim zweiten Frühstück.");
        Text("main_builder_help", "Each works on one building at a time.", "Er arbeitet immer nur an einem Gebäude.");
    }
}
