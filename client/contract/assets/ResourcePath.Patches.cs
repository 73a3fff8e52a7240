namespace Tessaroon.Client;

public static partial class ResourcePath
{
    public static string GetEffectForBattlePath(string path) => $"Assets/{AssetNames.Root}EffectForBattle/{path}";

    public static string GetEffectForUIPath(string path) => $"Assets/{AssetNames.Root}EffectForUI/{path}";

    public static string GetIconObjectDictionaryPath(string path) => $"Assets/{AssetNames.PictureSets}{path}";

    public static string GetSkeletonPath(string path) => $"Assets/{AssetNames.Figures}{path}";
}
