namespace Tessaroon.Client;

/// <summary>Keeps the data of the forced tutorial.</summary>
public sealed class GuideDataManager : Singleton<GuideDataManager>
{
    /// <summary>The tutorial is answering in the server's place.</summary>
    public static bool IsUseLocalData() => false;

    public static void RecoverMapLevelGuideData() { }

    public void OnSCCompleteGuide(SCComleteNewGuide message) { }
}
