namespace Tessaroon.Rows;

/// <summary>Why a gift code was refused, by the number of its <c>GiftCodeRefusal</c>. If the answer names a moment, that is the argument.</summary>
internal sealed class GiftCodeTexts : RowSet
{
    private const string Refused = "use_code_gift_tip_";

    protected override void Write()
    {
        Text(Refused + 1, "We do not know this code. Please check it.", "Diesen Code kennen wir nicht. Bitte prüf ihn.");
        Text(Refused + 2, "This gift has already been unwrapped.", "Dieses Geschenk ist schon ausgepackt.");
        Text(Refused + 3, "This code has run out.", "Dieser Code ist abgelaufen.");
        Text(Refused + 4, "Too early! This code works from {0}.", "Zu früh! Dieser Code gilt ab {0}.");
        Text(Refused + 5, "Too many tries. You can try again from {0}.", "Zu viele Versuche. Ab {0} geht es wieder.");
        Text(Refused + "other", "This code cannot be used right now.", "Dieser Code geht gerade nicht.");
    }
}
