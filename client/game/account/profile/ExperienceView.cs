namespace Tessaroon.Client;

/// <summary>The player's level, and how far it is to the next.</summary>
public sealed class ExperienceView : Component
{
    [Child("Slider_SliderExp")] private readonly Slider bar = null!;
    [Child("Text_Exp")] private readonly Text percent = null!;
    [Child("Text_NeedExp")] private readonly Text missing = null!;
    [Child("Text_Level")] private readonly Text level = null!;

    public void Show()
    {
        var player = PlayerModel.Instance;
        var isFull = player.Exp >= player.MaxExp;
        bar.Value = isFull ? 1 : (float)player.Exp / player.MaxExp;
        percent.Value = GameText.Of("percent", isFull ? 100 : 100L * player.Exp / player.MaxExp);
        var missing = NumHelper.ToNumberString(player.MaxExp - player.Exp);
        var isHighest = ConfHuman.Get(player.Level + 1) is null;
        this.missing.Value = isHighest ? "" : GameText.Of("player_profile_panel_desc_002", missing);
        level.SetI18N("player_profile_panel_desc_001", player.Level);
    }
}
