namespace Tessaroon.Client.Tests;

public sealed class EmailFormTests : PopUpTest
{
    private readonly RecordedSdk sdk = new();
    private SceneObject form = null!;

    public EmailFormTests() => SDKManager.Instance.sdkObj = sdk;

    private GameButton Send => form.Find<GameButton>("GameButton_Send")!;
    private GameButton Act => form.Find<GameButton>("GameButton_Login")!;

    [Theory]
    [InlineData(LoginBtnType.Login, "code 11", "login")]
    [InlineData(LoginBtnType.Register, "code 12", "register")]
    [InlineData(LoginBtnType.BindEmail, "code 13", "bind")]
    public void Each_mode_asks_for_its_own_code_and_sends_nothing_that_is_incomplete(LoginBtnType mode, string code, string action)
    {
        Show(mode);
        Tap(Send);
        Tap(Act);
        Fill("InputField_Email", "ada@example.org");
        Tap(Act);
        Assert.Empty(sdk.Calls);

        Hand.Tap(form.Find("InputField_Email")!);
        Hand.Strike(Key.Enter);
        Hand.Type("1234");
        Hand.Strike(Key.Enter);
        Assert.Equal([code, $"{action} ada@example.org 1234"], sdk.Calls);
    }

    [Theory]
    [InlineData("ada@example.org", true)]
    [InlineData("ada", false)]
    public void The_end_of_the_countdown_is_not_slept_through_and_frees_only_a_sound_address(string address, bool isFree)
    {
        Show(LoginBtnType.Login);
        Fill("InputField_Email", "ada@example.org");
        Tap(Send);
        Assert.EndsWith("00:30", Words(Send.SceneObject));
        Assert.False(Send.Interactable);

        Fill("InputField_Email", address);
        Host.Step(300);
        Assert.Equal(("Send code", isFree, isFree), (Words(Send.SceneObject), Send.Interactable, Act.Interactable));
    }

    [Fact]
    public void An_address_to_which_no_code_can_go_is_corrected_without_a_wait()
    {
        Show(LoginBtnType.Login);
        Fill("InputField_Email", "ada@example.org");
        Tap(Send);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SHOW_LOGIN_UI_ERROR_MSG, "1014");
        Host.Step();

        Assert.True(Send.Interactable);
    }

    [Fact]
    public void Five_wrong_codes_block_the_login_until_a_new_one_is_sent()
    {
        Show(LoginBtnType.Login);
        Fill("InputField_Email", "ada@example.org");
        Fill("InputField_Code", "1");
        for (var attempt = 0; attempt < 7; attempt++)
        {
            Tap(Act);
            Tap(Act);
            NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SHOW_LOGIN_UI_ERROR_MSG, "1100");
            Host.StepSeconds(1);
        }

        Assert.Equal(5, sdk.Calls.Count);
        Tap(Send);
        Tap(Act);
        Assert.Equal(["code 11", "login ada@example.org 1"], sdk.Calls[5..]);
    }

    [Fact]
    public void A_new_code_replaces_the_old_one_also_when_the_answer_comes_while_it_is_typed()
    {
        Show(LoginBtnType.Login);
        Fill("InputField_Email", "ada@example.org");
        Fill("InputField_Code", "9999");
        Tap(Send);
        Hand.Type("12");
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SEND_VERIFY_CODE_SUCCESS);
        Hand.Type("34");
        Assert.Equal("1234", form.Find<TextInput>("InputField_Code")!.Value);
    }

    [Theory]
    [InlineData("1100", "InputField_Code")]
    [InlineData("1014", "InputField_Email")]
    public void What_was_refused_is_typed_anew_without_a_click(string error, string field)
    {
        Show(LoginBtnType.Login);
        Fill("InputField_Email", "ada@example.org");
        Fill("InputField_Code", "12");
        Hand.Tap(form.Find("InputField_Code")!);
        Hand.Strike(Key.Enter);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SHOW_LOGIN_UI_ERROR_MSG, error);
        Hand.Type("34");
        Assert.Equal("34", form.Find<TextInput>(field)!.Value);
    }

    [Fact]
    public void A_registration_closes_its_form()
    {
        Show(LoginBtnType.Register);
        SDKManager.Instance.OnEmailRegistrySuccess("{}");
        Assert.False(WindowManager.IsOpen(WindowType.WINDOW_REGISTNFT));
    }

    private void Show(LoginBtnType mode) => form = (mode == LoginBtnType.Login
        ? Open(WindowType.WINDOW_LOGINNFT, new Window_LoginNFT.Param(mode))
        : Open(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(mode))).Find("Image_Bg")!;

    private void Tap(GameButton button) => Hand.Tap(button.SceneObject);

    private void Fill(string field, string text)
    {
        Hand.Tap(form.Find(field)!);
        form.Find<TextInput>(field)!.SelectAll();
        Hand.Type(text);
        Focus.Clear();
    }

    private sealed class RecordedSdk : SDKBase
    {
        public List<string> Calls { get; } = [];

        public override void SDKSendVerifyCode(string email, int type) => Calls.Add($"code {type}");

        public override void SDKLogin(string account, string code) => Calls.Add($"login {account} {code}");

        public override void SDKEmailRegistry(string email, string verifyCode) => Calls.Add($"register {email} {verifyCode}");

        public override void SDKBindEmail(string email, string verifyCode) => Calls.Add($"bind {email} {verifyCode}");
    }
}
