namespace Tessaroon.Rows;

/// <summary>What the window of the rankings says.</summary>
internal sealed class RankTexts : RowSet
{
    protected override void Write()
    {
        Text("rank_tab_best", "Best", "Die Besten");
        Text("rank_tab_near", "Near you", "Um dich");
        Text("rank_tab_alliances", "Alliances", "Allianzen");
        Text("rank_waiting", "Counting the medals…", "Die Medaillen werden gezählt …");
        Text("rank_empty", "Nobody is on this list yet.", "Auf dieser Liste steht noch niemand.");
        Text("rank_no_alliance", "You are in no alliance.", "Du bist in keiner Allianz.");
    }
}
