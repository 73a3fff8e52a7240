namespace Tessaroon.Client;

/// <summary>The tutorial's own log, silent unless a patch gives it a voice.</summary>
public sealed class GuideModuleManager : Singleton<GuideModuleManager>
{
    public static void LocalLog(string logStr, string colorStr) { }
}
