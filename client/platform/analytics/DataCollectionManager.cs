namespace Tessaroon.Client;

/// <summary>Records analytics events.</summary>
public sealed partial class DataCollectionManager : Singleton<DataCollectionManager>
{
    public void LoadDataCollection(int code, string text) { }

    public void LoadInviteCollection(int sn, string first, string second, string third) { }
}
