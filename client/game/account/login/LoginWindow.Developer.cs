using System.Text.RegularExpressions;

namespace Tessaroon.Client;

// A build without the platform's SDK logs in by hand.
public sealed partial class LoginWindow
{
    private const string Panel = "Frame_1136/InputAndLogin", LastServerKey = "LAST_SELECT_SEVER";

    [Child(Panel)] private readonly SceneObject InputAndLogin = null!;
    [Child(Panel + "/InputField_IP")] private readonly TextInput InputField_IP = null!;
    [Child(Panel + "/InputField_UserAccount")] private readonly TextInput InputField_ID = null!;
    [Child(Panel + "/InputField_Password")] private readonly TextInput InputField_PassWord = null!;
    [Child(Panel + "/ServerSelect")] private readonly DropDown selectServer = null!;
    [Child(Panel + "/Button_Login")] private readonly GameButton Button_Login = null!;

    private IReadOnlyList<DeveloperServer> servers = [];

    [GeneratedRegex(@"^((2[0-4]\d|25[0-5]|[01]?\d\d?)\.){3}(2[0-4]\d|25[0-5]|[01]?\d\d?)$")]
    private static partial Regex DottedAddress { get; }

    public void ConsoleResult(int index)
    {
        if (!IsDeveloperBuild) return;
        if (servers.ElementAtOrDefault(index) is { } server)
        {
            GlobalConstants.Ip = server.Ip;
            GlobalConstants.ChatIp = server.ChatIp ?? GlobalConstants.ChatIp;
            GlobalConstants.AssetOnlineUrl = server.AssetUrl ?? GlobalConstants.AssetOnlineUrl;
        }

        InputField_IP.Value = GlobalConstants.Ip;
    }

    public void LoginFun()
    {
        var account = InputField_ID.Value;
        var address = InputField_IP.Value;
        if (account == "" || !DottedAddress.IsMatch(address))
        {
            Log.Error(account == "" ? "ID不能为空！！！" : "请输入正确的IP");
            return;
        }

        GlobalConstants.Ip = GlobalConstants.ChatIp = address;
        Settings.Set(LastServerKey, address);
        Flows.SetAccountLoginData(account, InputField_PassWord.Value, address, GlobalConstants.Port);
        Flows.ConnectServer();
    }

    private void WireDeveloperLogin()
    {
        if (!IsDeveloperBuild) return;
        servers = DeveloperServer.ReadAll();
        selectServer.Options = [.. servers.Select(server => server.Name)];
        selectServer.Changed += ConsoleResult;
        Button_Login.Clicked += LoginFun;
        if (Settings.GetText(LastServerKey) is not { Length: > 0 } last)
        {
            ConsoleResult(0);
            return;
        }

        // An address that was typed by hand is none of the list's, and the list then stands on its last entry.
        InputField_IP.Value = last;
        selectServer.SetSilently(servers.TakeWhile(server => server.Ip != last).Count());
    }

    private void ShowDeveloperLogin()
    {
        InputAndLogin.Active = true;
        InputField_ID.Value = Flows.Acount;
    }
}
