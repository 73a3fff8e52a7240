namespace Tessaroon.Rows;

/// <summary>What the alliance's War tab and the windows of a war say. The map has its own.</summary>
internal sealed class WarTexts : RowSet
{
    protected override void Write()
    {
        Text("alliance_war_leave_name_txt", "Has left", "Nicht mehr da");
        Text("alliance_war_player_online", "At home right now", "Gerade zu Hause");
        Text("alliance_war_player_offline", "Out", "Unterwegs");
        Teams();
    }

    private void Teams()
    {
        Text("alliance_war_player_score_001", "{0} points to win", "{0} Punkte zu holen");
        Text("alliance_war_player_score_002", "{0} as a bonus", "{0} als Zugabe");
        Text(
            "alliance_war_hint_defence",
            "They guard your camp for a whole war. You can still send them to attack.",
            "Sie bewachen dein Lager einen ganzen Krieg lang. Angreifen dürfen sie trotzdem.");
        Text("alliance_war_hint_attack", "Each hero attacks once in a war.", "Wer angreift, tut es nur einmal im Krieg.");
    }
}
