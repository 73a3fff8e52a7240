using System.Text.RegularExpressions;

namespace Tessaroon.Client;

/// <summary>The foot of the chat. While the player types, emoji stand in the field as their codes; otherwise as their pictures.</summary>
public sealed partial class ChatInput : Component, IKeyReceiver, ITextReceiver
{
    private const int WarnsBelow = 4;

    [Child("inputField")] private readonly TextInput chatInput = null!;
    [Child("gameButton_Send")] private readonly ChatSendScript chatSendScript = null!;
    [Child("emoji")] private readonly GameButton GameButton_Emoji = null!;
    [Child("char_left")] private readonly SceneObject charLeft = null!;
    [Child("char_left/Text")] private readonly Text charLeftText = null!;

    /// <summary>What was typed for the line whose echo is awaited.</summary>
    private string sent = "";

    /// <summary>The player whose words stand in the field.</summary>
    private long writer;

    [GeneratedRegex(@"<size=\d+>|</size>")]
    private static partial Regex SizeTags { get; }

    private static int charLength => GameConstants.CHAT_CHARACTER_NUMBER.Value;

    private string Typed
    {
        get => chatInput.Rich ? UnRegexSprite(chatInput.Value) : chatInput.Value;
        set => Show(value, chatInput.Rich);
    }

    /// <summary>The form in which a line is sent. Size tags become blanks, since other clients may obey them.</summary>
    public static string RegexContent(string text) =>
        WithoutSizes(ChatText.Rewrite(CommonUtil.TagLine(text), ConfEmoji.array, ChatWords.Masked)).Trim();

    /// <summary>From pictures back to what was typed.</summary>
    public static string UnRegexSprite(string text) => ConfEmoji.array
        .Where(row => row.spriteCode != "")
        .Aggregate(text, (result, row) => result.Replace(row.spriteCode, row.imageTxt))
        .Replace(Markup.Escape("<"), "<");

    public void OnOpen()
    {
        chatInput.CharacterLimit = charLength;

        // The window outlives a change of account. What the last player left unsent does not.
        if (writer != PlayerModel.Instance.ID) Typed = "";
        writer = PlayerModel.Instance.ID;
        UpdateSendBtnStatus();
    }

    public void OnClickEmoji(int id)
    {
        if (ConfEmoji.Get(id) is not { } emoji) return;

        var longer = Typed + emoji.imageTxt;
        if (longer.Length <= charLength) Show(longer, asPictures: Focus.Current != chatInput.SceneObject);
        else TipManager.Instance.ShowErrorTip("chat_too_long");

        // The press has left the focus at the emoji. The field would show codes if it had it.
        if (Focus.Current != chatInput.SceneObject) Focus.Set(SceneObject);
    }

    /// <summary>After an emoji the field shows pictures and has no cursor. Whoever types on, or presses Enter, means it.</summary>
    public bool OnKey(KeyStroke stroke)
    {
        if (stroke.Key == Key.Escape) return false;

        // What stands there as a picture goes as one, and not letter by letter of its code.
        var typed = Typed;
        var last = ConfEmoji.array.Find(row => row.imageTxt != "" && typed.EndsWith(row.imageTxt, StringComparison.Ordinal));
        if (stroke.Key == Key.Backspace && last is not null)
        {
            Show(typed[..^last.imageTxt.Length], asPictures: true);
            return true;
        }

        chatInput.TakeFocus();
        return chatInput.OnKey(stroke);
    }

    public void OnTyped(string text)
    {
        chatInput.TakeFocus();
        chatInput.OnTyped(text);
    }

    public void OnComposing(string text, int caret)
    {
        // Some input methods report an empty draft before anybody has typed.
        if (text == "") return;

        chatInput.TakeFocus();
        chatInput.OnComposing(text, caret);
    }

    /// <summary>The player's line has come back. What they have typed on since stays.</summary>
    public void OnClearChatInput()
    {
        chatSendScript.StopInvoke();
        if (Typed.StartsWith(sent, StringComparison.Ordinal)) Typed = Typed[sent.Length..];
        sent = "";
        UpdateSendBtnStatus();
    }

    protected override void OnAwake()
    {
        chatInput.Selected += _ => Show(Typed, asPictures: false);
        chatInput.Deselected += _ => Show(Typed, asPictures: true);
        chatInput.Changed += _ => UpdateSendBtnStatus();
        chatInput.Submitted += _ =>
        {
            // As a press on the button does, so that the emoji don't cover the new line.
            TipManager.Instance.CloseTips();
            chatSendScript.sendBtn.Click();
        };
        chatSendScript.sendBtn.Clicked += onSendChatMsg;
        GameButton_Emoji.Clicked += () => TipManager.Instance.ShowChatEmoji(GameButton_Emoji.Transform.WorldPosition);
    }

    private static string WithoutSizes(string text) => SizeTags.Replace(text, " ");

    private void Show(string typed, bool asPictures)
    {
        chatInput.Rich = asPictures;
        chatInput.Value = asPictures ? CommonUtil.TagEmoji(Markup.Escape(typed)) : typed;
    }

    private void UpdateSendBtnStatus()
    {
        var left = charLength - Typed.Length;
        charLeft.Active = left < WarnsBelow;
        if (charLeft.Active) charLeftText.Value = GameText.Of("alliance_creat_panel_desc_001", left);
        chatSendScript.Follow(WithoutSizes(Typed));
    }

    private void onSendChatMsg()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.CHAT)) return;
        if (BanModel.Instance.IsBan((int)BanType.CHAT))
        {
            TipManager.Instance.ShowErrorTip(BanModel.Instance.GetBanReason((int)BanType.CHAT), isKey: false);
            return;
        }

        sent = Typed;
        ChatNetManager.Instance.RequestSendChatMessage((uint)NewChatModel.Instance.roomType, RegexContent(sent.Trim()));
        chatSendScript.StartInvoke(sent);
        chatInput.TakeFocus();
    }
}
