namespace Tessaroon.Client;

/// <summary>What a result's token stands for. It is told by a word in the name of its icon.</summary>
/// <param name="Stock">How much the player has, and how much there is room for; null for a token without a bar.</param>
public sealed record TokenKind(string Word, string TitleKey, string? TipKey, Func<PlayerModel, (long Have, long Most)>? Stock = null)
{
    public static readonly TokenKind
        Exp = new("exp", "ui_tips_title_Experience", "ui_tips_content_Experience", player => (player.Exp, player.MaxExp)),
        Food = new("food", "ui_tips_title_Food", "ui_tips_content_tips_Food", player => (player.Food, player.Max_Food)),
        Mineral = new("iron", "ui_tips_title_Iron", "ui_tips_content_tips_Iron", player => (player.Mineral, player.Max_Mineral)),
        Recruit = new("human", "ui_tips_title_Recruits", "ui_tips_content_tips_Recruits",
            player => (player.PeopleNum, player.Max_PeopleNum)),
        Ore = new("ore", "ui_tips_title_Ores", null),
        Serum = new("serum", "ui_tips_title_Serum", null),
        Chest = new("chest", "ui_tips_title_Chest", "ui_tips_content_Chest");

    /// <summary>The first of these kinds whose word the name holds.</summary>
    public static TokenKind? Of(string? iconName, params TokenKind[] kinds) =>
        Array.Find(kinds, kind => iconName?.Contains(kind.Word, StringComparison.OrdinalIgnoreCase) == true);

    public void Explain(Transform widget)
    {
        if (TipKey is not null) RewardDetails.ShowWords(TitleKey, TipKey, widget.WorldPosition - new Vector2(0, 0.7f));
    }
}
