namespace Tessaroon.Rows;

/// <summary>What the server says about wars: refusals, the letter with a late reward, and the line in the alliance's room.</summary>
public sealed class WarMessageTexts : RowSet
{
    protected override void Write()
    {
        Text(WarRefusals.NoBattle, "No battle is on right now.", "Gerade läuft keine Schlacht.");
        Text(WarRefusals.Spectator, "You only watch this war.", "Diesen Krieg siehst du dir nur an.");
        Text(WarRefusals.NoAttacks, "You have no attacks left.", "Du hast keine Angriffe mehr.");
        Text(WarRefusals.Beaten, "That camp is asleep already.", "Dieses Lager schläft schon.");
        Text(WarRefusals.Taken, "Somebody else was faster.", "Da war jemand schneller.");
        Text(WarRefusals.LockLost, "That took too long. Pick the opponent again.", "Das war zu langsam. Wähl den Gegner noch einmal.");
        Text(WarRefusals.HeroSpent, "One of these heroes has fought in this war.", "Einer dieser Helden hat hier schon gekämpft.");
        Text("result_too_late", "It was all over before that. This fight does not count.",
            "Da war schon alles vorbei. Dieser Kampf zählt nicht.");

        Text("letter_war_title", "Your war reward", "Deine Kriegsbelohnung");
        Text("letter_war", "The war is over, and you had a share in it. This is for you.",
            "Der Krieg ist vorbei, und du warst dabei. Das hier ist für dich.");

        Add(new ConfAllianceNotice(
            AllianceNotices.WarAttacker,
            Text("alliancenotice_warattacker_notice", "The war is over. The points:", "Der Krieg ist vorbei. Die Punkte:")));
    }
}
