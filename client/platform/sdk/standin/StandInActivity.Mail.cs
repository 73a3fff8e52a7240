using System.Security.Cryptography;

namespace Tessaroon.Client;

// Accounts with an e-mail address or a password. No mail leaves the machine: a sheet shows what it would say.
internal sealed partial class StandInActivity
{
    private const int AddressTaken = 1010, WrongPassword = 1011, UnknownAddress = 1014, WrongCode = 1100;
    private const int CodeForLogin = 11, CodeDigits = 4;

    private (string Address, string Code)? lastMail;

    private static string Plain(string address) => address.Trim().ToLowerInvariant();

    /// <summary>0 when the address fits the purpose: a login needs a known one, anything else a new one.</summary>
    private int Objection(string address, bool isLogin)
    {
        var isKnown = Accounts.Addresses.ContainsKey(address);
        if (isLogin) return isKnown ? 0 : UnknownAddress;
        return isKnown ? AddressTaken : 0;
    }

    private void SendCode(string address, int purpose)
    {
        if (Objection(address, purpose == CodeForLogin) is not 0 and var objection)
        {
            Answer("OnSendVerifyCodeFail", Failure(objection));
            return;
        }

        var code = RandomNumberGenerator.GetString("0123456789", CodeDigits);
        lastMail = (address, code);

        // At this answer the form takes the keys for its code, so it comes when the sheet no longer has them.
        PlatformSheet.ShowMail(Markup.Quote(address), code)?.Left += () => Answer("OnSendVerifyCodeSuccess");
    }

    private void LogInByMail(string address, string code) => WithCode(address, code, true, "OnEmailLoginFail", accounts =>
        Admit("OnEmailLoginSuccess", accounts.Enter(accounts.Addresses[address])));

    private void Register(string address, string code) => WithCode(address, code, false, "OnEmailRegistryFail", accounts =>
        Admit("OnEmailRegistrySuccess", accounts.Bind(address, token: null)));

    private void Bind(string address, string code) => WithCode(address, code, false, "OnBindEmailFail", accounts =>
    {
        accounts.Bind(address, accounts.Current);
        TellOfLinks();
        Answer("OnBindEmailSuccess");
    });

    private void WithCode(string address, string code, bool isLogin, string failure, Action<StandInAccounts> proven)
    {
        var objection = lastMail == (address, code.Trim()) ? Objection(address, isLogin) : WrongCode;
        if (objection != 0)
        {
            Answer(failure, Failure(objection));
            return;
        }

        lastMail = null;
        WithAccounts(proven, () => Answer(failure, Failure(Broken)));
    }

    private void LogInByPassword(string name, string password) => WithAccounts(
        accounts =>
        {
            if (accounts.EnterSubAccount(name, password) is { } token) Admit("OnMinorAccountLoginSuccess", token);
            else Answer("OnMinorAccountLoginFail", Failure(WrongPassword));
        },
        () => Answer("OnMinorAccountLoginFail", Failure(Broken)));
}
