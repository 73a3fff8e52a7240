using System.Globalization;
using System.Net;
using System.Security.Cryptography;

namespace Tessaroon.Client;

public static partial class CommonUtil
{
    /// <param name="errorCode">Positive ones come from the web and the account service, negative ones from the network.</param>
    public static string GetLoginErrorMsg(int errorCode) => errorCode switch
    {
        1004 => GameText.Of("user_alexist"),
        1005 => GameText.Of("no_record"),
        1010 => GameText.Of("email_already_exist"),
        1011 => GameText.Of("user_password_error"),
        1014 => GameText.Of("email_not_exist"),
        1100 => GameText.Of("verfy_code_error"),
        1101 => GameText.Of("verfy_code_limit"),
        1200 => GameText.Of("device_login_limit"),
        1201 => GameText.Of("user_in_blacklist"),
        1203 => GameText.Of("client_time_set_error"),
        401 => GameText.Of("sdk_token_error", errorCode),
        500 => GameText.Of("sdk_server_error", errorCode),
        310 or 408 or -1000 or -1001 => GameText.Of("system_error_timeout", errorCode),
        400 or -1003 => GameText.Of("system_error_dns", errorCode),
        3840 or -1004 or -1017 or -1020 => GameText.Of("system_error_server_error", errorCode),
        -1200 or -1202 => GameText.Of("system_error_ssl", errorCode),
        -1005 or -1009 => GameText.Of("system_error_connection_lost", errorCode),
        _ => GameText.Of("system_error_new", errorCode),
    };

    /// <summary>Says that the login failed. The dialog's only way out is to try again.</summary>
    public static void ReSdkLogin() => StartDialogs.Retry(GameText.Of(StartDialogs.NoAnswer), () => SDKManager.Instance.SDKLogin());

    public static string GetLanguageFromSDK() => ConfLanguageMapping.Get(SDKManager.Instance.GetLanguage())?.serverId ?? "en";

    public static string GetWalletUrl()
    {
        var parameter = WebUtility.UrlEncode(SDKManager.Instance.webParam.Replace("?ui=", ""));
        return $"{GlobalConstants.GameWalletUrl}/{Settings.GetText(PlayerModel.LanguageKey, "en")}/wallet?ui={parameter}";
    }

    /// <summary>The time, and 39 random digits (over 128 bits), so that no two purchases in the world share one.</summary>
    public static string CreateOrderNo() =>
        DateTime.Now.ToString("yyMMddHHmmssms", CultureInfo.InvariantCulture) + RandomNumberGenerator.GetString("0123456789", 39);

    /// <summary>Part by part, for versions of any length; a part that one of them lacks counts as 0.</summary>
    public static int CompareVersions(string one, string other)
    {
        var (left, right) = (PartsOf(one), PartsOf(other));
        return Enumerable.Range(0, Math.Max(left.Length, right.Length))
            .Select(index => left.ElementAtOrDefault(index).CompareTo(right.ElementAtOrDefault(index)))
            .FirstOrDefault(order => order != 0);
    }

    private static int[] PartsOf(string version) =>
        Array.ConvertAll(version.Split('.'), part => int.Parse(part, CultureInfo.InvariantCulture));
}
