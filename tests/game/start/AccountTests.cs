using System.Text;

namespace Tessaroon.Game.Tests;

public sealed class AccountTests : StartTest
{
    private const string Guest = "Frame_1136/GameButton_Guest";

    private static SDKManager Sdk => SDKManager.Instance;

    private string AccountFile => Path.Combine(Host.DataFolder, "platform", "accounts.json");
    private string AccountCopy => Path.Combine(Host.DataFolder, "platform.copy", "accounts.copy.json");

    [Fact]
    public void After_a_log_out_the_guest_button_needs_the_tick_and_leads_to_the_same_city()
    {
        Player.Start();
        var uid = AwaitLobby();
        Debug("Log out");

        Player.TapDisabled(Guest);
        Assert.Single(Player.Tips);
        Assert.Equal(InitializeState.GetNoticeComplete, State);

        EnterAsGuest();
        Assert.Equal(uid, AwaitLobby());
    }

    [Fact]
    public void A_device_that_has_an_account_logs_in_with_its_token()
    {
        Put(AccountFile, """{"DeviceId":"d","Tokens":["first","second"],"Current":"second"}"""u8.ToArray());
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
        Player.Start();
        AwaitLobby();
        Assert.Equal(("second", "d"), (PlayerModel.Instance.token, PlayerModel.Instance.deviceId));
    }

    [Fact]
    public void A_window_that_waited_for_another_takes_the_key_that_was_made_there()
    {
        Web.Spoil(SettingsFile, _ => WebProxy.Answer.Dropped);
        Player.Start();
        Player.AwaitDialog(NoAnswer);
        Put(AccountFile, """{"Tokens":["precious"],"Current":"precious"}"""u8.ToArray());
        Web.Mend();
        Player.ConfirmDialog();
        AwaitLobby();

        Assert.Equal("precious", PlayerModel.Instance.token);
    }

