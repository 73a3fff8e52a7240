namespace Tessaroon.Client;

/// <summary>Answers in the server's place while the tutorial runs.</summary>
public sealed class GuideOfflineManager : Singleton<GuideOfflineManager>
{
    [Placeholder] public static SCHumanUpdate GetSCHumanUpdate(int sn) => new() { human = new() };

    [Placeholder] public void CreateBuilding(int confid, int gridID) { }
}
