using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The small services of the SDK: facts of the device, reports, help and the wallet's parameter.
public sealed partial class SDKManager
{
    /// <summary>Holds an access token: never log it.</summary>
    public string webParam { get; set; } = "";

    private static HelpSeeker Role => new(
        Player.Uid, Player.ID, Player.Level, Player.Name, HomeModel.Instance.StrongholdLevel, Player.createTime, Player.totalCost);

    public string GetChannelId() => sdkObj.SDKChannelId();
    public string GetAppId() => Native.SDKAppId();
    public string GetCpId() => Native.GetCpId();
    public string GetDeviceId() => Native.SDKDeviceId();
    public string GetOs() => Native.SDKOS();
    public string GetOsVersion() => Native.SDKOSVersion();
    public string GetModel() => Native.SDKModel();
    public string GetLanguage() => Native.SDKLanguage();
    public string GetCountry() => Native.SDKCountry();
    public string GetIdfa() => Native.SDKIdfa();
    public string GetIdfv() => Native.SDKIdfv();
    public string GetGpsAdid() => Native.GetGpsAdid();
    public string GetAndroidId() => Native.GetAndroidId();
    public string GetAdjustAdid() => Native.GetAdjustAdid();
    public bool IsDriftScreen() => false;

    /// <summary>Until the player has chosen a language, the device's holds.</summary>
    public void SetLocalLanguage()
    {
        if (Settings.GetText(LanguageManager.saveLanguageTypeName) == "") Player.SetLanguageSetting(CommonUtil.GetLanguageFromSDK());
    }

    public void GoMarket() => sdkObj.GoMarket("");
    public void ShowToast(string content) => Native.ShowToast(content);
    public void ExitGame() => Native.ExitGame();
    public void ShowCSFaqSection() => Native.SDKShowSingleSection(Role);
    public void ShowAllFaqs() => Native.SDKShowAllFaqs(Role);
    public void ShowConversation() => Native.SDKShowConversation(Role);

    /// <summary>The conversation if an answer waits there, else the common questions.</summary>
    public void ShowService()
    {
        if (Player.serviceUnReadMsgCount < 1) ShowAllFaqs();
        else ShowConversation();
    }

    public void GetServeceUnReadMsg() => Native.SDKGetUnReadMsg();

    public void OnGetServiceUnReadCount(string count)
    {
        if (int.TryParse(count, out var number)) Events.Notify(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT, number);
    }

    public void SdkRequestWebUrl() => Native.SDKRequestWebURL();

    public void OnRequestWebURLSuccess(string url)
    {
        webParam = url;
        Events.Notify(ApplicationCMD.WALLET_PARAM_REFRESH);
    }

    /// <param name="paramInt">One of the events of <see cref="SDKConstants"/>.</param>
    public void SubmitData(int paramInt, string payAmount, string payCurrency, string payGoodsName, string payTransId)
    {
        var campaign = WorldMapModel.Instance;
        bool[] completed = [campaign.IsCompleteS1, campaign.IsCompleteS2, campaign.IsCompleteS3, campaign.IsCompleteS4];
        var season = Array.LastIndexOf(completed, true) + 1;
        var alliance = AllianceModel.Instance.MyAllianceInfo.Name;
        var pay = (payAmount, payCurrency, payGoodsName, payTransId);
        Native.SDKSubmitRoleInfo(new(paramInt, Role, Player.Gem, alliance, season, Player.fiveStarNum) { Pay = pay });
    }

    public void SendEvent(string key, int sn, string type, string des) => SendDefinedEvent(key, $"{sn}", type, des);

    /// <summary>An event of the tutorial.</summary>
    public void SendEvent(int sn)
    {
        if (ConfGuideData.Get(sn) is { } row) SendEvent(row.key, sn, row.type, "");
    }

    public void SendDefinedEvent(string eventId, string eventItemId, string eventItemAttr, string eventAction)
    {
        var server = int.TryParse(GlobalConstants.ServerId, out var number) ? number : 0;
        var alliance = AllianceModel.Instance.HasLeague ? $"{AllianceModel.Instance.MyAllianceInfo.Id}" : "";
        Native.SDKSendGameEvent(new(eventId, eventItemAttr, eventAction, Role, server, alliance, Player.PlayerShrotId));
    }

    /// <param name="changeValue">Gems, negative when they were spent.</param>
    public void CurrencyChange(int changeValue, string goodsName) => SendDefinedEvent(
        "gems_changed", "", "currency", Json.Write(new JsonObject { ["change"] = $"{changeValue}", ["goods"] = goodsName }));

    // The SDK reads the language from the settings, and has no remote pushes and no help of its own on the device.
    public void SetSdkLanguage() { }
    public void SubScriptToTopic(string topic) { }
    public void UnSubScriptToTopic(string topic) { }
}
