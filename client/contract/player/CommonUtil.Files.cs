using System.Collections;

namespace Tessaroon.Client;

public static partial class CommonUtil
{
    public static string GetOSFilePath(string filePath) => filePath;

    public static string GettOSStreamingAssetsPath() => Host.Current.PackagedFolder;

    public static string GettOSPersistentDataPath() => Host.Current.DataFolder;

    public static string GetOSDataPath() => AppContext.BaseDirectory;

    /// <summary>Puts the zeros that the loader skips in front of a bundle. A file that has them already is refused.</summary>
    public static void AssetBundleOffsetEncryption(string filePath)
    {
        if (!File.Exists(filePath)) EngineLog.Info($"{filePath}==not exist");
        var prefix = new byte[GlobalConstants.EncryptionKey];
        var content = File.ReadAllBytes(filePath);
        if (content.AsSpan().StartsWith(prefix)) throw new InvalidOperationException($"{filePath} has its prefix already");
        SafeFile.Write(filePath, [.. prefix, .. content]);
    }

    /// <summary>Nothing can be fetched inside a call: use <see cref="LoadTextureFromInternet"/>.</summary>
    public static Sprite? LoadTextureFromNet(string url) => null;

    /// <summary>A routine that fetches a picture and hands it over. A failed request hands over nothing.</summary>
    public static IEnumerator LoadTextureFromInternet(string path, Action<Sprite> loaded)
    {
        var call = Http.Get(RoutineUtil.Inst, path);
        while (!call.IsDone) yield return Wait.NextFrame;
        if (call.Succeeded) loaded(Sprite.FromEncoded(path, call.Body, pivot: Vector2.Zero));
    }
}
