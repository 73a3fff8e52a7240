namespace Tessaroon.Client;

/// <summary>Where a battle has its assets loaded ahead. Figures and effects load quickly enough when needed, so it waits for none.</summary>
public sealed class BattlePreLoadRes : Singleton<BattlePreLoadRes>
{
    private Lifetime? running;

    /// <param name="onProgress">Hears the progress and the number of failed loads.</param>
    public static void preLoadRes(
        int teamId, int levelId, Action<float, int>? onProgress, Action<int, int>? downloadProgress, Action<bool>? onFinish, bool checkAsset)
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
