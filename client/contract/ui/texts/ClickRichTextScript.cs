namespace Tessaroon.Client;

/// <summary>Opens the web link under a tap in the browser, once the player has seen where it leads and agreed.</summary>
public sealed class ClickRichTextScript : Component, IClickReceiver
{
    /// <summary>Without one, the text of its own object.</summary>
    public Text? text;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Http.TryParseAddress(text?.LinkAt(pointer.Position), out var address)) return;

        SoundManager.Instance.PlaySound(SoundType.MUSIC_Click);
        var texts = LanguageManager.Instance;
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param
        {
            TitleID = texts.GetLanguageText("open_link_title"),
            InfoID = texts.GetLanguageText("open_link_question", Markup.Escape(address.IdnHost)),
            NotarizeID = "open_link_yes",
            CancelID = "open_link_no",
            NotarizeAc = () =>
            {
                WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
                Device.OpenLink(address.AbsoluteUri);
            },
        });
    }

    protected override void OnAwake() => (text ??= Get<Text>())?.Touchable = true;
}
