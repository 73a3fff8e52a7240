namespace Tessaroon.Client;

/// <summary>Offers of portraits, backgrounds and pins in two stalls. The local server sends none.</summary>
public sealed class GiftModel : Singleton<GiftModel>, ISessionState
{
    /// <summary>When each gift opens, by the gift's id.</summary>
    public Dictionary<int, long>? willOpenGiftDict;

    public bool alreadyFirstPay;
    public readonly List<int> getRewardList = [];

    public int MainUILeftGiftCount { get; set; }

    /// <summary>Sorted by their place in the stall.</summary>
    public List<DAvatarGiftInfo> AvatarGiftInfos { get; private set; } = [];

    public DAvatarGiftInfo? AvatarGiftInfo1 => AvatarGiftInfos.Find(offer => offer.stall == 1);

    public DAvatarGiftInfo? AvatarGiftInfo2 => AvatarGiftInfos.Find(offer => offer.stall == 2);

    public void OnSCAvatarGiftUpdate(SCAvatarGiftUpdate? message)
    {
        if (message is not null) LogFormat("OnSCAvatarGiftUpdate {0}", message);
        AvatarGiftInfos = [.. message?.gifts.OrderBy(offer => offer.location) ?? Enumerable.Empty<DAvatarGiftInfo>()];
        NotificationManager.Instance.Notify(ApplicationCMD.SCAvatarGiftUpdate);
    }

    public void OnSCBuyAvatarGift(SCBuyAvatarGift? message)
    {
        if (message is null) return;
        LogFormat("OnSCBuyAvatarGift {0}", message);
        if (message.ret != 0 || AvatarGiftInfos.Find(offer => offer.sn == message.sn) is not { } bought) return;
        int? badge = ConfHeadPhoto.Get(bought.goodsSn)?.type switch
        {
            1 => RedDotType.HeadBackgrounds,
            2 => RedDotType.HeadAvatars,
            3 => RedDotType.HeadPins,
            _ => null,
        };
        if (badge is { } key) RedDotManager.Instance.SetPoint(key, 1, RedDotManager.Add);
    }

    public void CSBuyAvatarGift(int sn) => Net.Send(new CSBuyAvatarGift { sn = sn }, true);

    [Uncalled]
    public List<int>? GetWillOpenSnList() => willOpenGiftDict?.Keys.ToList();

    [Uncalled]
    public long GetWillOpenGiftTime(int sn) => willOpenGiftDict?.GetValueOrDefault(sn) ?? 0;

    public void ClearData()
    {
        willOpenGiftDict?.Clear();
        AvatarGiftInfos = [];
        getRewardList.Clear();
        alreadyFirstPay = false;
    }

    public void OnSessionEnded()
    {
        ClearData();
        MainUILeftGiftCount = 0;
    }

    public void LogFormat(string format, params object[] arguments) => Log.Info(string.Format(null, format, arguments));
}
