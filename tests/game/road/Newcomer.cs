using static Tessaroon.Client.eBuildingType;

namespace Tessaroon.Game.Tests;

/// <summary>
/// Plays a new city as an eager newcomer does: by taps, without gems, and with the clock skipped only by as much as a person would need.
/// </summary>
internal sealed class Newcomer(TestPlayer player)
{
    private const int SecondsOfAFight = 70, SecondsOfATap = 3, SecondsOfRest = 15;
    private const int FullTeam = 5, MostFed = 10, TopLevel = 10, MostEscapes = 15;
    private const string Result = "Window_BattleResult";

    /// <summary>What is built first on a plot that takes several things.</summary>
    private static readonly eBuildingType[] Wishes =
        [TrainingCamp, Mine, Farm, House, IronStorage, Watchtower, Forge, College, Magic, FoodStorage];

    private readonly long began = player.Server.Now;
    private readonly List<string> diary = [];
    private int tooHard;

    public double Minutes => (player.Server.Now - began) / 60_000.0;

    /// <summary>What was done and when, for whoever reads a failure.</summary>
    public string Diary => string.Join('\n', diary);

    private static HomeModel City => HomeModel.Instance;
    private static PlayerModel Me => PlayerModel.Instance;

    public void PlayUntil(Func<bool> goal, double latestMinute)
    {
        while (!goal())
        {
            GoHome();
            if (Minutes > latestMinute) Assert.Fail($"The goal is not reached after {latestMinute} minutes:\n{Diary}");
            ClaimMissions();
            Harvest();
            if (!(Construct() | Teach() | Fight())) Spend(SecondsOfRest);
        }
    }

    private void ClaimMissions()
    {
        if (ChapterMissionModel.Instance.GetRedDotCount(out _) == 0) return;
        player.Tap("MissionLine/Plate");
        while (ChapterMissionModel.Instance.GetRedDotCount(out var wholeChapter) > 0)
        {
            if (wholeChapter) player.Tap("Bottom/ClaimBtn");
            else player.Tap("ChapterMissionItem/GetAward", index: 0);
            player.CloseRewards();
            Note("claims a mission");
            if (wholeChapter) break;
        }

        GoHome();
    }

    private void Harvest()
    {
        foreach (var building in Stage.FindAll<HomeBuilding>().FindAll(each => each.buildingData is not null))
        {
            if (building.balloonMgr.GetBalloon(BalloonType.ResHarvest) is not { } balloon) continue;
            player.LookAt(building.buildingData!.gridId);
            if (balloon.IsAlive && Sight.Spot(balloon.SceneObject.Find("Icon")!) is { } spot) player.Tap(spot);
        }
    }

    /// <summary>The City Hall goes first, then what is missing, then the lowest of what makes or holds goods.</summary>
    private bool Construct()
    {
        if (!BuildQueueModel.Instance.IsIdle) return false;
        return Upgrade(City.StrongholdData!) || Build() || City.GetBuildings().OrderBy(each => each.level).Any(Upgrade);
    }

    private bool Build()
    {
        foreach (var type in Wishes)
        {
            var site = City.GetFirstConfig(type)!;
            var plot = HomeGridLockModel.Instance.GetCanBuildGrid((eBuildingGrid)ConfBuildingClass.Get((int)type)!.build);
            if (plot == 0 || City.GetBuildingCount(type) >= City.GetBuildingMaxCount(type) || !CanPay(site)) continue;
            player.LookAt(plot);
            player.Tap(Stage.FindAll<HomeGrid>().Single(each => each.gridId == plot).Transform.LocalToScreen(default));
            player.Tap("Rect_BuildTok", beside: player.Words(site.name));
            Note($"builds {type}");
            return true;
        }

        return false;
    }

    private bool Upgrade(HomeBuildingData building)
    {
        if (City.UpgradeObstacle(building) != Obstacle.None || !CanPay(building.config!)) return false;
        if (BuildingTipModel.Instance.IsInUse(building.buildingId)) return false;
        player.ChooseInRing(building.gridId, "Btn_Upgrade");
        player.Tap("GameButton_UpGrade");
        Note($"raises {building.buildingType} to {building.level + 1}");
        return true;
    }

    private static bool CanPay(ConfBuilding row) => Me.GetTokForInt(row.upgradeResource) >= Work.ToGrow(row).Cost;

