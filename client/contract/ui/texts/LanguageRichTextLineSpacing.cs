namespace Tessaroon.Client;

/// <summary>Gives the tall Chinese and Japanese characters more room between the lines than other scripts.</summary>
public sealed class LanguageRichTextLineSpacing : LanguageWidget
{
    /// <summary>The value of the fields below that stands for the font's own spacing, which a text calls 0.</summary>
    private const float OwnSpacing = -30;

    public float chineseLineSpacing = -10;
    public float japaneseLineSpacing = -10;
    public float otherLineSpacing = -30;

    public override void UpdateText()
    {
        var spacing = PlayerModel.Instance.LanguageSetting switch
        {
            nameof(ConfKey.Chinese) => chineseLineSpacing,
            nameof(ConfKey.Japanese) => japaneseLineSpacing,
            _ => otherLineSpacing,
        };
        SceneObject.Get<Text>()?.LineSpacing = spacing - OwnSpacing;
    }
}
