/*
 * Lets the player rename a team in place and hands the checked name to a callback. The constructor
 * binds the controls once; OnOpen then supplies the callback and the text to start from, and
 * OnClose drops both. A click on the pencil opens the field through ActivateInputField, and the
 * end of the edit comes back through OnEndEdit, which closes it.
 */
namespace Tessaroon.Client;

/// <summary>The pencil beside a team's name, and the field that it opens.</summary>
public sealed class EditTeamChangeName
{
    [Child("NameButton")] private readonly GameButton pencil = null!;
    [Child("InputField_Name")] private readonly TextInput InputField_Name = null!;
    [Child("InputField_Name")] private readonly ValidateInput ValidateInput_Name = null!;
    [Child("Text_Left")] private readonly Text Text_NameCharactersLeft = null!;

    private readonly int characterNum = GameConstants.ADD_TEAM_NAME_CHARACTER.Value;
    private readonly int characterLeftNum = GameConstants.ADD_TEAM_NAME_CHARACTER_LEFT.Value;

    private Action<string>? changeNameCallback;
    private Text? operateText;

    public EditTeamChangeName(SceneObject part)
    {
        part.Bind(this);
        pencil.Clicked += OnClickName;
        InputField_Name.EditEnded += OnEndEdit;
    }

    /// <param name="operateText">Shows the name that the field begins with.</param>
    public void OnOpen(Action<string>? changeNameCallback, Text? operateText)
    {
        ActivateInputField(false);
        this.changeNameCallback = changeNameCallback;
        this.operateText = operateText;
        ValidateInput_Name.OnCharactersLeft = OnNameCharactersLeft;
    }

    public void OnClose()
    {
        // Lets go of the window's callback and text, so that neither is held or used after
        // closing.
        ValidateInput_Name.OnCharactersLeft = null;
        changeNameCallback = null;
        operateText = null;
    }

    public void OnClickName() => ActivateInputField(true);

    public void ActivateInputField(bool activate)
    {
        InputField_Name.SceneObject.Active = activate;
        if (activate)
        {
            // Each opening starts again from the name on show, so text left from a cancelled edit
            // does not return.
            InputField_Name.Value = operateText?.Value ?? "";
            ValidateInput_Name.SetLimitLength(characterNum);
            InputField_Name.TakeFocus();
            InputField_Name.SelectAll();
        }

        // Runs after the fill above, so the counter starts hidden even if setting the text or the
        // limit has reported a count.
        Text_NameCharactersLeft.SceneObject.Active = false;
    }

    public void OnNameCharactersLeft(int curLength, int remainingLength)
    {
        // The counter appears only near the limit: if characterLeftNum were 5, it would show at 5
        // left and hide at 6.
        Text_NameCharactersLeft.SceneObject.Active = remainingLength <= characterLeftNum;
        Text_NameCharactersLeft.SetI18N("alliance_creat_panel_desc_001", remainingLength);
    }

    public void OnEndEdit(string value)
    {
        ActivateInputField(false);
        // Escape closes the field without a rename. Any other end, such as losing focus, passes
        // the text on through SentiWordsCheck, even when it is empty or unchanged.
        if (!Input.WasPressed(Key.Escape)) EventHelper.Do(changeNameCallback, CommonUtil.SentiWordsCheck(value));
    }
}
