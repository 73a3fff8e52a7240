using System.Text.RegularExpressions;

namespace Tessaroon.Game.Tests;

public sealed class EmailAccountTests : RoadTest
{
    private const int Login = WindowType.WINDOW_LOGINNFT, Register = WindowType.WINDOW_REGISTNFT;

    [Fact]
    public void A_bound_address_brings_its_city_back_and_a_registered_one_has_its_own()
    {
        var first = StartAndReachCity();
        AccountActions.BindEmail();
        ProveAddress(Register, "ada@example.org");
        Walk(() => !WindowManager.IsOpen(Register));
        BanModel.Instance.SCHumanBaninfoUpdate(new() { baninfos = { new() { banType = (int)BanType.CHAT, banTime = -1 } } });

        LogOutAndChoose("GameButton_Regist");
        ProveAddress(Register, "bo@example.org");
        Assert.NotEqual(first, ReachCity());
        Assert.False(BanModel.Instance.IsBan((int)BanType.CHAT));

        LogOutAndChoose("GameButton_Login");
        ProveAddress(Login, "Ada@Example.org");
        Assert.Equal(first, ReachCity());

        LogOutAndChoose("GameButton_Guest");
        Assert.NotEqual(first, ReachCity());
    }

    [Fact]
    public void A_sub_account_needs_its_password_which_no_file_holds()
    {
        StartAndReachCity();
        LogInAsSubAccount("open sesame");
        var sub = ReachCity();

        LogInAsSubAccount("open barley");
        Walk(() => Part(Login, "Image_Bg/Text_Tip").Get<Text>()!.Value == CommonUtil.GetLoginErrorMsg(1011));
        Part(Login, "Image_Bg/InputField_Password").Get<TextInput>()!.Value = "open sesame";
        Press(Login, "GameButton_Login");
        Assert.Equal(sub, ReachCity());

        Settings.Save();
        foreach (var file in Directory.GetFiles(Host.DataFolder, "*", SearchOption.AllDirectories).Where(name => !name.EndsWith(".lock")))
        {
            using var reader = new StreamReader(File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            Assert.DoesNotContain("sesame", reader.ReadToEnd());
        }
    }

    private void LogOutAndChoose(string button)
    {
        AccountActions.LogOut();
        Walk(() => WindowManager.IsOpen(WindowType.WINDOW_START) && Part(WindowType.WINDOW_START, $"Frame_1136/{button}").Active);
        Host.Step();
        Hand.Tap(Part(WindowType.WINDOW_START, "Frame_1136/privacy_bg/privacy_toggle"));
        Hand.Tap(Part(WindowType.WINDOW_START, $"Frame_1136/{button}"));
    }

    private void LogInAsSubAccount(string password)
    {
        LogOutAndChoose("GameButton_Login");
        Press(Login, "GameButton_Sub");
        Fill(Login, "InputField_Email", "helper");
        Fill(Login, "InputField_Password", password);
        Press(Login, "GameButton_Login");
    }

    private void ProveAddress(int window, string address)
    {
        Fill(window, "InputField_Email", address);
        Press(window, "GameButton_Send");
        Host.Step();
        var mail = Stage.FindAll<PlatformSheet>().Single().SceneObject;
        var code = Regex.Match(mail.Find<Text>("Sheet/Text")!.Value, @"\d{4}").Value;
        Hand.Tap(mail.Find("Sheet/Close")!);
        Fill(window, "InputField_Code", code);
        Press(window, "GameButton_Login");
    }

    private void Fill(int window, string field, string text)
    {
        Press(window, field);
        Hand.Type(text);
    }

    private void Press(int window, string name)
    {
        Walk(() => WindowManager.IsOpen(window));
        Host.StepSeconds(0.4f);
        Hand.Tap(Part(window, $"Image_Bg/{name}"));
    }
}
