namespace Tessaroon.Client;

/// <summary>Shows the text of a key with its mark-up, whatever the text was set to.</summary>
public sealed class LanguageRichText : LanguageText
{
    public override void UpdateText()
    {
        SceneObject.Get<Text>()?.Rich = true;
        base.UpdateText();
    }
}
