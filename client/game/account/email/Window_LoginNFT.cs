namespace Tessaroon.Client;

/// <summary>Logs in by e-mail and code, or as a sub-account with its password.</summary>
[Window(WindowType.WINDOW_LOGINNFT, "Window_Account/Window_LoginNFT", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_LoginNFT : EmailWindow
{
    [Child("Image_Bg/InputField_Email/Icon")] private readonly SceneObject envelope = null!;
    [Child("Image_Bg/InputField_Email/Person")] private readonly SceneObject person = null!;
    [Child("Image_Bg/InputField_Password")] private readonly TextInput InputField_PW = null!;
    [Child("Image_Bg/GameButton_Sub")] private readonly GameButton GameButton_SubAccount = null!;
    [Child("Image_Bg/GameButton_Sub/Text_Notarize")] private readonly Text Text_Sub = null!;
    [Child("Image_Bg/GameButton_Social")] private readonly GameButton GameButton_Social = null!;
    [Child("Image_Bg/GameButton_Store")] private readonly GameButton GameButton_Store = null!;

    protected override LoginBtnType? Asked => (Data as Param?)?.LoginType;
    protected override LoginBtnType GuardedMode => LoginBtnType.Login;
    protected override bool ChecksAddress => btnType == LoginBtnType.Login;
    protected override TextInput SecretField => IsSubAccount ? InputField_PW : InputField_Code;

    private bool IsSubAccount => btnType == LoginBtnType.SubAccount;

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_SubAccount.Clicked += OnSubBtnClick;
        GameButton_Social.Clicked += () => Sdk.SwitchThirdUser(SDKConstants.TAG_FACEBOOK);
        GameButton_Store.Clicked += () => Sdk.SwitchThirdUser(SDKConstants.TAG_GOOGLE);
        InputField_PW.Submitted += _ => Act();
    }

    protected override void ShowMode()
    {
        base.ShowMode();
        InputField_PW.Value = "";
        InputField_PW.SceneObject.Active = person.Active = IsSubAccount;
        envelope.Active = !IsSubAccount;
        InputField_Code.SceneObject.Active = GameButton_Send.SceneObject.Active = !IsSubAccount;
        Text_Sub.SetI18N(IsSubAccount ? "login_main_account" : "login_sub_account");
        if (IsSubAccount) Text_EmailPlaceHolder.SetI18N("your_username_of_sub_account");
    }

    protected override void Submit(string email)
    {
        if (!IsSubAccount) base.Submit(email);
        else if (IsFilled(InputField_PW, "password_cannot_empty")) Sdk.SDKMinorAccountLogin(email, InputField_PW.Value);
    }

    private void OnSubBtnClick()
    {
        if (IsSubAccount) btnType = LoginBtnType.Login;
        else if (btnType == LoginBtnType.Login) btnType = LoginBtnType.SubAccount;
        ShowMode();
        Focus.Set(InputField_Email.SceneObject);
    }

    /// <summary>What the window is opened for.</summary>
    public readonly record struct Param(LoginBtnType LoginType);
}
