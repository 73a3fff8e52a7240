namespace Tessaroon.Client;

public static partial class UtilityPath
{
    public static bool IsDebug => false;

    public static string GetInterPath() => $"{Scheme}{Host.Current.PackagedFolder}/";

    public static string GetExterPath() => $"{Scheme}{Host.Current.DataFolder}/";

    public static string ConvertLanguageImageDir(string dirPath) =>
        dirPath.Insert(dirPath.IndexOf(AssetDirRootName, StringComparison.Ordinal) + AssetDirRootName.Length, "/" + LanguageImageDirName);
}
