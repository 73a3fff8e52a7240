namespace Tessaroon.Client;

/// <summary>The one way to the platform's SDK.</summary>
public sealed partial class SDKManager : SingletonComponent<SDKManager>
{
    public string GetCountry() => "";

    public string GetOs() => "";

    public string GetOsVersion() => "";

    public string GetModel() => "";

    public string GetIdfa() => "";

    public string GetIdfv() => "";

    public string GetGpsAdid() => "";

    public string GetAndroidId() => "";

    public string GetAdjustAdid() => "";

    public string webParam { get; set; } = "";

    public string GetLanguage() => "";

    public bool IsDriftScreen() => false;

    public string SafeArea() => "0&0";

    public void SDKLogin() { }

    public void SdkRequestWebUrl() { }

    public void SubmitData(int paramInt, string payAmount, string payCurrency, string payGoodsName, string payTransId) { }

    public void CurrencyChange(int changeValue, string goodsName) { }

    public void SubScriptToTopic(string topic) { }

    public void UnSubScriptToTopic(string topic) { }

    public void ShowAllFaqs() { }

    public void ShowConversation() { }

    public void GetServeceUnReadMsg() { }
}
