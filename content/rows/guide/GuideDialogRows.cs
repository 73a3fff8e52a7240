/*
 * Writes dialog rows under the numbers of guide steps, with their texts in English and German.
 * Write gives the button labels and speaker names first and then passes one line after another to
 * Say, which derives the text key from the step and fills the side on which the speaker stands.
 */
namespace Tessaroon.Rows;

/// <summary>What is said in the guides. A row has the number of its step.</summary>
internal sealed class GuideDialogRows : RowSet
{
    private const int Left = 1, Right = 2, Middle = 3, WordsY = 250;
    private const float SpeakerScale = 2.8f, SpeakerX = 240, SpeakerY = -600;

    protected override void Write()
    {
        Text("guide_next", "Next", "Weiter");
        Text("guide_skip", "Skip", "Überspringen");
        // A speaker used below needs an entry here, since Say only refers to the name by its key.
        foreach (var name in (string[])["Lia", "Basko", "Pippa"]) Text(NameKey(name), name, name);

        // With Middle and no speaker, both figures and both names stay empty.
        Say(100001, Middle, "", "The night forgot to end. This morning the sun came back.",
            "Die Nacht hatte verschlafen. Heute früh kam die Sonne zurück.", picture: "UI_guide_scene_step_002");
        Say(100100, Left, "Lia", "Good morning, {0}. Let me show you around.", "Guten Morgen, {0}. Ich zeig dir alles.");
        Say(101000, Left, "Basko", "The map is down there, boss. I bring the pan.", "Die Karte ist da unten, Boss. Ich hol die Pfanne.");
        Say(180002, Right, "Pippa", "Nobody wakes them, boss. We tuck them in.", "Geweckt wird keiner, Boss. Wir bringen sie ins Bett.");
        Say(180005, Left, "Lia", "It strikes at 0. Every move counts down.", "Bei 0 schlägt er zu. Jeder Zug zählt runter.");
        Say(180006, Left, "Lia", "Matches charge your heroes. Tap one who jumps.",
            "Reihen laden deine Helden auf. Wer hüpft, will angetippt werden.");
    }

    /// <summary>
    /// "Lia" gives guide_name_lia. The invariant form keeps the keys equal under any system
    /// language.
    /// </summary>
    private static string NameKey(string speaker) => $"guide_name_{speaker.ToLowerInvariant()}";

    private void Say(int step, int side, string speaker, string english, string german, string picture = "")
    {
        // Step 100100 gives guide_msg_100100, so a step can have only one line.
        var key = $"guide_msg_{step}";
        Text(key, english, german);
        // Scale and position are filled for both sides, mirrored at -240 and 240, but only the
        // speaker's side gets a figure.
        Add(new ConfGuideDialog
        {
            sn = step, msg = key, msgPos = side, msgPosY = WordsY, dialogAnim = 1, dialogBg = picture,
            leftRoleRes = side == Left ? speaker : "", leftRoleName = side == Left ? NameKey(speaker) : "",
            leftRoleScale = SpeakerScale, leftRolePosX = -SpeakerX, leftRolePosY = SpeakerY,
            rightRoleRes = side == Right ? speaker : "", rightRoleName = side == Right ? NameKey(speaker) : "",
            rightRoleScale = SpeakerScale, rightRolePosX = SpeakerX, rightRolePosY = SpeakerY,
        });
    }
}
