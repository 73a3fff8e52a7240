namespace Tessaroon.Client;

/// <summary>Answers in the server's place while the tutorial runs.</summary>
public sealed class GuideOfflineManager : Singleton<GuideOfflineManager>
{
    public static SCHumanUpdate GetSCHumanUpdate(int sn) => new() { human = new() };

    public void CreateBuilding(int confid, int gridID) { }
}
