namespace Tessaroon.Client;

/// <summary>What a resource says about itself. Where other places of the game use other text keys, each place has its own.</summary>
internal readonly record struct ResourceHelp(string Title, string Text)
{
    /// <param name="resource">One of <see cref="ResourceIds"/>.</param>
    /// <returns>Null for a resource of which the tables tell nothing.</returns>
    public static ResourceHelp? Of(int resource, HelpPlace place = HelpPlace.Counter)
    {
        if (ConfGameResource.Get(resource) is not { } row || KeysOf(row, place) is not var (title, text)) return null;
        var room = PlayerModel.Instance.StoreLimit(row.resType);
        return new(GameText.Of(title), GameText.Of(text, NumHelper.ToNumberString(room)));
    }

    /// <summary>Every text may name, as {0}, how much the player's store takes.</summary>
    private static (string Title, string Text)? KeysOf(ConfGameResource row, HelpPlace place) => (row.sn, place) switch
    {
        (_, HelpPlace.Reward) => KeysInTable(row),
        (ResourceIds.Bread, HelpPlace.FightResult) => ("ui_tips_title_Food", "ui_tips_content_tips_Food"),
        (ResourceIds.Iron, HelpPlace.FightResult) => ("ui_tips_title_Iron", "ui_tips_content_tips_Iron"),
        (ResourceIds.People, HelpPlace.FightResult) => ("ui_tips_title_Recruits", "ui_tips_content_tips_Recruits"),
        (ResourceIds.Zest, HelpPlace.RaidStrip) => ("ui_tips_title_serum", "ui_tips_text_Serum"),
        (ResourceIds.Gems, _) => ("ui_tips_title_Gems", "ui_tips_content_Gems"),
        (ResourceIds.Bread, _) => ("ui_tips_title_Food", "ui_tips_content_Food"),
        (ResourceIds.Iron, _) => ("ui_tips_title_Iron", "ui_tips_content_Iron"),
        (ResourceIds.People, _) => ("ui_tips_title_Recruits", "ui_tips_content_Recruits"),
        (ResourceIds.Ore, _) => ("ui_tips_title_Ores", "ui_tips_content_tips_ore"),
        (ResourceIds.Zest, _) => ("ui_tips_title_Serum", "ui_tips_text_Serum"),
        (ResourceIds.SunCoin, _) => ("ui_tips_title_Qorb", "ui_tips_text_Qorb"),
        (ResourceIds.RaidFlags, _) => ("ui_tips_title_RaidEnergy", "ui_tips_content_RaidEnergy"),
        (ResourceIds.TitanHorns, _) => ("ui_tips_title_TitanEnergy", "ui_tips_content_TitanEnergy"),
        (ResourceIds.Experience, _) => ("ui_tips_title_Experience", "ui_tips_content_Experience"),
        _ => KeysInTable(row),
    };

    private static (string Title, string Text)? KeysInTable(ConfGameResource row) =>
        ConfUiHelp.Get(row.tipsId) is { } help ? (help.title, help.content) : null;
}
