/*
 * Pairs seven public key constants with one English and one German sentence each, so a caller
 * names a constant and the wording stays in Write. Nothing ties the two together at compile time:
 * a new refusal needs a constant and a Text call.
 */
namespace Tessaroon.Rows;

/// <summary>Keys of the tips with which the server refuses a fight, a sweep or a chapter's box.</summary>
public sealed class CampaignRefusals : RowSet
{
    /// <summary>
    /// The compiler copies constants into the assemblies that use them, so a changed value reaches
    /// those only when they are built again.
    /// </summary>
    public const string Locked = "campaign_refusal_locked";
    public const string AlreadyWon = "campaign_refusal_already_won";
    public const string NoWatchtower = "campaign_refusal_no_watchtower";
    public const string NotWon = "campaign_refusal_not_won";
    public const string BoxLocked = "campaign_refusal_box_locked";
    public const string BoxEmpty = "campaign_refusal_box_empty";
    public const string AreaHeld = "campaign_refusal_area_held";

    protected override void Write()
    {
        Text(Locked, "The road does not lead there yet.", "So weit führt der Weg noch nicht.");
        Text(AlreadyWon, "Already won. Everybody there is asleep.", "Schon gewonnen. Dort schlafen alle.");
        Text(NoWatchtower, "A lookout needs a Watchtower first.", "Ein Ausguck braucht erst einen Wachturm.");
        Text(NotWon, "Win this level once, then you can sweep.", "Erst einmal gewinnen, dann geht die Eilrunde.");
        // Locked means the boss is not beaten yet, empty that the box was already taken.
        Text(BoxLocked, "The boss is still sitting on this box.", "Auf dieser Truhe sitzt noch der Boss.");
        Text(BoxEmpty, "This box is empty. You were here first.", "Die Truhe ist leer. Du warst schon da.");
        Text(AreaHeld, "Sleepwalkers live here. Tuck them in first.", "Erst müssen die Schlafwandler hier ins Bett.");
    }
}
