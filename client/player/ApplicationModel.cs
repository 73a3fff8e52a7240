namespace Tessaroon.Client;

/// <summary>Holds the server's feature switches.</summary>
public sealed partial class ApplicationModel : Singleton<ApplicationModel>
{
    public bool IsSwitchDataBack() => false;

    public string GetSwitch(string key) => "0";
}
