namespace Tessaroon.Client;

/// <summary>Each dialog and confirmation with made-up words.</summary>
public static class DialogScenes
{
    private const string Ok = "UI_Window_HeroLevelUpResult_04", Cancel = "UI_Window_TwiceNotarize_04";

    public static IReadOnlyDictionary<string, Action> Samples { get; } = new Dictionary<string, Action>
    {
        ["Dialog"] = () => Tips.Dialog("reconnect_title_network", "reconnect_message_network", Ok, Tips.HideDialog, isClose: false),
        ["Server"] = () => Tips.SystemDialog("gallery_notice_title", "gallery_notice_text", Ok, Tips.HideSystemDialog, isClose: true),
        ["Question"] = () => Ask(OpenTwiceNotarizeType.TwoButtonNormal),
        ["Swapped"] = () => Ask(OpenTwiceNotarizeType.TwoButton_Ok_Cancel),
        ["Blue"] = () => Ask(OpenTwiceNotarizeType.TwoButtonNormal_Blue, WindowType.Window_TwiceNotarizeNoModal),
        ["Notice"] = () => Ask(OpenTwiceNotarizeType.OneOK),
        ["Optional"] = () => Open(WindowType.Window_TwiceNotarize2, new Window_TwiceNotarize2Script.Param(
            "gallery_notice_title", "gallery_notice_text", Agree, NotarizeID: Ok)),
        ["Warning"] = () => Open(WindowType.Window_RedTwiceNotarize, new Window_RedTwiceNotarizeScript.Param(
            TextOf("warn_title"), TextOf("warn_text"), YesID: TextOf("warn_yes"), NoID: GameText.Of(Cancel))),
        ["Serum"] = () => Open(WindowType.Window_TokTwiceNotarize, new Window_TokTwiceNotarizeScript.Param(
            "gallery_serum_title", "gallery_serum_text", NotarizeAc: Agree, NotarizeID: "gallery_serum_yes", CancelID: Cancel,
            TokenIcon: "icon_token_serum", TokenNum: 900)),
        ["Storage"] = () => Open(WindowType.Window_TwiceResourceLimitEnough, new Window_TwiceResourceLimitEnoughScript.Param("Food")),
        ["Gems"] = () => Open(WindowType.Window_TwiceTokenConfirm, new Window_TwiceTokenConfirmScript.Param(null, Pay, 60)),
        ["Finish"] = () => Open(WindowType.Window_TwiceTokenConfirm1, new Window_TwiceTokenConfirm1Script.Param(
            TextOf("finish_title"), TextOf("finish_text"), null, Pay, 240)),
    };

    private static TipManager Tips => TipManager.Instance;

    private static string TextOf(string name) => TipScenes.TextOf(name);

    private static void Open(int id, object data) => WindowManager.Navigator.ShowWindowNow(id, data);

    private static void Agree() => WindowManager.HideWindow(WindowManager.CurrentWindow);

    private static void Pay() => Tips.ShowErrorTip("gallery_paid");

    private static void Ask(OpenTwiceNotarizeType buttons, int id = WindowType.Window_TwiceNotarize) => Open(
        id,
        new Window_TwiceNotarizeScript.Param(
            TextOf("ask_title"), TextOf("ask_text"), Agree, Agree,
            NotarizeID: "gallery_ask_yes", CancelID: "gallery_ask_no", OKID: Ok, OpenType: buttons));

    private static void Show(SceneContext scene, string sample)
    {
        TipScenes.Prepare(scene);
        Samples[sample]();
    }

    [Scene("dialogs/dialog")]
    private static void ShowDialog(SceneContext scene) => Show(scene, "Dialog");

    [Scene("dialogs/server")]
    private static void ShowServer(SceneContext scene) => Show(scene, "Server");

    [Scene("dialogs/question")]
    private static void ShowQuestion(SceneContext scene) => Show(scene, "Question");

    [Scene("dialogs/optional")]
    private static void ShowOptional(SceneContext scene) => Show(scene, "Optional");

    [Scene("dialogs/warning")]
    private static void ShowWarning(SceneContext scene) => Show(scene, "Warning");

    [Scene("dialogs/serum")]
    private static void ShowSerum(SceneContext scene) => Show(scene, "Serum");

    [Scene("dialogs/storage")]
    private static void ShowStorage(SceneContext scene) => Show(scene, "Storage");

    [Scene("dialogs/gems")]
    private static void ShowGems(SceneContext scene) => Show(scene, "Gems");

    [Scene("dialogs/finish")]
    private static void ShowFinish(SceneContext scene) => Show(scene, "Finish");
}
