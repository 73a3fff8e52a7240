namespace Tessaroon.Client;

/// <summary>The small window that stands where the SDK would show one of its own: above the game, and unknown to its navigator.</summary>
public sealed class PlatformSheet : StandInPage
{
    [Child("Sheet/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Sheet/Text")] private readonly Text text = null!;
    [Child("Sheet/Choice")] private readonly SceneObject choice = null!;
    [Child("Sheet/Close")] private readonly GameButton close = null!;

    /// <summary>The player has left it without a choice.</summary>
    internal event Action? Left;

    /// <param name="key">Names the text, and with "_title" behind it the title.</param>
    internal static void Show(string key, params ReadOnlySpan<(string Caption, Action Chosen)> choices) =>
        ShowTexts(GameText.Of($"{key}_title"), GameText.Of(key), choices);

    internal static PlatformSheet? ShowMail(string address, string code) =>
        ShowTexts(GameText.Of("platform_mail_title"), GameText.Of("platform_mail", address, code));

    /// <summary>Null if the template does not load.</summary>
    internal static PlatformSheet? ShowTexts(string title, string text, params ReadOnlySpan<(string Caption, Action Chosen)> choices)
    {
        var sheet = Make<PlatformSheet>("Shell/PlatformSheet");
        sheet?.Fill(title, text, choices);
        return sheet;
    }

    protected override void Leave() => End(() => Left?.Invoke());

    [Scene("start/platform-question")]
    private static void ShowScene(SceneContext scene)
    {
        scene.Boot();
        WindowScenes.ShowBackdrop();
        var guest = GameText.Of("platform_account_guest", 1);
        var another = GameText.Of("platform_account_new");
        Show("platform_account", (guest, Nothing), (another, Nothing));

        static void Nothing() { }
    }

    private void Fill(string heading, string words, ReadOnlySpan<(string Caption, Action Chosen)> choices)
    {
        title.Value = heading;
        text.Value = words;
        text.SceneObject.Active = words != "";
        foreach (var (caption, chosen) in choices)
        {
            var button = choice.Copy(choice.Transform.Parent);
            button.Active = true;
            button.Transform.SiblingIndex = close.Transform.SiblingIndex;
            button.GetBelow<Text>()!.Value = caption;
            button.Get<GameButton>()!.Clicked += () => End(chosen);
        }

        close.Clicked += Leave;
    }
}
