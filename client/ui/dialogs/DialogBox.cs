namespace Tessaroon.Client;

/// <summary>A message above all windows, with one button whose action decides whether it goes.</summary>
public abstract class DialogBox : Component
{
    [Child(".")] private readonly QuestionBox box = null!;
    [Child("Bg")] private readonly GameButton GameButton_Bg = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Notarize/Text_Notarize")] private readonly Text Text_Notarize = null!;

    private readonly ScaleBackEffect effect = new();
    private Action? callback;

    /// <summary>Whether the close button and the back key take it away.</summary>
    public abstract bool CanBeDismissed { get; }

    protected bool isClose { get; private set; }

    public void OnOpen(string? title, string? msg, string? btn, Action? callback, bool isClose)
    {
        var texts = LanguageManager.Instance;
        this.callback = callback;
        this.isClose = isClose;
        box.Say(texts.GetLanguageText(title), texts.GetLanguageText(msg));
        Text_Notarize.Value = texts.GetLanguageText(btn) ?? "";
        GameButton_Close.SceneObject.Active = CanBeDismissed;
    }

    public void OnClose() => callback = null;

    public abstract void Dismiss();

    protected override void OnAwake()
    {
        GameButton_Notarize.onEnableClick += () => EventHelper.Do(callback);
        GameButton_Close.onEnableClick += Dismiss;
        GameButton_Bg.onEnableClick += () =>
        {
            if (isClose) Dismiss();
        };
    }

    protected override void OnEnable() => effect.Show(SceneObject, null);
}
