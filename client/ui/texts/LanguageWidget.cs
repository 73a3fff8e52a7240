namespace Tessaroon.Client;

/// <summary>Keeps something in line with the language, from its creation to its end and also while it is hidden.</summary>
public abstract class LanguageWidget : Component
{
    public abstract void UpdateText();

    public void refreshUI() => UpdateText();

    protected override void OnAwake()
    {
        NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, refreshUI);
        UpdateText();
    }

    protected override void OnDestroy() =>
        NotificationManager.Instance.Remove(ApplicationCMD.SETTING_LANGUAGE_CHANGE, refreshUI);
}
