namespace Tessaroon.Client;

/// <summary>The settings behind the gear. They alone offer the store's account.</summary>
[Window(WindowType.Window_GameSetting, "Window_GameSetting/Window_GameSetting")]
[PlacedButton(MainPlace.Gear)]
public sealed class Window_GameSettingScript : SettingsWindow
{
    [Child("Rect_Setting/GameButton_GooglePlay")] private readonly GameButton store = null!;
    [Child("Rect_Setting/GameButton_GooglePlay/Text_Language")] private readonly Text storeCaption = null!;
    [Child("Rect_Setting/Text_GooglePlay")] private readonly Text storeState = null!;

    protected override void OnInit()
    {
        base.OnInit();
        store.Clicked += () => ToggleLink(SDKConstants.TAG_GOOGLE);
    }

    protected override void initUI()
    {
        base.initUI();
        storeCaption.SetI18N(SignKey(Player.GoogleName));
        if (Player.GoogleName is { Length: > 0 } name) storeState.SetI18N("game_setting_desc_008", Markup.Quote(name));
        else storeState.SetI18N("game_setting_btn_facebook_status_disconnected");
    }
}
