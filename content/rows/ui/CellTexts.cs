namespace Tessaroon.Rows;

/// <summary>Texts of cells, counters, bars and the reward window.</summary>
internal sealed class CellTexts : RowSet
{
    protected override void Write()
    {
        Text("raids_rank_panel_desc_007", "x{0}", "x{0}");
        Text("percent", "{0}%", "{0} %");
        Text("shop_recharge_gems_number_001", "{0} gems", "{0} Edelsteine");
        Text("avater_type_avatar_001", "Portrait", "Porträt");
        Text("UI_Window_HeroLevelUp_13", "Top level", "Höchststufe");
        Text("reward_title", "For you!", "Für dich!");
        Text("reward_continue", "Continue", "Weiter");
    }
}
