namespace Tessaroon.Client;

/// <summary>The whole paths of views, effects, sounds, icon sets and figures.</summary>
public static class ResourcePath
{
    public static string GetUITemplatePath(string path) => $"Assets/{AssetNames.Views}{path}";

    public static string GetEffectForBattlePath(string path) => $"Assets/{AssetNames.Root}EffectForBattle/{path}";

    public static string GetEffectForUIPath(string path) => $"Assets/{AssetNames.Root}EffectForUI/{path}";

    public static string GetSoundPath(string path) => $"Assets/{AssetNames.Sounds}{path}";

    public static string GetMusicPath(string path) => $"Assets/{AssetNames.Music}{path}";

    public static string GetIconObjectDictionaryPath(string path) => $"Assets/{AssetNames.PictureSets}{path}";

    public static string GetSkeletonPath(string path) => $"Assets/{AssetNames.Figures}{path}";
}
