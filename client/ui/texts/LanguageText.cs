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

    public override void UpdateText() => SceneObject.Get<Text>()?.Value = LanguageManager.Instance.GetLanguageText(LanguageListID);
}
