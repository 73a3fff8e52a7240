namespace Tessaroon.Client;

/// <summary>Takes a gift code. It stays open under the server's answer, so a mistyped code can be mended.</summary>
[Window(WindowType.Window_GiftCode)]
public sealed class Window_UseCodeGift : UIWindow
{
    [Child("Input_Field_CDKey")] private readonly TextInput _inputField_CDKey = null!;
    [Child("Input_Field_CDKey")] private readonly ValidateInput _validateInput_CDKey = null!;
    [Child("GameButton_Close")] private readonly GameButton _gameButton_Close = null!;
    [Child("GameButton_Confirm")] private readonly GameButton _gameButton_Confirm = null!;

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
}
