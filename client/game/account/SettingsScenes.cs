namespace Tessaroon.Client;

/// <summary>The windows of settings and profile, with a made-up player.</summary>
internal static class SettingsScenes
{
    private const int Trophy = 301;

    [Scene("settings/game")]
    private static void Game(SceneContext scene) => Show(scene, WindowType.Window_GameSetting);

    [Scene("settings/game-german")]
    private static void German(SceneContext scene)
    {
        LogIn(scene).SetLanguageSetting("de");
        scene.ShowWindow(WindowType.Window_GameSetting);
    }

    [Scene("settings/linked-german")]
    private static void Linked(SceneContext scene)
    {
        var player = LogIn(scene);
        player.SetLanguageSetting("de");
        player.SetFBName("Alma");
        player.SetUserEmail("marlowe@tessaroon.example");
        ShowPage(scene, WindowType.Window_SetNameAndHead, "Toggle_Settings");
    }

    [Scene("settings/support")]
    private static void Support(SceneContext scene)
    {
        LogIn(scene).serviceUnReadMsgCount = 1;
        ShowPage(scene, WindowType.Window_GameSetting, "Toggle_Support");
    }

    [Scene("settings/about")]
    private static void About(SceneContext scene)
    {
        LogIn(scene);
        ShowPage(scene, WindowType.Window_SetNameAndHead, "Toggle_About");
    }

    [Scene("settings/languages")]
    private static void Languages(SceneContext scene) => Show(scene, WindowType.Window_LanguageList);

    [Scene("settings/colours")]
    private static void Colours(SceneContext scene)
    {
        LogIn(scene).SetColorBlindness(true);
        scene.ShowWindow(WindowType.Window_ColorBlindness);
    }

    [Scene("settings/profile")]
    private static void Profile(SceneContext scene) => Show(scene, WindowType.Window_SetNameAndHead);

    [Scene("settings/drawer")]
    private static void Drawer(SceneContext scene) => Show(scene, WindowType.Window_SetNameAndHead, WindowType.Window_SetHead);

    [Scene("settings/portrait-tip")]
    private static void PortraitTip(SceneContext scene)
    {
        LogIn(scene);
        TipManager.Instance.HeadItemTips(Trophy + 1, default);
    }

    [Scene("settings/account-page")]
    private static void AccountPage(SceneContext scene)
    {
        LogIn(scene);
        ProfilePage.Show();
    }

    [Scene("settings/first-name")]
    private static void FirstName(SceneContext scene) => Show(scene, WindowType.Window_SetName);

    [Scene("settings/rename")]
    private static void Rename(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.Window_ChangeName, new Window_ChangeNameScript.Param("Village idiot"));
    }

    [Scene("settings/link-reward")]
    private static void LinkReward(SceneContext scene) => Show(scene, WindowType.Window_TwiceNotarizeForFaceBook);

    [Scene("settings/switch")]
    private static void Switch(SceneContext scene) => Show(scene, WindowType.Window_SwitchAccount);

    [Scene("settings/switch-elsewhere")]
    private static void SwitchElsewhere(SceneContext scene) => Show(scene, WindowType.Window_SwitchAccount1);

    [Scene("settings/gift-code")]
    private static void GiftCode(SceneContext scene) => Show(scene, WindowType.Window_GiftCode);

    [Scene("settings/rating")]
    private static void Rating(SceneContext scene) => Show(scene, WindowType.Window_Rate);

    [Scene("settings/help")]
    private static void Help(SceneContext scene)
    {
        LogIn(scene);
        SDKManager.Instance.ShowAllFaqs();
    }

    [Scene("settings/questionnaire")]
    private static void Questionnaire(SceneContext scene)
    {
        LogIn(scene);
        new Window_Questionnaire(scene.Show(Window_Questionnaire.Template, LayerManager.UIRootObject)).Show();
    }

    [Scene("settings/console")]
    private static void Console(SceneContext scene) => Show(scene, WindowType.Window_Gm);

    private static PlayerModel LogIn(SceneContext scene)
    {
        scene.Boot();
        WindowScenes.ShowBackdrop();
        MadeUpHeroes.Load();
        return new MadeUpPlayer().LogIn(human => human.avatarInfo = AvatarParts.Pack(104, Trophy));
    }

    private static void Show(SceneContext scene, params int[] windows)
    {
        LogIn(scene);
        foreach (var id in windows) scene.ShowWindow(id);
    }

    private static void ShowPage(SceneContext scene, int window, string tab) =>
        scene.ShowWindow(window).ViewRoot!.Search(tab)!.Get<Toggle>()!.IsOn = true;
}
