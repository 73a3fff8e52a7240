namespace Tessaroon.Client;

/// <summary>The whole paths of views, effects, sounds, icon sets and figures.</summary>
public static partial class ResourcePath
{
    public static string GetUITemplatePath(string path) => $"Assets/{AssetNames.Views}{path}";

    public static string GetSoundPath(string path) => $"Assets/{AssetNames.Sounds}{path}";

    public static string GetMusicPath(string path) => $"Assets/{AssetNames.Music}{path}";
}
