namespace Tessaroon.Client;

/// <summary>Asks the server for a film and for its reward. An open reward is kept on the device until it is answered.</summary>
public sealed class AdNetManager : Singleton<AdNetManager>
{
    private const int FromClient = 1;

    public AdType CurrentAdType { get; set; } = AdType.WatchTower;

    public bool HasPendingReward => Settings.GetInt(SCAccountHandler.RewardSettledKey, 1) == 0;

    private static AdType PendingType => (AdType)Settings.GetInt(SCAccountHandler.RewardTypeKey);

    public void WatchAdverRewardStart(AdType type)
    {
        CurrentAdType = type;
        if (type == AdType.AdTower) Net.Send(new CSWatchVideoAdverStart(), true);
        else Net.Send(new CSWatchAdverRewardStart { adType = (int)type }, false);
        Log.Info($"WatchAdverRewardStart type==={type}");
    }

    public void ReadyGetReward()
    {
        Settings.Set(SCAccountHandler.RewardSettledKey, 0);
        Settings.Set(SCAccountHandler.RewardTypeKey, (int)CurrentAdType);
    }

    /// <summary>After a film. Films of the ore field are left to its own window.</summary>
    public void GetAdReward()
    {
        if (PendingType != AdType.VureRev) ClaimPendingReward();
    }

    /// <summary>Also after a restart or a lost connection.</summary>
    public void ClaimPendingReward()
    {
        if (!HasPendingReward) return;
        if (PendingType == AdType.AdTower) Net.Send(new CSWatchVideoAdver { videoSource = FromClient }, false);
        else Net.Send(new CSWatchAdverReward { adType = (int)PendingType, videoSource = FromClient }, false);
    }
}
