namespace Tessaroon.Rows;

/// <summary>What the neighbours who come with the game say.</summary>
internal sealed class NeighbourTexts : RowSet
{
    protected override void Write()
    {
        Text(
            "neighbour_first_line",
            "Good morning, everybody. The toast is on me. The jam is on Marmalade.",
            "Guten Morgen allerseits. Der Toast geht auf mich, die Eier bringt Eggcup.");
        Text(
            "neighbour_greeting",
            "Welcome! That chair is yours now. It only wobbles on Mondays.",
            "Willkommen! Der Stuhl da gehört jetzt dir. Er wackelt nur montags.");
        Text(
            "neighbour_greeting_2",
            "Hello, come in! Mind the third stair. It snores.",
            "Hallo, komm rein! Vorsicht auf der dritten Stufe, die schnarcht.");
        Text(
            "neighbour_greeting_3",
            "Good to have you here! The sugar is in the tin that says salt.",
            "Schön, dass du da bist! Der Zucker ist in der Dose, auf der Salz steht.");
        Text(
            "neighbour_greeting_4",
            "There you are! We have kept you a bun. Well, half a bun.",
            "Da bist du ja! Wir haben dir ein Brötchen aufgehoben. Na ja, ein halbes.");
        Text(
            "neighbour_request",
            "I am quiet, I bring my own cup, and I snore in tune.",
            "Ich bin leise, bringe eine Tasse mit und schnarche im Takt.");
        Text(
            "neighbour_request_2",
            "Is that jam I smell? I could carry the jars.",
            "Riecht es hier nach Marmelade? Ich könnte die Gläser tragen.");
        Text(
            "neighbour_request_3",
            "My last alliance overslept. I am looking for one with a window to the east.",
            "Meine alte Allianz hat verschlafen. Ich suche eine mit Fenster nach Osten.");
        Text(
            "neighbour_request_4",
            "I do the dishes. I also sing, but only while doing them.",
            "Ich mache den Abwasch. Dabei singe ich, sonst nie.");
        Text(
            "neighbour_request_5",
            "Is this chair free? I can also stand.",
            "Ist der Stuhl noch frei? Ich kann auch stehen.");
        WriteAlliances();
    }

    private void WriteAlliances()
    {
        Text(
            "neighbour_birds_about",
            "Up at five, breakfast at six, a nap at seven. New members get the warm chair.",
            "Auf um fünf, Frühstück um sechs, Nickerchen um sieben. Wer neu ist, kriegt den Platz am Ofen.");
        Text(
            "neighbour_birds_notice",
            "The kettle is on. Say hello, nobody bites before nine.",
            "Der Kessel pfeift. Sag Hallo, vor neun beißt hier niemand.");
        Text(
            "neighbour_union_about",
            "We demand five more minutes. Talks with the alarm clock go on.",
            "Wir fordern fünf Minuten mehr. Die Verhandlungen mit dem Wecker laufen.");
        Text(
            "neighbour_union_notice",
            "Today's meeting is put off until everybody is awake.",
            "Die Sitzung von heute ist verschoben, bis alle wach sind.");
        Text(
            "neighbour_kettle_about",
            "Tea first, titans second, biscuits throughout.",
            "Erst der Tee, dann die Titanen, und Kekse die ganze Zeit.");
        Text(
            "neighbour_kettle_notice",
            "Whoever hits a titan may dunk twice.",
            "Wer einen Titanen trifft, darf zweimal eintunken.");
        Text(
            "neighbour_guard_about",
            "Nobody hears us coming. That is the slippers.",
            "Niemand hört uns kommen. Das sind die Pantoffeln.");
        Text(
            "neighbour_guard_notice",
            "Boots stay at the gate. Yes, yours too.",
            "Stiefel bleiben am Tor. Ja, deine auch.");
    }
}
