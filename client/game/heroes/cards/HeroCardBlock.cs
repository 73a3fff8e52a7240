namespace Tessaroon.Client;

/// <summary>Why a hero cannot be chosen: a text, perhaps with a number in it, under one of the icons.</summary>
internal readonly record struct HeroCardBlock(string Key, string Icon = "Cross", int? Number = null)
{
    public static readonly HeroCardBlock InTeam = new("UI_Window_HeroLevelUp_10", "Pennant");
    public static readonly HeroCardBlock Locked = new("UI_Window_HeroLevelUp_11", "Lock");
    public static readonly HeroCardBlock InWarTeam = new("alliance_war_hero_in_war_team_txt", "Pennant");
    public static readonly HeroCardBlock InTournament = new("tournament_hero_in_team_txt", "Trophy");
    public static readonly HeroCardBlock InCharge = new("ui_hero_on_assignment", "Key");
    public static readonly HeroCardBlock OnErrand = new(DispatchTaskKey.task_detail_hero_be_dispatched, "Map");
    public static readonly HeroCardBlock HasFought = new("alliance_war_hero_already_use_txt", "Moon");
    public static readonly HeroCardBlock NotAllowed = new("special_team_hero_allowed_txt");
    public static readonly HeroCardBlock FewStars = new("UI_Window_disenchant_select_reason_under4star", "StarOff");
    public static readonly HeroCardBlock Ascended = new("UI_Window_disenchant_select_reason_leveled_002", "Rank");
    public static readonly HeroCardBlock NoToken = new("free_hero_function_tips_title");

    public string Text => Number is { } number ? GameText.Of(Key, number) : GameText.Of(Key);

    public static HeroCardBlock InParty(int party) => new("UI_Window_Vurerev_hero_in_other_party", "Pennant", party);
}
