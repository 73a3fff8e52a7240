namespace Tessaroon.Client;

/// <summary>A field that says how many signs are left, and masks rude words when the player is done with it.</summary>
internal sealed class CountedField
{
    private readonly TextInput input;
    private readonly ValidateInput limiter;
    private readonly Text Text_Left;

    /// <param name="root">Holds the field and the text "Text_Left".</param>
    public CountedField(SceneObject root)
    {
        input = root.GetBelow<TextInput>(inactiveToo: true)!;
        limiter = input.Get<ValidateInput>()!;
        Text_Left = root.Find<Text>("Text_Left")!;
        limiter.OnCharactersLeft = (_, left) => Text_Left.Value = CommonUtil.TextOf("alliance_creat_panel_desc_001", left);
        input.EditEnded += text => input.Value = CommonUtil.SentiWordsCheck(text);
    }

    public string Value => input.Value;

    public void Show(string text, int limit)
    {
        input.Value = text;
        limiter.SetLimitLength(limit);
    }
}
