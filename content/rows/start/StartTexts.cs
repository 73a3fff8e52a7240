namespace Tessaroon.Rows;

/// <summary>Texts of the shell and the tips of the loading screen.</summary>
internal sealed class StartTexts : RowSet
{
    protected override void Write()
    {
        Text("UI_Window_HeroLevelUpResult_04", "OK", "OK");
        Text("quit_game_content", "Press Escape again to quit. Good night!", "Noch einmal „Esc“ beendet das Spiel.");
        Text("function_delay_open", "Not open yet. Somebody is still asleep.", "Noch geschlossen. Da schläft noch wer.");
        Text("window_does_not_open", "That window is stuck and will not open.", "Dieses Fenster klemmt und geht nicht auf.");
        Text("reconnect_message_sign_error", "No way in yet", "Noch kein Einlass");
        Text(
            "reconnect_message_sign_error_desc",
            "The server did not answer, or did not let us in. We knock again.",
            "Der Server schweigt oder lässt uns nicht herein. Wir klopfen noch mal.");
        Text(
            "battle_tips_relation",
            "Fire beats nature, nature water, water fire. Light and dark keep each other up.",
            "Feuer schlägt Natur, Natur Wasser, Wasser Feuer. Licht und Nacht halten einander wach.");
        Text(
            "ui_tips_content_TeamCost",
            "Every hero adds to the team cost. Each of your levels makes room for a little more.",
            "Jeder Held erhöht die Teamkosten. Mit jeder deiner Stufen passt etwas mehr hinein.");
    }
}
