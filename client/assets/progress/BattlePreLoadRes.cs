namespace Tessaroon.Client;

/// <summary>Where a battle can have its assets loaded ahead. It loads them as it needs them, so this waits for none.</summary>
public sealed class BattlePreLoadRes : Singleton<BattlePreLoadRes>
{
    private Lifetime? running;

    /// <param name="onProgress">Hears the progress and the number of failed loads.</param>
    public static void preLoadRes(int teamId, int levelId, Action<float, int>? onProgress,
        Action<int, int>? downloadProgress, Action<bool>? onFinish, bool checkAsset)
    {
        StopLoad();
        MainThread.Post(Instance.running = new(Instance), () =>
        {
            EventHelper.Do(onProgress, 1, 0);
            EventHelper.Do(onFinish, true);
        });
    }

    public static void StopLoad() => Instance.running?.End();
}
