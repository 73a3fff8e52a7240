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
}
