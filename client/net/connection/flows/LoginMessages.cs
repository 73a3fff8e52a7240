namespace Tessaroon.Client;

/// <summary>Fills the two forms of the login message.</summary>
internal static class LoginMessages
{
    private const string UsualLanguage = "en";

    public static CSLogin ForAccount(string account, string password)
    {
        var login = Common(new() { uid = account, token = password });
        login.language = ConfLanguageMapping.Get(UsualLanguage)?.serverId ?? UsualLanguage;
        login.country = "zh-CN";
        login.deviceGuid = Device.Id;
        login.os = "Android";
        login.osv = DeviceInfo.getOSVersion();
        login.idfa = login.idfv = login.gpsAdid = login.androidId = login.adid = login.deviceModel = "";
        return login;
    }

    public static CSLogin ForSdk()
    {
        var player = PlayerModel.Instance;
        var sdk = SDKManager.Instance;
        var login = Common(new() { uid = player.Uid, token = player.lobbyToken, ptToken = player.token });
        login.language = CommonUtil.GetLanguageFromSDK();
        login.country = sdk.GetCountry();
        login.deviceGuid = player.deviceId;
        login.os = sdk.GetOs();
        login.osv = sdk.GetOsVersion();
        login.channelId = player.channelId;
        login.idfa = sdk.GetIdfa();
        login.idfv = sdk.GetIdfv();
        login.gpsAdid = sdk.GetGpsAdid();
        login.androidId = sdk.GetAndroidId();
        login.adid = sdk.GetAdjustAdid();
        login.deviceModel = sdk.GetModel();
        return login;
    }

    private static CSLogin Common(LoginData credentials) => new()
    {
        loginStr = credentials.ToJson(),
        clientVersion = GlobalConstants.ClientVersion,
        device = Device.Kind,
        deviceType = DeviceInfo.deviceModel,
        deviceVersion = DeviceInfo.operatingSystem,
        platformType = GameConfigManager.GameConfig.PlatformType,
        clientType = DeviceInfo.PlatformType,
        clientMac = DeviceInfo.GetMacAddress(),
        modelVersion = DeviceInfo.GetModelVersion(),
        packageName = GlobalConstants.PackageName,
    };
}
