namespace Tessaroon.Client;

/// <summary>What the server says of the tarot, the calendar gift and the common activity. Times are Unix milliseconds.</summary>
public sealed partial class ActivityModel : Singleton<ActivityModel>, ISessionState
{
    private const int KeysFromFilms = 1;

    public int tarotActivitySn, sumFlopCount, sumPlayAdvertCount, currentPlayAdvertCount, currentFlopCount, gainKeyNum;
    public long tarotEndTime, tarotDayEndTime, tarotAdEndTime, dayGainDiamond;
    public bool isOnlyAd;
    public TarotState tarotState;

    /// <summary>The gems that each key needs, ascending.</summary>
    public List<int> diamondTaskList = [];

    /// <summary>The rewards of today's cards, descending.</summary>
    public List<int> selectSns = [];

    /// <summary>For each position the reward that has turned up there; 0 or nothing while its card is closed.</summary>
    public List<int> openSns = [];

    /// <summary>The position of the card that was turned last, from 1.</summary>
    public int openPos;

    private readonly Dictionary<int, DActivityTarotRewardPoolConf> rewardPoolConfDict = [];

    public enum TarotState
    {
        None = 0,
        Select = 1,
        Start = 2,
    }

    /// <summary>A card is turned for one key at a time.</summary>
    internal PaymentGuard KeyGuard { get; } = new();

    public bool TarotSwitch => ApplicationModel.Instance.GetSwitch(SwitchConstants.ACTIVITY_TAROT_FUNCTION_CLOSE) == "0";

    public bool IsTarotRunning => SecondsUntil(tarotEndTime) > 0 && TarotSwitch;

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    public static int SecondsUntil(long time) => int.CreateSaturating(time / 1000 - Now);

    public void SCActivityTarotInit(SCActivityTarotInit data)
    {
        SetTarotConf(data.tarotConf);
        SetTarotInfo(data.tarot);
        SetTarotLastSelect(data.selectSns);
        if (data.adCdTimeSpecified) tarotAdEndTime = data.adCdTime;
        NotificationManager.Instance.Notify(ApplicationCMD.MAIN_UI_GIFT_UPDATE);
    }

    public void SCActivityTarotUpdate(SCActivityTarotUpdate data)
    {
        SetTarotInfo(data.tarot);
        if (data.adCdTimeSpecified) tarotAdEndTime = data.adCdTime;
    }

    public void OpenTarot() =>
        WindowManager.ShowWindow(tarotState == TarotState.None ? WindowType.Window_TarotSelect : WindowType.Window_TarotDrawCard);

    public Dictionary<int, DActivityTarotRewardPoolConf> GetRewardGroupDict() => rewardPoolConfDict;

    public DActivityTarotRewardPoolItemConf? GetRewardConfig(int rewardSn) =>
        rewardPoolConfDict.Values.SelectMany(pool => pool.items).FirstOrDefault(item => item.sn == rewardSn);

    public ConfTarotGroupCount? GetGroupCountConfig(int groupSn) => ConfTarotGroupCount.Get(groupSn);

    public bool TarotCanFlop() => tarotState != TarotState.Start || gainKeyNum > 0;

    public bool TarotCanAd() => currentPlayAdvertCount < sumPlayAdvertCount && SecondsUntil(tarotAdEndTime) < 1;

    public void OnSCActivityClose(int sn)
    {
        if (sn == calendarGiftSn) calendarGiftEndTime = 0;
        else if (sn == tarotActivitySn) tarotEndTime = 0;
        NotificationManager.Instance.Notify(ApplicationCMD.MAIN_UI_GIFT_UPDATE);
    }

    public void OnSessionEnded()
    {
        tarotActivitySn = sumFlopCount = sumPlayAdvertCount = currentPlayAdvertCount = currentFlopCount = gainKeyNum = openPos = 0;
        tarotEndTime = tarotDayEndTime = tarotAdEndTime = dayGainDiamond = 0;
        isOnlyAd = false;
        tarotState = TarotState.None;
        diamondTaskList = [];
        selectSns = [];
        openSns = [];
        selectRewardList = null;
        rewardPoolConfDict.Clear();
        ForgetOtherActivities();
    }

    public void SetTarotConf(DActivityTarotConf? conf)
    {
        if (conf is null) return;
        tarotActivitySn = conf.sn;
        tarotEndTime = conf.endTime;
        sumFlopCount = conf.flopCount;
        isOnlyAd = conf.flopConf is [{ flopType: KeysFromFilms }];
        sumPlayAdvertCount = conf.flopConf.FindLast(source => source.flopType == KeysFromFilms)?.flopCount ?? sumPlayAdvertCount;
        rewardPoolConfDict.Clear();
        foreach (var pool in conf.poolConfs) rewardPoolConfDict[pool.group] = pool;
        diamondTaskList = [.. conf.diamondTaskConf.Select(task => task.count).Order()];
    }

    public void SetTarotInfo(DActivityTarot? tarot)
    {
        if (tarot is null) return;
        selectSns = [.. tarot.selectSns.OrderDescending()];
        openSns = tarot.openSns;
        currentPlayAdvertCount = tarot.broadCount;
        currentFlopCount = tarot.useFlopCount;
        gainKeyNum = tarot.gainKeys;
        dayGainDiamond = tarot.dayGainDiamond;
        tarotDayEndTime = tarot.dayEndTime;
        var begun = tarot.isStart != 0 ? TarotState.Start : TarotState.Select;
        tarotState = selectSns.Count == 0 ? TarotState.None : begun;
        RedDotManager.Instance.SetPoint(RedDotType.Summon, TarotCanFlop() ? 1 : 0);
    }
}
