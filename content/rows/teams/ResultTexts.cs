namespace Tessaroon.Rows;

/// <summary>Texts of the window that follows a fight, and of its cells.</summary>
internal sealed class ResultTexts : RowSet
{
    protected override void Write()
    {
        Ways();
    }

    private void Ways()
    {
        Text("result_not_true", "This fight does not count. You got back what it cost.", "Dieser Kampf zählt nicht. Dein Einsatz ist zurück.");
        Text("result_unknown", "This fight could not be counted.", "Dieser Kampf konnte nicht gewertet werden.");
        Text("result_to_city", "City", "Stadt");
        Text("result_to_map", "Map", "Karte");
        Text("result_try_again", "Try again", "Noch einmal");
        Text("result_next_level", "Next level", "Nächstes Level");
        Text("result_open_box", "Open box", "Truhe öffnen");
    }
}
