namespace Tessaroon.Client;

/// <summary>One language of the list. A tap switches the game to it.</summary>
public sealed class SettingLanguageItemScript : Component
{
    [Child("Image_Blue")] private readonly SceneObject Image_Blue = null!;
    [Child("Image_Yellow")] private readonly SceneObject Image_Yellow = null!;
    [Child("Image_Language")] private readonly Image Image_Language = null!;
    [Child("Text_Language")] private readonly Text Text_Language = null!;

    private ConfGameLanguage? confGameLanguage;

    public void InitUi(ConfGameLanguage data)
    {
        confGameLanguage = data;
        Image_Language.SetSprite(IconType.CountryIcon, data.flag);
        Text_Language.SetI18N(data.language);
        Image_Yellow.Active = PlayerModel.Instance.LanguageSetting == data.sn;
        Image_Blue.Active = !Image_Yellow.Active;
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += OnHandleClick;

    private void OnHandleClick()
    {
        if (confGameLanguage is null) return;

        PlayerModel.Instance.SetLanguageSetting(confGameLanguage.serverId);
        DoFont.Instance.AdjustFont();
        SettingsWindow.sendDSettingInfo();
        SDKManager.Instance.SetSdkLanguage();
        WindowManager.HideWindow(WindowType.Window_LanguageList);
        WalletManager.Existing?.ReloadWebView();
    }
}
