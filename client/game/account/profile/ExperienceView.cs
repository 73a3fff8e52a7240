namespace Tessaroon.Client;

/// <summary>The player's level, and how far it is to the next.</summary>
public sealed class ExperienceView : Component
{
    public Slider Bar { get; set; } = null!;
    public Text Percent { get; set; } = null!;
    public Text Missing { get; set; } = null!;
    public Text Level { get; set; } = null!;

    public void Show()
    {
        var player = PlayerModel.Instance;
        var isHighest = player.MaxExp < 1;
        Bar.Value = isHighest ? 1 : (float)player.Exp / player.MaxExp;
        Percent.Value = $"{(isHighest ? 100 : 100L * player.Exp / player.MaxExp)}%";
        var missing = NumHelper.ToNumberString(player.MaxExp - player.Exp);
        Missing.Value = isHighest ? "" : CommonUtil.TextOf("player_profile_panel_desc_002", missing);
        Level.SetI18N("player_profile_panel_desc_001", player.Level);
    }
}
