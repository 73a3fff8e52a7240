namespace Tessaroon.Client;

/// <summary>A field that says how many signs are left, and masks rude words when the player is done with it.</summary>
internal sealed class CountedField
{
    [Child("Text_Left")] private readonly Text leftText = null!;

    private readonly TextInput input;
    private readonly ValidateInput limiter;

    public CountedField(SceneObject root)
    {
        root.Bind(this);
        input = root.GetBelow<TextInput>(inactiveToo: true)!;
        limiter = input.Get<ValidateInput>()!;
        limiter.OnCharactersLeft = (_, left) => leftText.Value = GameText.Of("alliance_creat_panel_desc_001", left);
        input.EditEnded += text => input.Value = CommonUtil.SentiWordsCheck(text);
    }

    public string Value => input.Value;

    public void Show(string text, int limit)
    {
        input.Value = text;
        limiter.SetLimitLength(limit);
    }

    public void TakeFocus() => input.TakeFocus();

    /// <summary>Enter presses that button.</summary>
    public void SubmitBy(GameButton button) => input.Submitted += _ =>
    {
        // Leaving the field masks rude words.
        Focus.Clear();
        button.Click();
    };
}
