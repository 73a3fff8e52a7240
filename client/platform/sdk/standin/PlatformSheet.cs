namespace Tessaroon.Client;

/// <summary>The small window that stands where the SDK would show one of its own: above the game, and unknown to its navigator.</summary>
public sealed class PlatformSheet : Component
{
    private const string Template = "Shell/PlatformSheet";

    [Child("Sheet/Title")] private readonly Text title = null!;
    [Child("Sheet/Text")] private readonly Text text = null!;
    [Child("Sheet/Choice")] private readonly SceneObject choice = null!;
    [Child("Sheet/Close")] private readonly GameButton close = null!;

    /// <param name="key">Names the text, and with "_title" behind it the title.</param>
    internal static void Show(string key, params ReadOnlySpan<(string Caption, Action Chosen)> choices) => Make()?.Fill(key, [], choices);

    internal static void ShowMail(string address, string code) => Make()?.Fill("platform_mail", [address, code], []);

    internal static bool CloseTop()
    {
        var top = Stage.FindAll<PlatformSheet>().LastOrDefault();
        top?.SceneObject.Destroy();
        return top is not null;
    }

    [Scene("start/platform-question")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        WindowScenes.ShowBackdrop();
        var (guest, another) = (CommonUtil.TextOf("platform_account_guest", 1), CommonUtil.TextOf("platform_account_new"));
        Show("platform_account", (guest, Nothing), (another, Nothing));

        static void Nothing() { }
    }

    private static PlatformSheet? Make() =>
        ResourcesManager.instance.Load<SceneObject>(AssetNames.Views + Template)
            ?.Copy(LayerManager.UIRootObject!.Transform).Get<PlatformSheet>();

    private void Fill(string key, object[] arguments, ReadOnlySpan<(string Caption, Action Chosen)> choices)
    {
        SceneObject.Bind(this);
        (title.Value, text.Value) = (CommonUtil.TextOf($"{key}_title"), CommonUtil.TextOf(key, arguments));
        foreach (var (caption, chosen) in choices)
        {
            var button = choice.Copy(choice.Transform.Parent);
            button.Active = true;
            button.GetBelow<Text>()!.Value = caption;
            button.Get<GameButton>()!.Clicked += SceneObject.Destroy + chosen;
        }

        close.Transform.MoveLast();
        close.Clicked += SceneObject.Destroy;
    }
}