    [Theory]
    [InlineData("""{"Tokens":["prec""")]
    [InlineData("{}")]
    [InlineData("""{"Tokens":["other","precious"],"Current":"precioux"}""")]
    [InlineData("""{"Tokens":["other","precious"],"Current":"precious","Addresses":{"a@b.example":"othes"}}""")]
    [InlineData("""{"Tokens":["othes","precious"],"Current":"precious"}""")]
    public void Every_key_survives_one_damaged_file(string damaged)
    {
        Put(AccountFile, Encoding.UTF8.GetBytes(damaged));
        Put(AccountCopy, """{"Tokens":["other","precious"],"Current":"precious"}"""u8.ToArray());
        EnterByToken();

        Assert.Equal("precious", PlayerModel.Instance.token);
        Assert.All([AccountFile, AccountCopy], file => Assert.Contains("\"other\"", File.ReadAllText(file)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_guest_finds_his_city_when_his_key_is_damaged_in_one_file(bool isFirst)
    {
        // The last two digits check the others.
        const string guest = "00000000000000000000000000000007e5", damaged = "10000000000000000000000000000007e5";
        Put(AccountFile, Keys(isFirst ? damaged : guest));
        Put(AccountCopy, Keys(isFirst ? guest : damaged));
        EnterByToken();
        Debug("Log out");
        EnterAsGuest();
        AwaitLobby();

        Assert.Equal(guest, PlayerModel.Instance.token);

        static byte[] Keys(string guest) => Encoding.UTF8.GetBytes(
            $$$"""{"Tokens":["{{{guest}}}","bound"],"Current":"bound","Addresses":{"a@b.example":"bound"}}""");
    }

    [Fact]
    public void A_key_file_on_a_bad_sector_gives_way_to_its_copy()
    {
        if (!OperatingSystem.IsLinux()) return;

        // It can be opened, and its first byte cannot be read.
        Directory.CreateDirectory(Path.GetDirectoryName(AccountFile)!);
        File.CreateSymbolicLink(AccountFile, "/proc/self/mem");
        Put(AccountCopy, """{"Tokens":["precious"],"Current":"precious"}"""u8.ToArray());
        EnterByToken();

        Assert.Equal("precious", PlayerModel.Instance.token);
        Assert.Contains("precious", File.ReadAllText(AccountFile));
    }

    [Fact]
    public void The_copy_of_an_earlier_version_counts_and_outlives_the_platforms_folder()
    {
        Put(AccountFile, []);
        Put(Path.ChangeExtension(AccountFile, ".copy.json"), """{"Tokens":["precious"],"Current":"precious"}"""u8.ToArray());
        EnterByToken();
        Directory.Delete(Path.GetDirectoryName(AccountFile)!, recursive: true);
        Player.RestartGame();
        AwaitLobby();

        Assert.Equal("precious", PlayerModel.Instance.token);
    }

    [Fact]
    public void A_key_that_is_lost_is_told_before_a_new_one_is_made_and_its_file_is_kept()
    {
        Put(AccountFile, """{"Tokens":["precious"""u8.ToArray());
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
        Player.Start();
        Player.AwaitText("The key to your city is damaged");
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(AccountFile)!, "accounts*json*"));

        Player.ConfirmDialog();
        Player.Until(() => WindowManager.IsOpen(WindowType.WINDOW_LOGINNFT));
        WindowManager.HideWindow(WindowType.WINDOW_LOGINNFT);
        Player.Wait(0.5f);
        EnterAsGuest();
        AwaitLobby();

        Assert.Contains("precious", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.GetDirectoryName(AccountFile)!, "*.damaged"))));
    }

    [Fact]
    public void A_disk_that_does_not_take_the_key_is_told_and_the_login_goes_on_once_it_does()
    {
        var inTheWay = Path.GetDirectoryName(AccountFile)!;
        Put(inTheWay, []);
        Player.Start();
        Player.AwaitText("The key to your city cannot be saved");
        Assert.Contains("out of reach", Assert.Single(Player.TakeErrors()));

        File.Delete(inTheWay);
        Player.ConfirmDialog();
        AwaitLobby();
        Assert.True(File.Exists(AccountFile));
    }

    [Fact]
    public void Another_account_has_another_uid_and_the_first_can_be_had_back()
    {
        Player.Start();
        var first = AwaitLobby();
        Assert.NotEqual(first, Choose("New account"));
        Assert.Equal(first, Choose("Guest 1"));

        string Choose(string caption)
        {
            var checks = Web.Count(Lobby);
            Debug("Another account");
            Player.TapText(caption);
            Player.Until(() => Web.Count(Lobby) > checks);
            return AwaitLobby();
        }
    }

    [Fact]
    public void A_token_login_that_keeps_failing_is_tried_four_times_and_then_told()
    {
        var failing = new FailingLogin();
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
        Player.Start();
        Player.Until(() => State == InitializeState.UpdateComplete);
        Sdk.sdkObj = failing;
        Player.Until(() => Player.Dialog is not null);

        Assert.Equal(4, failing.Attempts);
        Assert.Contains(CommonUtil.GetLoginErrorMsg(500), Player.Dialog!.GetAllBelow<Text>().Select(text => text.Value));
    }

    [Fact]
    public void A_linked_account_is_checked_once_after_the_restart()
    {
        Player.Start();
        var guest = AwaitLobby();
        Sdk.Deliver("OnSwitchThirdUserSuccess", """{"Token":"linked","Sign":"s","TimeStamp":"5","fb_name":"Ada"}""");

        Assert.NotEqual(guest, AwaitLobby());
        Assert.Equal((2, "Ada"), (Web.Count(Lobby), PlayerModel.Instance.FBName));
    }

    private void Debug(string action)
    {
        Player.Strike(Key.F4);
        Player.Type(action);
        Player.Strike(Key.Enter);
    }

    private void EnterByToken()
    {
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
        Player.Start();
        AwaitLobby();
    }

    private void EnterAsGuest()
    {
        Player.Tap("Frame_1136/privacy_bg/privacy_toggle");
        Player.Tap(Guest);
    }

    private sealed class FailingLogin : SDKBase
    {
        public int Attempts { get; private set; }

        public override void SDKTokenLogin()
        {
            Attempts++;
            MainThread.Post(Sdk, () => Sdk.Deliver("OnTokenLoginFail", """{"code":500}"""));
        }
    }
}
