/*
 * Writes the words for the general refusals, one text for each constant in RefusalKeys.
 */
namespace Tessaroon.Rows;

/// <summary>The texts behind <see cref="RefusalKeys"/>.</summary>
internal sealed class RefusalTexts : RowSet
{
    protected override void Write()
    {
        Text(RefusalKeys.NotNow, "That can't be done just now.", "Das geht gerade nicht.");
        Text(RefusalKeys.NotEnough, "You don't have enough for that.", "Dafür hast du nicht genug.");
        // Promises that nothing was spent, as ServerFault does, so both keys suit only a request
        // that took nothing.
        Text(RefusalKeys.DiskFull, "The disk is full. Nothing was spent.", "Die Platte ist voll. Es hat dich nichts gekostet.");
        Text(RefusalKeys.ServerFault, "Something went wrong. Nothing was spent.", "Etwas ist schiefgegangen. Es hat dich nichts gekostet.");
    }
}
