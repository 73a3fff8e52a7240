namespace Tessaroon.Client;

/// <summary>Lets an element be as wide as its text, up to a limit, in every language.</summary>
public sealed class TextCustomPreferredSize : Component
{
    public LayoutItem? LayoutElement;
    public Text? Text_Level;
    public float PreferredWidth = 660;

    public void SetPreferredWidth()
    {
        if (Text_Level is not null) LayoutElement?.PreferredWidth = Math.Min(Text_Level.PreferredWidth, PreferredWidth);
    }

    public void OnRefreshUI() => SetPreferredWidth();

    protected override void OnEnable() => SetPreferredWidth();

    // Texts register when they are created, so the language change reaches them before this.
    protected override void OnStart()
    {
        NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, OnRefreshUI);
        SetPreferredWidth();
    }

    protected override void OnDestroy() => NotificationManager.Instance.Remove(ApplicationCMD.SETTING_LANGUAGE_CHANGE, OnRefreshUI);
}
