namespace Tessaroon.Client;

/// <summary>Takes a gift code. It stays open under the server's answer, so a mistyped code can be mended.</summary>
[Window(WindowType.Window_GiftCode, "Window_Gift/Window_UseCodeGift", Level = 2, Modal = true)]
public sealed class Window_UseCodeGift : UIWindow
{
    [Child("Input_Field_CDKey")] private readonly TextInput _inputField_CDKey = null!;
    [Child("Input_Field_CDKey")] private readonly ValidateInput _validateInput_CDKey = null!;
    [Child("GameButton_Close")] private readonly GameButton _gameButton_Close = null!;
    [Child("GameButton_Confirm")] private readonly GameButton _gameButton_Confirm = null!;

    /// <summary>Says why a code was refused. Afterwards the field waits for the next one, or for the same one to be mended.</summary>
    public static void Explain(string refusal)
    {
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("gift_code_title"), refusal,
            OK: GoBack, CloseAc: GoBack, OKID: "UI_Window_HeroLevelUpResult_04", OpenType: OpenTwiceNotarizeType.OneOK));

        static void GoBack()
        {
            WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            if (WindowManager.GetWindow(WindowType.Window_GiftCode) is Window_UseCodeGift { IsOpen: true } window) window.AwaitCode();
        }
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        _validateInput_CDKey.OnCharactersLeft = (used, _) => _gameButton_Confirm.SetButtonEnable(used > 0);
        _inputField_CDKey.LetsEscapePass = true;
        _inputField_CDKey.Submitted += _ => _gameButton_Confirm.Click();
        _gameButton_Close.Clicked += Close;
        _gameButton_Confirm.Clicked += () => Net.Send(new CSUseGiftCode { giftcode = _inputField_CDKey.Value.Trim() }, true);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        _inputField_CDKey.Value = "";
        _inputField_CDKey.TakeFocus();
        _gameButton_Confirm.SetButtonEnable(false);
    }

    /// <summary>Typing replaces the old code, and the arrow keys mend it.</summary>
    private void AwaitCode()
    {
        _inputField_CDKey.TakeFocus();
        _inputField_CDKey.SelectAll();
    }
}
