/*
 * Saves the stores and lowers the frame rate to 1 on a pause, and restores the chosen rate on
 * resume. Initialize sets that rate, and until then 60 is used; quitting takes the same path as
 * pausing.
 */
namespace Tessaroon.Client;

/// <summary>Holds the frame rate, and the stores that are saved when the game pauses.</summary>
public static partial class AppManager
{
    private const int PausedFrameRate = 1;

    private static readonly HostValues Values = new();

    public static bool HasNetwork => Device.Reachability != Reachability.None;

    private static int FrameRate { get => Values.Get(60); set => Values.Set(value); }
    private static List<IStoreable> Storeables => Singleton<List<IStoreable>>.Instance;

    public static void Initialize(int frameRate)
    {
        Input.MultiTouch = true;
        Host.Current.TargetFrameRate = FrameRate = frameRate;
    }

    public static void Pause()
    {
        SaveStoreables();
        Host.Current.TargetFrameRate = PausedFrameRate;
    }

    public static void Resume() => Host.Current.TargetFrameRate = FrameRate;

    public static void Quit() => Pause();

    public static void SaveStoreable(IStoreable store)
    {
        // The record still holds what was loaded or saved before, so a key that Save leaves alone
        // keeps its old value.
        var record = ShareObject.GetLocal(store.Path);
        store.Save(record.Data);
        record.Flush();
    }

    public static void SaveStoreables()
    {
        foreach (var store in Storeables.ToArray()) EventHelper.Do(SaveStoreable, store);
    }
}
