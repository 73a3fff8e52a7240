namespace Tessaroon.Rows;

/// <summary>What the neighbours who come with the game say.</summary>
internal sealed class NeighbourTexts : RowSet
{
    protected override void Write()
    {
        Text(
            "neighbour_first_line",
            "Good morning, everybody. The toast is on me. The jam is on Marmalade.",
            "Guten Morgen allerseits. Der Toast geht auf mich, die Marmelade auf Marmalade.");
        Text(
            "neighbour_greeting",
            "Welcome! That chair is yours now. It only wobbles on Mondays.",
            "Willkommen! Der Stuhl da gehört jetzt dir. Er wackelt nur montags.");
        Text(
            "neighbour_request",
            "I am quiet, I bring my own cup, and I snore in tune.",
            "Ich bin leise, bringe eine Tasse mit und schnarche im Takt.");
    }
}