    private bool Teach()
    {
        if (City.GetBuildings(TrainingCamp).FirstOrDefault(each => each.level > 0 && !each.IsBusy) is not { } camp) return false;
        if (BuildingTipModel.Instance.IsBusyFunction(camp.buildingId) || Me.PeopleNum < 4 || Me.Food < 100) return false;
        player.ChooseInRing(camp.gridId, "Btn_Train");
        if (player.Shows("1/GameButton_TrainDone"))
        {
            player.Tap("1/GameButton_TrainDone");
            player.Tap("GameButton_Ok");
            Note("welcomes a hero");
        }
        else if (player.Shows("1/GameButton_ResearchDone"))
        {
            player.Tap("1/GameButton_ResearchDone");
            player.Tap("Window_BuildTrainResearchDone/GameButton_Confirm");
            Note("knows how to teach");
        }
        else if (player.Shows("1/GameButton_Research"))
        {
            player.Tap("1/GameButton_Research");
            player.Tap("Window_BuildTrainConsume/GameButton_Confirm");
            Note("learns to teach");
        }
        else
        {
            if (camp.heroId == 0)
            {
                player.Tap("Button_Appoint");
                player.Tap("Window_HeroAppointTrainNFT/Grid/GameButton_HeroInfo", index: 0);
                player.Escape();
            }

            player.Tap("1/GameButton_Train");
            player.Tap("Window_BuildTrainConsume/GameButton_Confirm");
            Note("trains a hero");
        }

        GoHome();
        return true;
    }

    private bool Fight()
    {
        if (WorldMapModel.Instance.CurLevelInfo is not { } level || Me.PveEnergy < level.ConfLevelInfo.energy) return false;
        if (tooHard == level.Id && !Feed()) return false;
        player.Tap("Dock/Map");
        player.Tap("GameButton_Play");
        ListenToAGuide();
        var answer = FightWithTheStrongest();
        tooHard = answer.win ? 0 : level.Id;
        Note($"{(answer.win ? "wins" : "loses")} {level.Id}");
        Spend(SecondsOfAFight);
        if (player.Text($"{Result}/GameButton_Next").StartsWith("Open box"))
        {
            player.Tap($"{Result}/GameButton_Next");
            player.Tap("GameButton_Get");
            Note("opens a chapter's box");
        }

        GoHome();
        return true;
    }

    /// <summary>Somebody may have a word to say when the level opens.</summary>
    private void ListenToAGuide()
    {
        player.Wait(1);
        player.Follow();
    }

    private SCBattleResult FightWithTheStrongest()
    {
        player.Tap("Window_LevelInfo/Team/Edit");
        player.Tap("Window/Auto");
        return player.FightWithTheTeam();
    }

    /// <summary>The best five grow in turn, and eat those who do not fit into the team.</summary>
    private bool Feed()
    {
        var byPower = HeroModel.Instance.All.OrderByDescending(hero => hero.GetPower()).ToList();
        var pupils = byPower.Take(FullTeam).Where(hero => hero.HeroLevel < TopLevel);
        var pupil = pupils.OrderByDescending(hero => hero.ConfContract.star).FirstOrDefault();
        if (pupil is null) return false;
        player.Tap("Dock/Hero");
        TapCard(WindowType.WINDOW_HEROLIST, pupil.ID);
        player.Tap("GameButton_LevelUp");
        var spare = byPower.Skip(FullTeam).ToDictionary(hero => hero.ID, hero => hero.GetPower());
        var fed = 0;
        while (fed < MostFed && CardsIn(WindowType.WINDOW_HEROLEVELUP).Where(IsFree).MinBy(card => spare[card.ID]) is { } helper)
        {
            player.Tap(ButtonOf(helper));
            fed++;
        }

        if (fed > 0) player.Tap("Grow");
        GoHome();
        if (fed > 0) Note($"feeds {player.Words(pupil.ConfContract.name)} with {fed}");
        return fed > 0;

        bool IsFree(HeroCard card) => spare.ContainsKey(card.ID) && !card.IsMarked && !Sight.IsLocked(ButtonOf(card));
    }

    private List<HeroCard> CardsIn(int window) =>
        player.Window(window).GetAllBelow<HeroCard>().FindAll(card => Sight.IsShown(card.SceneObject));

    private void TapCard(int window, long hero) =>
        player.Tap(ButtonOf(CardsIn(window).Last(card => card.ID == hero)));

    private static SceneObject ButtonOf(HeroCard card) => card.SceneObject.Find("GameButton_HeroInfo")!;

    private void GoHome()
    {
        for (var escapes = 0; !IsHome(); escapes++)
        {
            if (escapes > MostEscapes) Assert.Fail($"Escape does not lead home:\n{Diary}");
            if (GuideManager.Instance.IsGuide) player.Follow();
            else player.Escape();
        }
    }

    /// <summary>Gives a guide that is due the few frames after which it begins in a bare city, once nothing is black any more.</summary>
    private bool IsHome()
    {
        player.Until(() => BlackTransitionsManager.Instance.State == TransitionsState.None);
        for (var frame = 0; frame < 10; frame++) player.Frame();
        return !GuideManager.Instance.IsGuide && WindowManager.CurrentWindow <= 0 && player.IsInCity;
    }

    private void Note(string what)
    {
        Spend(SecondsOfATap);
        var goods = $"bread {Me.Food}, iron {Me.Mineral}, people {Me.PeopleNum}, energy {Me.PveEnergy}, level {Me.Level}";
        diary.Add($"{Minutes:0} min: {what}; {goods}");
    }

    private void Spend(int seconds) => player.Skip(TimeSpan.FromSeconds(seconds));
}
