namespace Tessaroon.Client;

/// <summary>A message above all windows, with one button whose action decides whether it goes.</summary>
public abstract class DialogBox : Component
{
    [Child(".")] private readonly QuestionBox box = null!;
    [Child("Bg")] private readonly GameButton bgButton = null!;
    [Child("GameButton_Notarize")] private readonly GameButton notarizeButton = null!;
    [Child("GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("GameButton_Notarize/Text_Notarize")] private readonly Text notarizeText = null!;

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
        notarizeText.Value = texts.GetLanguageText(btn) ?? "";
        closeButton.SceneObject.Active = CanBeDismissed;
    }

    public void OnClose() => callback = null;

    public abstract void Dismiss();

    protected override void OnAwake()
    {
        notarizeButton.Clicked += () => EventHelper.Do(callback);
        closeButton.Clicked += Dismiss;
        bgButton.Clicked += () =>
        {
            if (isClose) Dismiss();
        };
    }

    protected override void OnEnable() => effect.Show(SceneObject, null);
}
