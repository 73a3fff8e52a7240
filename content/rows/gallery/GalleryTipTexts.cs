namespace Tessaroon.Rows;

/// <summary>What the tips and questions of the gallery say.</summary>
internal sealed class GalleryTipTexts : RowSet
{
    protected override void Write()
    {
        Text("gallery_ask_title", "Stop forging?", "Schmieden stoppen?");
        Text(
            "gallery_ask_text",
            "The last rune stays a stone. You get bread and iron back.",
            "Die letzte Rune bleibt ein Stein. Brot und Eisen bekommst du zurück.");
        Text("gallery_ask_yes", "Keep forging", "Weiterschmieden");
        Text("gallery_ask_no", "Stop", "Stoppen");
        Text("gallery_warn_title", "Are you sure?", "Bist du sicher?");
        Text(
            "gallery_warn_text",
            "Two rare heroes will teach all they know and then leave the city. They will not come back, and neither will their sandwiches.",
            "Zwei seltene Helden geben ihr Wissen weiter und verlassen die Stadt. Sie kommen nicht zurück, ihre Butterbrote auch nicht.");
        Text("gallery_warn_yes", "Let them go", "Gehen lassen");
        Text("gallery_serum_title", "Wake him up?", "Aufwecken?");
        Text(
            "gallery_serum_text",
            "A spoonful of zest and this sleepwalker is a hero again.",
            "Ein Löffel Schwung, und dieser Schlafwandler ist wieder ein Held.");
        Text("gallery_serum_yes", "Wake up", "Aufwecken");
        Text("gallery_finish_title", "Finish now?", "Sofort fertig?");
        Text("gallery_finish_text", "Shall the builders finish the Farm at once?", "Soll der Bautrupp den Hof sofort fertigstellen?");
        Text("gallery_paid", "This one is on the house.", "Das geht aufs Haus.");
        Text("gallery_notice_title", "Town crier", "Ausrufer");
        Text(
            "gallery_notice_text",
            "The gates close tonight for half an hour. We are oiling the hinges.",
            "Heute Nacht schließen die Tore für eine halbe Stunde. Wir ölen die Scharniere.");
        Text("gallery_tip_title", "Bread", "Brot");
        Text(
            "gallery_tip_text",
            "Farms bake it day and night. Builders and heroes eat it even faster.",
            "Die Höfe backen es Tag und Nacht. Bautrupps und Helden essen es noch schneller.");
        Text("gallery_chance_title", "Chances", "Chancen");
        Text("gallery_chance_text", "Fine 72%<br>Rare 25%<br>Dreamlike 3%", "Fein 72 %<br>Selten 25 %<br>Traumhaft 3 %");
        Text("gallery_chance_note", "Every draw is on its own.", "Jede Ziehung zählt für sich.");
        Text("gallery_float_text", "Not enough bread.", "Nicht genug Brot.");
        Text("gallery_float_gift", "For watching:", "Fürs Zuschauen:");
    }
}
