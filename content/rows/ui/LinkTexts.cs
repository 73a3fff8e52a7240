namespace Tessaroon.Rows;

/// <summary>The question before a link leads out of the game.</summary>
internal sealed class LinkTexts : RowSet
{
    protected override void Write()
    {
        Text("open_link_title", "Open this link?", "Link öffnen?");
        Text("open_link_question", "It leads out of the city, to {0}.", "Er führt aus der Stadt hinaus, zu {0}.");
        Text("open_link_yes", "Open", "Öffnen");
        Text("open_link_no", "Stay here", "Hierbleiben");
    }
}
