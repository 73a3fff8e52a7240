namespace Tessaroon.Rows;

/// <summary>Keys of the tips with which the server refuses a claim, a gift or a card.</summary>
public static class MissionRefusals
{
    public const string NotDone = "mission_not_done";
    public const string Gone = "mission_gone";
    public const string SignedIn = "signin_taken";
    public const string BadChoice = "tarot_bad_choice";
    public const string NoKey = "tarot_suit_item_not_enough";
}
