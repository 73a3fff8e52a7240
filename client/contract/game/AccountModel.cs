namespace Tessaroon.Client;

/// <summary>The names of a central account server, which the game does not have. They are kept for a patch to fill.</summary>
public static class AccountModel
{
    public static int _loginTimeOutTimes { get; private set; }

    public static void SendRequestToGameCentralServer(string openId, string token, string platform, Action? callback) { }

    public static void OnRequestFinished(HttpRequest request, HttpCall response) { }

    public static void Init() { }

    public static void Login() { }

    public static void SubmitGameData() { }

    public static void Logout() { }

    public static void Binding() { }

    public static void OnLoginTimeOut() => _loginTimeOutTimes++;
}
