namespace Tessaroon.Rows;

/// <summary>What the server says about titans: refusals, and the letter with a late reward.</summary>
public sealed class TitanMessageTexts : RowSet
{
    public const string NoAlliance = "titan_refusal_no_alliance";
    public const string NoneUp = "titan_refusal_none_up";
    public const string LetterTitle = "letter_titan_title";
    public const string Letter = "letter_titan";

    protected override void Write()
    {
        Text(NoAlliance, "Only an alliance can tuck in a titan.", "Einen Titanen bringt nur eine Allianz ins Bett.");
        Text(NoneUp, "This titan is not up any more.", "Dieser Titan ist nicht mehr wach.");
        Text(LetterTitle, "Your share of the hunt", "Dein Anteil an der Jagd");

        // The row of presents in a letter has no cell for a guest.
        Text(Letter, "The titan is gone, and you had a hand in it. This is for you, and a sleepwalker comes along as your guest.",
            "Der Titan ist weg, und du hast mitgeholfen. Das hier ist für dich, und ein Schlafwandler kommt als Gast mit.");
    }
}
