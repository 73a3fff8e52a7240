/*
 * Puts the main interface on show with invented data, one marked method for each scene. The scene
 * methods call Show first, which boots, logs the made-up player in, builds a city and opens the
 * home screen. Builders, badges, dock and side column are changed only after that, since Face
 * takes it for granted that the interface exists. The live scene then keeps going by itself: its
 * sequence calls Earn again and again, which hands a made-up player update to SCAccountHandler.
 */
namespace Tessaroon.Client;

/// <summary>The main interface over the city, with a made-up player.</summary>
public static class MainUIScenes
{
    private const float Beat = 2.5f;
    private const int Loaves = 8;

    private static PlayerModel Player => PlayerModel.Instance;
    private static SceneObject Face => UIFaceManager.GetUIElement(UIFaceType.MAINMENU)!.ViewRoot!;
    private static Door MadeUpDoor => new(() => WindowManager.ShowWindow(WindowType.WINDOW_BAG), () => true);

    [Scene("main/new")]
    private static void ShowNew(SceneContext scene) =>
        Show(scene, new() { Level = 1, Gems = 100, Food = 600, Iron = 600, People = 20, Energy = 40 });

    /// <summary>Full stores, the longest name and amounts, and every button.</summary>
    [Scene("main/crowded")]
    private static void ShowCrowded(SceneContext scene)
    {
        // The gems lie beyond the 32-bit limit of 2,147,483,647, so a counter that narrows them to
        // an int shows up here.
        var rich = new MadeUpPlayer { Level = 60, Gems = 5_000_000_000, Food = 9_999_999, Iron = 123_456_789, People = 1200 };
        Show(scene, rich with { Name = "Wilhelmina <b>WWW" });
        Hire(eBuildQueueType.Free, TimeSpan.FromDays(12.5));
        Hire(eBuildQueueType.Vip, TimeSpan.FromMinutes(59.9));
        RedDotManager.Instance.SetPoint(RedDotType.Bag, 120);
        ShowDock("Hero", "Bag", "Map", "Alliance", "Shop");
        Face.GetBelow<SideColumn>()!.Show(
        [
            new("Mission", MadeUpDoor), new("Mail", MadeUpDoor with { Badge = RedDotType.Bag }), new("Calendar", MadeUpDoor),
            new("Moon", MadeUpDoor, () => 86_399), new("Star", MadeUpDoor, () => 2_500_000),
        ]);
        // Places that a feature has taken are left out, because Take adds a click handler without
        // removing the earlier one, and one tap would then open two doors.
        foreach (var place in Face.GetAllBelow<PlacedButton>().Where(place => !place.IsTaken)) place.Take(MadeUpDoor);
    }

    [Scene("main/bonus")]
    private static void ShowBonus(SceneContext scene)
    {
        const int Hour = 3_600_000;
        Show(scene, new());
        var now = PlayerInfoModel.Instance.CurrentTimestampMiSecond;
        // Nine hours gone and fifteen to go make a span of 24, so the bar of the bonus starts at
        // 15 / 24 = 0.625.
        var from = now - 9 * Hour;
        var until = now + 15 * Hour;
        DHumanBuff bonus = new()
        {
            sn = ItemIds.DoubleDay, type = (int)HumanBuffType.Resources, createTime = from, expireTime = until,
        };
        new SCCommonHandler().OnSCHumanBuffInit(new() { buffs = { bonus } });
    }

    [Scene("main/pair")]
    private static void ShowPair(SceneContext scene)
    {
        Show(scene, new());
        // With an even number the offsets are -0.5 and 0.5, so neither button is in the middle and
        // neither gets the medallion.
        ShowDock("Hero", "Bag");
    }

    /// <summary>Goods and experience come in as they would from the server.</summary>
    [Scene("gallery/main", Title = "City", Icon = "icons/Map", Rank = 1)]
    private static void ShowLive(SceneContext scene)
    {
        Show(scene, new());
        scene.Show("Gallery/City");
        Hire(eBuildQueueType.Vip, TimeSpan.FromSeconds(20));
        scene.Root.Add(new GalleryExit(scene, () => AppEngine.Instance.IsTiming));
        BagScenes.AnswerUses(scene);
        new Sequence(scene).Wait(Beat).Call(Earn).Repeat();
    }

    private static void Show(SceneContext scene, MadeUpPlayer player)
    {
        scene.Boot();
        (player with { Bag = MadeUpPlayer.EveryItem }).LogIn(human => human.ore = player.Gems * 5 / 2);
        // Level 1 gets the new city, and other levels the grown one.
        if (player.Level == 1) MadeUpCity.New();
        else MadeUpCity.Grown();
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    /// <summary>
    /// An icon that no feature has gets a made-up entry that is always offered. One that a feature
    /// has keeps its own gate, so it can still be missing from the dock.
    /// </summary>
    private static void ShowDock(params string[] icons) =>
        Face.GetBelow<Dock>()!.Show(
            icons.Select(icon => DockEntry.OfFeatures.FirstOrDefault(entry => entry.Icon == icon) ?? new(icon, "bag_title", MadeUpDoor)));

    private static void Hire(eBuildQueueType builder, TimeSpan work) => BuildQueueModel.Instance.GetQueue(builder).SetQueue(new()
    {
        status = (int)eBuildingState.Upgrade,
        leftTime = (long)work.TotalMilliseconds,
        leftLifeTime = (long)TimeSpan.FromDays(30).TotalMilliseconds,
        isVip = builder == eBuildQueueType.Vip,
    });

    private static void Earn()
    {
        // Food climbs by a quarter of the limit and falls to a fifth once full. With a limit of
        // 1000 it runs 200, 450, 700, 950, 1000 and then 200 again.
        var food = Player.IsFoodMax ? Player.Max_Food / 5 : Math.Min(Player.Food + Player.Max_Food / 4, Player.Max_Food);
        // Only a gain sends icons, and they are ordered before the update below, so that the
        // counter can wait for them.
        if (food > Player.Food) ResourceHarvestManager.Instance.Play(eHarvestTarget.MainFood, food - Player.Food, null, default, Loaves);
        var human = new DHuman { food = food, diamond = Player.Gem + 20, exp = (Player.Exp + Player.MaxExp / 4) % Player.MaxExp };
        // Experience that wrapped round is lower than before, which marks a new level: 80 of 100
        // plus 25 leaves 5. Without a row for the next level, no level is set.
        if (human.exp < Player.Exp && ConfHuman.Get(Player.Level + 1) is { } next) human.level = next.sn;
        SCAccountHandler.OnSCHumanUpdate(new() { human = human });
    }
}
