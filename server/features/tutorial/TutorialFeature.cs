namespace Tessaroon.Server;

/// <summary>Begins the tutorial for new players, keeps the client's notes on guides, and ends it once.</summary>
internal sealed class TutorialFeature : IFeature
{
    private const int LongestNotes = 4096, MostRecords = 1000;

    public void Register(Registry on)
    {
        on.NewPlayer(Begin);
        on.Human((player, human) => human.clientSet = player.Get<GuideMemory>().ClientSet);
        on.Login(LoginStage.Record, StandStill);
        on.Grow(LoginStage.Record, player => player.Get<GuideMemory>().IsInTutorial = false);
        on.RequestCheck(player => Refusal.Unless(!player.IsInTutorial() || !player.Change.HasAltered<IPossession>(player.Id)));
        on.Request<CSSaveClientSet>(KeepNotes, refused: _ => new SCSaveClientSet { result = false });
        on.Request<CSSetGuide>(KeepRecord);
        on.Request<CSNewPlayerBattle>((player, _) => DescribeFight(player));
        on.Request<CSComleteNewGuide>(Complete, refused: (_, code) => new SCComleteNewGuide { result = false, errorCode = code });
    }

    /// <summary>A player who is older than the tutorial has a city, and keeps it as it is.</summary>
    private static void Begin(Player player) =>
        player.Get<GuideMemory>().IsInTutorial = player.Change.World.Options.HasTutorial && player.Get<Profile>().Logins == 0;

    private static void StandStill(Player player)
    {
        if (player.IsInTutorial()) Tutorial.EmptyStocks(player);
    }

    private static void KeepNotes(Player player, CSSaveClientSet request)
    {
        Refusal.Unless(request.settings is { Length: <= LongestNotes });
        player.Get<GuideMemory>().ClientSet = request.settings;
        player.Push(new SCSaveClientSet { result = true });
    }

    private static void KeepRecord(Player player, CSSetGuide request)
    {
        var records = player.Get<GuideMemory>().Records;
        Refusal.Unless(records.Count < MostRecords);
        records.Add(request.guideId);
    }

    /// <summary>The tutorial's fight and what its win brings, for the client to play alone.</summary>
    private static void DescribeFight(Player player)
    {
        var level = GameRows.Shipped.Get<ConfLevelInfo>(Tutorial.Level)!;
        var rewards = Drops.Roll(level.firstDropID, player.Dice).ConvertAll(reward => reward.Describe());
        player.Push(new SCNewPlayerBattle
        {
            info = { player.DescribeFight(level) },
            results = { new() { result = true, win = true, battleType = (int)BattleType.Stage, targetId = level.sn, dropInfo = rewards } },
        });
    }

    private static void Complete(Player player, CSComleteNewGuide request)
    {
        var isFirst = player.IsInTutorial();
        if (isFirst)
        {
            player.Get<GuideMemory>().IsInTutorial = false;
            player.Silently(() =>
            {
                TakeLooks(player, request);
                Tutorial.Play(player);
            });
            player.PushUpdate();
            player.RepeatLists(LoginStage.Bag, LoginStage.City);
            player.Push(new SCHumanRecordUpdate { humanRecord = new() { finishOfflineGuide = true } });
        }

        player.Push(new SCComleteNewGuide { result = true });

        // At the answer the client frees some areas by itself, so it is told which ones are free.
        if (isFirst) player.ReportAreas();
    }

    private static void TakeLooks(Player player, CSComleteNewGuide request)
    {
        Try(() => Appearance.TakeName(player, request.name));
        Try(() => Appearance.TakePicture(player, Faces.HeadOf(request.avatarSn)));
        if (request.avatarInfoSpecified) Try(() => Appearance.TakeFrame(player, AvatarParts.FrameOf(request.avatarInfo)));
    }

    /// <summary>Nobody repeats the tutorial for a bad name. They keep the one that they had.</summary>
    private static void Try(Action change)
    {
        try
        {
            change();
        }
        catch (Refusal)
        {
        }
    }
}
