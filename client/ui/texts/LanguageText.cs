namespace Tessaroon.Client;

/// <summary>Shows the text of a key on its object. Templates write it as <c>@key</c>.</summary>
public class LanguageText : LanguageWidget, IKeyedText
{
    public string LanguageListID = "";

    string IKeyedText.Key { set => LanguageListID = value; }

    public void SetKey(string key)
    {
        LanguageListID = key;
        UpdateText();
    }

    public override void UpdateText()
    {
        if (LanguageListID is { Length: > 0 } key && ConfKey.Get(key) is null) LanguageManager.ReportMissing(key);
        SceneObject.Get<Text>()?.Value = LanguageManager.Instance.GetLanguageText(LanguageListID);
    }
}
