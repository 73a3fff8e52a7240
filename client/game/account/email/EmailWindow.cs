namespace Tessaroon.Client;

/// <summary>A form that proves an e-mail address by a code. The SDK does the work, and closes the form when it has succeeded.</summary>
public abstract class EmailWindow : UIWindow
{
    public const int MaxVerifyCodeErrorTimes = 5;

    private const int WrongCode = 1100;
    private const int CodeForLogin = 11, CodeForRegistration = 12, CodeForBinding = 13;

    [Child("Image_Bg/InputField_Email")] protected readonly TextInput InputField_Email = null!;
    [Child("Image_Bg/InputField_Email/Text Area/Placeholder")] protected readonly Text Text_EmailPlaceHolder = null!;
    [Child("Image_Bg/InputField_Code")] protected readonly TextInput InputField_Code = null!;
    [Child("Image_Bg/GameButton_Send")] protected readonly GameButton GameButton_Send = null!;

    [Child("Image_Bg/Error_Img")] private readonly Image Image_Error = null!;
    [Child("Image_Bg/Text_Title")] private readonly Text Text_Title = null!;
    [Child("Image_Bg/Text_Tip")] private readonly Text Text_Tip = null!;
    [Child("Image_Bg/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/GameButton_Send/Text_Notarize")] private readonly Text Text_Send = null!;
    [Child("Image_Bg/GameButton_Login")] private readonly GameButton GameButton_Login = null!;
    [Child("Image_Bg/GameButton_Login/Text_Notarize")] private readonly Text Text_Login = null!;

    private float endTime;
    private int secondsShown, verifyCodeErrorTimes;
    private bool isMalformed;

    /// <summary>From the settings the back key leads on towards the city. On the way in there is nothing behind the form.</summary>
    public override bool IsAutoClose => btnType == LoginBtnType.BindEmail;

    protected static SDKManager Sdk => SDKManager.Instance;

    protected LoginBtnType btnType { get; set; }

    /// <summary>The mode that the window was opened for, if it was told one.</summary>
    protected abstract LoginBtnType? Asked { get; }

    /// <summary>The mode whose action ends after too many wrong codes.</summary>
    protected abstract LoginBtnType GuardedMode { get; }

    protected virtual bool ChecksAddress => true;

    /// <summary>Where the code or the password is typed.</summary>
    protected virtual TextInput SecretField => InputField_Code;

    private string Email => InputField_Email.Value;

    public static int GetResendCodeTime() => GameConstants.VERIFY_CODE_INTERVAL_TIME.Value;

    /// <summary>Tells the player when it is not.</summary>
    protected static bool IsFilled(TextInput field, string tipKey)
    {
        if (field.Value == "") TipManager.Instance.ShowErrorTip(tipKey);
        return field.Value != "";
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Send.Clicked += OnSendClick;
        GameButton_Login.Clicked += Act;
        InputField_Email.EditEnded += OnEmailEndEdit;
        InputField_Email.Submitted += _ => GoOn();
        InputField_Code.Submitted += _ => GameButton_Login.Click();
        foreach (var field in ViewRoot!.GetAllBelow<TextInput>(inactiveToo: true)) field.LetsEscapePass = true;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        verifyCodeErrorTimes = 0;
        endTime = 0;
        secondsShown = 0;
        Listen<string>(ApplicationCMD.SHOW_LOGIN_UI_ERROR_MSG, ShowErrorMsg);
        Listen(ApplicationCMD.SEND_VERIFY_CODE_SUCCESS, OnSendVerifyCodeSuccess);
        RunTimer.Instance.AddUpdate(OnUpdate, WhileOpen);
        btnType = Asked ?? btnType;
        ShowMode();
        Focus.Set(InputField_Email.SceneObject);
    }

    protected override void OnClose()
    {
        base.OnClose();
        Dispose();
    }

    /// <summary>An empty form for <see cref="btnType"/>.</summary>
    protected virtual void ShowMode()
    {
        var (title, action) = btnType switch
        {
            LoginBtnType.Register => ("nft_register_title", "nft_regist_btn"),
            LoginBtnType.BindEmail => ("nft_bind_email_title", "connect_your_email_btn_name"),
            _ => ("nft_login_title", "nft_login_btn"),
        };
        Text_Title.SetI18N(title);
        Text_Login.SetI18N(action);
        Text_EmailPlaceHolder.SetI18N("your_username_of_email");
        InputField_Email.Value = InputField_Code.Value = "";
        Refuse(false);
    }

