namespace Tessaroon.Client;

/// <summary>Keeps the data of the forced tutorial.</summary>
public sealed class GuideDataManager : Singleton<GuideDataManager>
{
    /// <summary>The tutorial is answering in the server's place.</summary>
    [Placeholder] public static bool IsUseLocalData() => false;

    [Placeholder] public static void RecoverMapLevelGuideData() { }

    [Placeholder] public static void SetNameAndAvatar(string name, string avatarSn) { }

    [Placeholder] public void OnSCCompleteGuide(SCComleteNewGuide message) { }
}
