namespace Tessaroon.Client;

/// <summary>The tutorial's own log. It writes nothing, and is there for a patch.</summary>
public sealed class GuideModuleManager : Singleton<GuideModuleManager>
{
    public static void LocalLog(string logStr, string colorStr) { }
}
