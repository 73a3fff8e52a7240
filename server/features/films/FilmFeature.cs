namespace Tessaroon.Server;

/// <summary>Films for a reward: five a day with a pause between them, and a chest for all five. Only the balloon shows any.</summary>
internal sealed class FilmFeature : IFeature
{
    private const int DailyLimit = 5, PauseSeconds = 600;

    /// <summary>No film is over sooner after its start, in milliseconds.</summary>
    private const long ShortestFilm = 4000;

    private const int NotNow = (int)FilmRefusal.NotNow;

    private static int FullChest => (int)GameRows.Shipped.ValueOf(GameConstants.AD_WATCHER_BOX_COUNT);

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Report);
        on.Deed<DayBegan>((player, _) => BeginDay(player));
        on.Request<CSWatchVideoAdverStart>(Start, refused: _ => new SCWatchVideoAdverStart { errorCode = NotNow });
        on.Request<CSWatchVideoAdver>(Claim, refused: _ => new SCWatchVideoAdver { errorCode = NotNow });
        on.Request<CSObtainVideoAdverBoxReward>(OpenChest, refused: _ => new SCObtainVideoAdverBoxReward { errorCode = NotNow });
        on.Request<CSWatchAdverRewardStart>((player, _) => player.Push(new SCWatchAdverRewardStart { errorCode = NotNow }));
        on.Request<CSWatchAdverReward>(
            (player, request) => player.Push(new SCWatchAdverReward { errorCode = NotNow, adType = request.adType }));
    }

    private static void BeginDay(Player player)
    {
        var cinema = player.Get<Cinema>();
        if (cinema.WatchedToday == 0) return;

        cinema.WatchedToday = 0;

        // A full chest waits until it is opened.
        cinema.InChest = cinema.InChest >= FullChest ? cinema.InChest : 0;
        if (player.IsOnline) Report(player);
    }

    private static void Start(Player player, CSWatchVideoAdverStart request)
    {
        var cinema = player.Get<Cinema>();
        Refusal.Unless(cinema.WatchedToday < DailyLimit, FilmRefusal.NotNow);
        Refusal.Unless(player.Now / 1000 >= (cinema.LastReward / 1000) + PauseSeconds, FilmRefusal.NotNow);
        cinema.Started = player.Now;
        player.Push(new SCWatchVideoAdverStart { errorCode = 0 });
    }

    private static void Claim(Player player, CSWatchVideoAdver request)
    {
        var cinema = player.Get<Cinema>();
        if (cinema.Started is not { } started || player.Now < started + ShortestFilm)
        {
            // No refusal: the client repeats a claim whose answer is on its way, and that is nothing to tell the player.
            player.Push(new SCWatchVideoAdver { errorCode = NotNow });
            return;
        }

        cinema.Started = null;
        cinema.LastReward = player.Now;
        cinema.WatchedToday++;
        cinema.InChest++;
        var answer = new SCWatchVideoAdver { errorCode = 0, dropInfo = player.GrantDrop(ShopIds.FilmDrop, RewardSource.Film) };
        Report(player);
        player.Push(answer);
    }

    private static void OpenChest(Player player, CSObtainVideoAdverBoxReward request)
    {
        var cinema = player.Get<Cinema>();
        Refusal.Unless(cinema.InChest >= FullChest);
        cinema.InChest -= FullChest;
        var answer = new SCObtainVideoAdverBoxReward
        {
            errorCode = 0, dropInfo = player.GrantDrop(ShopIds.FilmChestDrop, RewardSource.Film),
        };
        Report(player);
        player.Push(answer);
    }

    private static void Report(Player player)
    {
        var cinema = player.Get<Cinema>();
        var record = new DHumanRecord
        {
            rewardVideoDailyLimit = DailyLimit,
            rewardVideoIntervalTime = PauseSeconds,
            rewardVideoNumDay = cinema.WatchedToday,
            lastVideoAdverTime = cinema.LastReward,
            videoAdverBoxDay = Math.Min(cinema.InChest, FullChest),
        };
        player.Push(new SCHumanRecordUpdate { humanRecord = record });
    }

    private sealed class Cinema
    {
        public int WatchedToday { get; set; }

        public int InChest { get; set; }

        public long LastReward { get; set; }

        /// <summary>When the film began whose reward is still open.</summary>
        public long? Started { get; set; }
    }
}
