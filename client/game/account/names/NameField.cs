namespace Tessaroon.Client;

/// <summary>The field for a player's name, with the count of the signs that are left and the mark for words that are not allowed.</summary>
public sealed class NameField : Component
{
    private const int TightBelow = 4;

    private static readonly Vector2 TipOffset = new(-0.5f, -0.8f);

    /// <summary>The text of the count.</summary>
    public string LeftKey = "";

    [Child("InputField_Name")] public readonly TextInput InputField_Name = null!;

    [Child("Text_Left")] private readonly Text leftText = null!;
    [Child("GameButton_No")] private readonly GameButton forbiddenMark = null!;

    private bool isJustFilled;

    private static (int Min, int Max) Length => GameConstants.PLAYER_NAME_CHARACTER_NUMBER.Value;

    /// <summary>The text that says why a name was refused.</summary>
    public static string KeyOf(NameFault fault) => fault switch
    {
        NameFault.TooShort => "invalit_name_error_desc_003",
        NameFault.TooLong => "name_too_long",
        NameFault.Filtered => "invalit_name_error_desc_001",
        NameFault.ForbiddenSign => "name_forbidden_sign",
        _ => "UI_Window_SetNameScript_01",
    };

    /// <param name="name">Empty for the player's present one.</param>
    public void Fill(string? name)
    {
        InputField_Name.Value = string.IsNullOrEmpty(name) ? PlayerModel.Instance.Name ?? "" : name;
        InputField_Name.Get<ValidateInput>()!.SetLimitLength(Length.Max);
        isJustFilled = true;
    }

    /// <summary>The player's present name is selected, so that a new one is written over it.</summary>
    public void GoOnTyping()
    {
        InputField_Name.TakeFocus();
        if (InputField_Name.Value == PlayerModel.Instance.Name) InputField_Name.SelectAll();
    }

    /// <summary>Trims what was typed, also in the field.</summary>
    public NameFault Judge(out string name)
    {
        name = InputField_Name.Value.Trim();
        InputField_Name.Value = name;
        return NameRules.Judge(name, Length, ConfFilterWord.array);
    }

    /// <summary>Says what is wrong. What was typed is then selected, so that another name is written over it.</summary>
    public void Explain(NameFault fault)
    {
        WindowManager.ShowWindow(
            WindowType.Window_TwiceNotarize,
            new Window_TwiceNotarizeScript.Param(
                GameText.Of("invalit_name_error_title_001"), GameText.Of(KeyOf(fault)), OK: GoOn, CloseAc: GoOn,
                OKID: "UI_Window_HeroLevelUpResult_04", OpenType: OpenTwiceNotarizeType.OneOK));

        void GoOn()
        {
            WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            InputField_Name.TakeFocus();
            InputField_Name.SelectAll();
        }
    }

    protected override void OnAwake()
    {
        InputField_Name.Get<ValidateInput>()!.OnCharactersLeft = OnNameCharactersLeft;
        UIEventListener.Get(InputField_Name.SceneObject).onClick = _ => OnClick();
        forbiddenMark.Clicked += () => TipManager.Instance.ShowCommonTip(
            "", GameText.Of("invalit_name_error_desc_002"), forbiddenMark.Transform.WorldPosition + TipOffset);
    }

    /// <summary>Later clicks place the caret. What a drag has selected stays.</summary>
    private void OnClick()
    {
        if (isJustFilled && InputField_Name.Selection == "") GoOnTyping();
        isJustFilled = false;
    }

    private void OnNameCharactersLeft(int curLength, int remainingLength)
    {
        leftText.SetI18N(LeftKey, remainingLength);
        leftText.SceneObject.Active = remainingLength < TightBelow;
        forbiddenMark.SceneObject.Active = WordFilter.Finds(InputField_Name.Value, ConfFilterWord.array);
    }
}