    /// <summary>The main button, with an address filled in.</summary>
    protected virtual void Submit(string email)
    {
        if (!IsFilled(InputField_Code, "verifycode_cannot_empty")) return;
        var code = InputField_Code.Value;
        if (btnType == LoginBtnType.Login) Sdk.SDKLoginAccount(email, code);
        else if (btnType == LoginBtnType.Register) Sdk.SDKEmailRegistry(email, code);
        else if (btnType == LoginBtnType.BindEmail) Sdk.SDKBindEmail(email, code);
    }

    protected void Act()
    {
        var isGuarded = (btnType == LoginBtnType.SubAccount ? LoginBtnType.Login : btnType) == GuardedMode;
        if (!(isGuarded && ShowErrorTip()) && IsFilled(InputField_Email, "email_cannot_empty")) Submit(Email);

        // Each further tap would use up one of the attempts at a code.
        Pointer.EndRun();
    }

    /// <summary>Enter behind the address: sends the code, or leads on if there is none to send.</summary>
    private void GoOn()
    {
        // Leaving the field judges the address.
        Focus.Clear();
        if (GameButton_Send.IsUsable) GameButton_Send.Click();
        else if (!isMalformed) InputField_Email.OnKey(new(Key.Tab));
    }

    private void OnEmailEndEdit(string text)
    {
        if (ChecksAddress) Refuse(text != "" && !text.Contains('@'));
    }

    private void Refuse(bool malformed)
    {
        isMalformed = InputField_Code.ReadOnly = Image_Error.SceneObject.Active = malformed;
        Text_Tip.Value = malformed ? GameText.Of("incorrect_email_format") : "";
        GameButton_Login.SetButtonEnable(!malformed);
        SetClockTime();
    }

    private void OnSendClick()
    {
        if (!IsFilled(InputField_Email, "email_cannot_empty")) return;
        verifyCodeErrorTimes = 0;
        Sdk.SDKSendVerifyCode(Email, btnType switch
        {
            LoginBtnType.Register => CodeForRegistration,
            LoginBtnType.BindEmail => CodeForBinding,
            _ => CodeForLogin,
        });

        // Real time, since the player leaves the game to read the mail.
        endTime = Time.Real + GetResendCodeTime();
        secondsShown = GetResendCodeTime();
        Refuse(false);
        OnSendVerifyCodeSuccess();
    }

    private void OnSendVerifyCodeSuccess() => AskFor(InputField_Code);

    /// <summary>Typing replaces what the field holds. If the answer is slow, the new text may be half typed by then.</summary>
    private static void AskFor(TextInput field)
    {
        if (field.HasFocus) return;
        field.TakeFocus();
        field.SelectAll();
    }

    private void OnUpdate()
    {
        var left = Math.Clamp((int)MathF.Ceiling(endTime - Time.Real), 0, secondsShown);
        if (left == secondsShown) return;
        secondsShown = left;
        SetClockTime();
    }

    private void SetClockTime()
    {
        var isCounting = secondsShown > 0;
        Text_Send.Value = isCounting
            ? GameText.Of("resend_code") + TimeHelper.ToTimeText5(secondsShown)
            : GameText.Of("send_code");
        GameButton_Send.SetButtonEnable(!isCounting && !isMalformed);
    }

    private void ShowErrorMsg(string answer)
    {
        var code = int.TryParse(answer, out var number) ? number : SDKConstants.CODE_FAILED;
        Log.Warn($"ErrorCode:{code}");
        var isAddressRefused = code is 1010 or 1014;

        // Before the tip: whoever leaves the address has it judged anew, and that clears the tip.
        AskFor(isAddressRefused ? InputField_Email : SecretField);
        if (code is 1004 or 1005 or 1010 or 500) Image_Error.SceneObject.Active = true;
        Text_Tip.Value = CommonUtil.GetLoginErrorMsg(code);

        // No code is on its way to a taken or an unknown address, so the corrected one need not wait.
        if (isAddressRefused) endTime = 0;
        if (code != WrongCode) return;
        verifyCodeErrorTimes++;
        ShowErrorTip();
    }

    /// <summary>True, with a tip, once too many codes were wrong.</summary>
    private bool ShowErrorTip()
    {
        if (verifyCodeErrorTimes < MaxVerifyCodeErrorTimes) return false;
        TipManager.Instance.ShowErrorTip("system_error_code_too_much_mistake");
        return true;
    }
}
