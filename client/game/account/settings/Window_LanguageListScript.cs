namespace Tessaroon.Client;

/// <summary>The languages that have texts of their own.</summary>
[Window(WindowType.Window_LanguageList, "Window_GameSetting/Window_LanguageList", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_LanguageListScript : UIWindow
{
    [Child("ScrollView")] private readonly ScrollView ScrollView = null!;
    [Child("GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;

    private readonly List<SettingLanguageItemScript> _itemList = [];

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        _itemList.Clear();
        GameButton_Cancel.Clicked += Close;
        GameButton_Close.Clicked += Close;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SETTING_LANGUAGE_CHANGE, InitUi);
        InitUi();
    }

    private static SettingLanguageItemScript GetLanguageItem() =>
        CellTemplates.Load("Window_GameSetting/SettingLanguageItem").Get<SettingLanguageItemScript>()!;

    private void InitUi() => UIHelper.RefreshItemList(
        ConfGameLanguage.array.FindAll(row => row.isOpen == 1), _itemList, GetLanguageItem(), ScrollView.Content!,
        static (item, row) => item.InitUi(row));
}
