namespace Tessaroon.Client;

/// <summary>Holds the frame rate, and the stores that are saved when the game pauses.</summary>
public static partial class AppManager
{
    private const int PausedFrameRate = 1;

    private static readonly HostValues Values = new();

    private static int FrameRate { get => Values.Get(60); set => Values.Set(value); }
    private static List<IStoreable> Storeables => Singleton<List<IStoreable>>.Instance;

    public static void Initialize(int frameRate)
    {
        Input.MultiTouch = true;
        Host.Current.TargetFrameRate = FrameRate = frameRate;
    }

    /// <summary>The frame rate that a phone can keep. A desktop always takes the full one.</summary>
    public static int EazyQuality(int processors, int megahertz) => megahertz > 2500 || (processors >= 8 && megahertz >= 1900) ? 60 : 45;

    public static void Pause()
    {
        SaveStoreables();
        Host.Current.TargetFrameRate = PausedFrameRate;
    }

    public static void Resume() => Host.Current.TargetFrameRate = FrameRate;

    public static void Quit() => Pause();

    public static void AddStoreable(IStoreable store, bool autoLoad)
    {
        Storeables.Add(store);
        if (autoLoad) LoadStoreable(store);
    }

    public static void RemoveStoreable(IStoreable store) => Storeables.Remove(store);

    public static void LoadStoreable(IStoreable store)
    {
        if (ShareObject.GetLocal(store.Path) is { Size: > 0 } record) store.Load(record.Data);
    }

    public static void SaveStoreable(IStoreable store)
    {
        var record = ShareObject.GetLocal(store.Path);
        store.Save(record.Data);
        record.Flush();
    }

    public static void SaveStoreables()
    {
        foreach (var store in Storeables.ToArray()) EventHelper.Do(SaveStoreable, store);
    }
}
