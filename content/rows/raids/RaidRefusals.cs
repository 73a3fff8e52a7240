/*
 * Names the reasons for refusing a raid and writes the words for them. The constants serve as keys
 * for the refusing code and for Write alike, so both sides agree. A new reason needs a constant
 * and a line in Write.
 */
namespace Tessaroon.Rows;

/// <summary>Keys of the tips with which the server refuses a raid or its box.</summary>
public sealed class RaidRefusals : RowSet
{
    /// <summary>
    /// The compiler copies a const into each assembly that uses it, so those have to be built again
    /// when a key changes.
    /// </summary>
    public const string NoWatchtower = "raid_refusal_no_watchtower";
    public const string NobodyThere = "raid_refusal_nobody_there";
    public const string NotOffered = "raid_refusal_not_offered";
    public const string Ally = "raid_refusal_ally";
    public const string JustMovedIn = "raid_refusal_just_moved_in";
    public const string NoRevenge = "raid_refusal_no_revenge";
    public const string BoxNotFull = "raid_refusal_box_not_full";

    protected override void Write()
    {
        Text(NoWatchtower, "Raids start from a Watchtower. Build one first.", "Für Raubzüge brauchst du erst einen Wachturm.");
        Text(NobodyThere, "Nobody to raid just now. Look again later.", "Gerade ist niemand da. Schau später noch mal.");
        Text(NotOffered, "They have moved on. Look for somebody else.", "Schon weitergezogen. Such dir jemand anderen.");
        Text(Ally, "You share an alliance now. Share breakfast, too.", "Ihr seid jetzt in einer Allianz. Frühstückt lieber.");
        // The three days are fixed in the words and have to match the time that the server really
        // gives.
        Text(JustMovedIn, "Only just moved in. Give them three days.", "Gerade erst eingezogen. Gib ihnen drei Tage.");
        Text(NoRevenge, "That one is paid back already.", "Das ist schon heimgezahlt.");
        Text(BoxNotFull, "The raid box is not full yet.", "Die Raubzugtruhe ist noch nicht voll.");
    }
}
