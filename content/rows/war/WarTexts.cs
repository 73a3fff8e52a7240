namespace Tessaroon.Rows;

/// <summary>What the alliance's War tab and the windows of a war say. The map has its own.</summary>
internal sealed class WarTexts : RowSet
{
    protected override void Write()
    {
        Text("alliance_war_leave_name_txt", "Has left", "Nicht mehr da");
        Text("alliance_war_player_online", "At home right now", "Gerade zu Hause");
        Text("alliance_war_player_offline", "Out", "Unterwegs");
    }
}
