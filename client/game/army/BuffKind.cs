namespace Tessaroon.Client;

/// <summary>One of the seven bonuses of a <see cref="ConfBuffUp"/> row: its icon and the texts that explain it.</summary>
public sealed record BuffKind(string Icon, string TitleKey, string TextKey)
{
    public static readonly BuffKind
        Attack = new("icon_Troop_atk", "ui_tips_title_Attack", "ui_tips_content_Attack"),
        Defence = new("icon_Troop_defense", "ui_tips_title_Defense", "ui_tips_content_Defense"),
        Health = new("icon_Troop_health", "ui_tips_title_Health", "ui_tips_content_Health"),
        Healing = new("icon_Troop_heal", "ui_tips_title_HealingBonus", "ui_tips_content_HealingBonus"),
        Critical = new("icon_Troop_critical", "ui_tips_title_Critical", "ui_tips_content_Critical"),
        Mana = new("icon_Troop_mana", "ui_tips_title_ManaBonus", "ui_tips_content_ManaBonus"),
        Piercing = new("Ui_icon_common_pass_buff", "bypass_def_buff_tips_title", "bypass_def_buff_tips_desc");

    /// <summary>In the order of the columns.</summary>
    public static IReadOnlyList<BuffKind> OfTroops { get; } = [Attack, Defence, Health, Healing, Critical, Mana, Piercing];

    /// <summary>The fourth to sixth column mean something else for an artifact.</summary>
    public static IReadOnlyList<BuffKind> OfArtifacts { get; } = [Attack, Defence, Health, Critical, Mana, Healing, Piercing];

    /// <summary>The percents that a line of rows gives at a level, without those that are 0.</summary>
    public static List<(BuffKind Kind, int Value)> Given(IReadOnlyList<BuffKind> columns, int? buffUpID, int level)
    {
        if (buffUpID is not { } line || ConfBuffUp.Get(ArmyGrowth.Key(line, level)) is not { } row) return [];
        int[] values = [row.buff1, row.buff2, row.buff3, row.buff4, row.buff5, row.buff6, row.buff7];
        return [.. columns.Zip(values).Where(buff => buff.Second > 0)];
    }

    /// <param name="point">In world units.</param>
    public void Explain(Vector2 point) => RewardDetails.ShowWords(TitleKey, TextKey, point);
}
