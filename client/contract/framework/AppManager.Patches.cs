namespace Tessaroon.Client;

public static partial class AppManager
{
    /// <summary>The frame rate that a phone can keep. A desktop always takes the full one.</summary>
    public static int EazyQuality(int processors, int megahertz) => megahertz > 2500 || (processors >= 8 && megahertz >= 1900) ? 60 : 45;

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
}
