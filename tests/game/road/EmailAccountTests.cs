/*
 * Takes accounts through binding, registering, logging in, playing as a guest and using a
 * sub-account, and compares player ids to see which city comes back. LogOutAndChoose restarts the
 * game and answers the start question; ProveAddress then enters an address with the code sent to
 * it, or LogInAsSubAccount a name and password. AwaitCity ends each road and returns the id.
 */
using System.Text.RegularExpressions;

namespace Tessaroon.Game.Tests;

public sealed class EmailAccountTests : GameTest
{
    [Fact]
    public void A_bound_address_brings_its_city_back_and_a_registered_one_has_its_own()
    {
        var first = Player.Id;
        Player.Tap("Gear/Button");
        Player.Tap("Rect_Setting/GameButton_BindEmail");
        ProveAddress("ada@example.org");
        Player.Until(() => !WindowManager.IsOpen(WindowType.WINDOW_REGISTNFT));
        Player.AwaitText("ada@example.org");
        // The ban is put straight into the model of the first player, so that the next account
        // shows whether it was cleared.
        BanModel.Instance.SCHumanBaninfoUpdate(new() { baninfos = { new() { banType = (int)BanType.CHAT, banTime = -1 } } });

        LogOutAndChoose("GameButton_Regist");
        ProveAddress("bo@example.org");
        Assert.NotEqual(first, Player.AwaitCity());
        Assert.False(BanModel.Instance.IsBan((int)BanType.CHAT));

        LogOutAndChoose("GameButton_Login");
        // Other capitals than at the binding, yet the same city must come back.
        ProveAddress("Ada@Example.org");
        Assert.Equal(first, Player.AwaitCity());

        LogOutAndChoose("GameButton_Guest");
        Assert.NotEqual(first, Player.AwaitCity());
    }

    [Fact]
    public void A_sub_account_needs_its_password_which_no_file_holds()
    {
        LogInAsSubAccount("open sesame");
        var sub = Player.AwaitCity();

        LogInAsSubAccount("open barley");
        // After a wrong password the form stays open, so only the password is typed again.
        Player.AwaitText(CommonUtil.GetLoginErrorMsg(1011));
        Player.Type("InputField_Password", "open sesame");
        Player.Tap("Image_Bg/GameButton_Login");
        Assert.Equal(sub, Player.AwaitCity());

        // Writes the settings out first, so that the search sees what the game would leave on the
        // disk.
        Settings.Save();
        var files = Directory.GetFiles(Player.Host.DataFolder, "*", SearchOption.AllDirectories);
        foreach (var file in files.Where(name => !name.EndsWith(".lock")))
        {
            // The game is still running and may hold its files open, so the reader must allow
            // others to write. "sesame" occurs only in the right password.
            using var reader = new StreamReader(File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            Assert.DoesNotContain("sesame", reader.ReadToEnd());
        }
    }

    private void LogOutAndChoose(string button)
    {
        Player.Do(AccountActions.LogOut);

        // The question outlasts the game.
        Player.Quit();
        Player.Start();
        Player.Until(() => SDKManager.Instance.AwaitsChoice);
        Player.Tap("privacy_toggle");
        Player.Tap(button);
    }

    private void LogInAsSubAccount(string password)
    {
        LogOutAndChoose("GameButton_Login");
        Player.Tap("GameButton_Sub");
        Player.Type("InputField_Email", "helper");
        Player.Type("InputField_Password", password);
        Player.Tap("Image_Bg/GameButton_Login");
    }

    private void ProveAddress(string address)
    {
        Player.Type("InputField_Email", address);
        Player.Tap("GameButton_Send");
        // The code is the first run of four digits in the message, which must be read before the
        // sheet is closed.
        var code = Regex.Match(Player.Text("Sheet/Text", index: 0), @"\d{4}").Value;
        Player.Tap("Sheet/Close");
        Player.Type("InputField_Code", code);
        Player.Tap("Image_Bg/GameButton_Login");
    }
}
