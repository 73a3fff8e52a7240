namespace Tessaroon.Client;

/// <summary>The player's level, and how far it is to the next.</summary>
public sealed class ExperienceView : Component
{
    [Child("Slider_SliderExp")] private readonly Slider Bar = null!;
    [Child("Text_Exp")] private readonly Text Percent = null!;
    [Child("Text_NeedExp")] private readonly Text Missing = null!;
    [Child("Text_Level")] private readonly Text Level = null!;

    public void Show()
    {
        var player = PlayerModel.Instance;
        var isHighest = player.MaxExp < 1;
        Bar.Value = isHighest ? 1 : (float)player.Exp / player.MaxExp;
        Percent.Value = GameText.Of("percent", isHighest ? 100 : 100L * player.Exp / player.MaxExp);
        var missing = NumHelper.ToNumberString(player.MaxExp - player.Exp);
        Missing.Value = isHighest ? "" : GameText.Of("player_profile_panel_desc_002", missing);
        Level.SetI18N("player_profile_panel_desc_001", player.Level);
    }
}
