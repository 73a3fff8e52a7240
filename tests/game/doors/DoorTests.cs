namespace Tessaroon.Game.Tests;

/// <summary>The buttons of the city, and the ways to windows that no other test goes by taps.</summary>
public sealed class DoorTests : GameTest
{
    private const string WarMap = "Dock/Alliance > Toggle_Menu/Item3 > GameButton_Battlefield > ";

    /// <summary>Of several things at a path the first is tapped.</summary>
    private static readonly (string Way, int Window)[] Ways =
    [
        ("Top/Gems/Plus/Button", WindowType.Window_Shop),
        ("Top/Energy/Plus/Button", WindowType.Window_OutOfPveEnergy),
        ("Foot/MissionLine/Plate", WindowType.Window_ChapterMission),
        ("Gear/Button > Rect_Setting/GameButton_Chat", WindowType.Window_ChatBlockList),
        ("Gear/Button > Rect_Setting/GameButton_Switch", WindowType.Window_SwitchAccount),
        ("Gear/Button > Toggle_Support > GameButton_RecentActivity", WindowType.Window_RecentActivity),
        ("Chat/Button > select/room", WindowType.Window_ChatRoomList),
        ("Chat/Button > ChatListNoticeItem/Frame", WindowType.Window_ChatRule),
        ("Chat/Button > ChatListItem/Head > reportBtn", WindowType.Window_ChatReport),
        ("Side/Slots/Mail > EmailItem", WindowType.Window_NormalEmail),
        ("Side/Slots/Mission > GameButton_GetAward", WindowType.Window_MissionGetReward),
        ("Side/Slots/Moon", WindowType.Window_TarotSelect),
        ("Side/Slots/Star > GameButton_Activate", WindowType.Window_BattlePassGift),
        ("Dock/Bag > Tabs/Supplies > Row/Place2 > Note/Use", WindowType.Window_BagUseItem1),
        ("Dock/Bag > Tabs/Supplies > Row/Place2 > Note/Use > GameButton_Use", WindowType.Window_BagUseItem2),
        ("Dock/Bag > Tabs/Supplies > Row/Place3 > Note/Use", WindowType.Window_BagUseItem3),
        ("Dock/Bag > Tabs/Supplies > Row/Place4 > Note/Use", WindowType.Window_AddItem),
        ("Dock/Bag > Tabs/Troops > Troop/Cell", WindowType.Window_TroopInfo),
        ("Dock/Hero > GameButton_HeroInfo > GameButton_Talent", WindowType.Window_Talent),
        ("Dock/Hero > HeroPage/Team", WindowType.Window_EditTeam),
        ("Dock/Shop > Toggle_GEM > Pass/GameButton_Get", WindowType.Window_BattlePassGift),
        ("Dock/Shop > Toggle_GEM > Item2/GameButton_Get", WindowType.Window_BuyVip),
        ("Dock/Map > Energy/Plus/Button", WindowType.Window_OutOfPveEnergy),
        ("Dock/Map > Foot/GameButton_Play > Window_LevelInfo/Team/Edit", WindowType.Window_EditTeam),
        ("Dock/Map > ChapterItem9/PolygonCollider > GameButton_Missions", WindowType.Window_ChapterMission),
        ("Dock/Map > ChapterItem9/PolygonCollider > Rect_Box/Rect_BoxLock", WindowType.Window_ChapterBox),
        ("Dock/Map > ChapterItem9/PolygonCollider > Level911/GameButton_Atk", WindowType.WINDOW_STAGEPVP),
        ("Dock/Map > ChapterItem9/PolygonCollider > Level901/GameButton_Atk > Buttons/Sweep", WindowType.Window_UseLootTickets),
        ("Dock/Alliance > MembersButton", WindowType.Window_AllianceJurisdictionExplain),
        ("Dock/Alliance > Notice/Rect_Content", WindowType.Window_AllianceNotice),
        ("Dock/Alliance > Toggle_Menu/Item2 > TopAttackers/GameButton_More", WindowType.Window_AllianceTitanDamageList),
        ("Dock/Alliance > Toggle_Menu/Item2 > TopAttackNum/GameButton_More", WindowType.Window_AllianceTitanAtkNumList),
        ("Dock/Alliance > Toggle_Menu/Item2 > Foot/Button_Serum", WindowType.Window_TitanReward),
        ("Dock/Alliance > Toggle_Menu/Item4 > LeaderboardButton", WindowType.Window_Rank),
        (WarMap + "Content/Chat_Content", WindowType.Window_Chat),
        (WarMap + "GameButton_Setting > AllianceWarMenuTips/GameButton2", WindowType.Window_AllianceWarDescription),
        (WarMap + "Rect_Log/Line1", WindowType.Window_AllianceWarAttackInfo),
        (WarMap + "GameButton_Find > Content/GameButton_Info", WindowType.Window_AllianceWarPlayerInfo),
    ];

    [Theory]
    [InlineData(false, "Mission Mail Calendar")]
    [InlineData(true, "Mission Mail Calendar Moon Star")]
    public void The_city_has_these_buttons_and_no_others(bool isGrown, string rightColumn)
    {
        if (isGrown) Grow();

        Assert.Equal("Hero Bag Map Alliance Shop", NamesIn("Dock/Slots"));
        Assert.Equal(!isGrown, Player.Shows("Dock/Slots/Alliance/Face/Lock/Sign"));
        Assert.Equal(rightColumn, NamesIn("Side/Slots"));
        Assert.All(Stage.FindAll<PlacedButton>(), place => Assert.True(place.Button.SceneObject.Active, $"{place.Place} has no button"));
    }

    [Fact]
    public void Every_option_of_a_ring_opens_its_window()
    {
        Grow();
        HashSet<eBuildSelect> tried = [];
        foreach (var building in HomeModel.Instance.GetBuildings())
        {
            foreach (var option in RingOptions.Of(building).Where(option => RingOptions.WindowOf(option) is not null && tried.Add(option)))
            {
                Player.Do(() => NotificationManager.Instance.Notify(ApplicationCMD.MOVE_TO_BUILDING, building.buildingId));
                Player.Tap(option == eBuildSelect.ZombieIncubate ? "Btn_Incubate" : $"Btn_{option}");
                Player.Window(RingOptions.WindowOf(option)!.Value);
                Player.Do(WindowManager.HideAllWindow);
            }
        }

        Assert.Equal(12, tried.Count);
    }

    [Fact]
    public void Every_way_leads_to_its_window()
    {
        Grow();
        foreach (var item in new[] { ItemIds.BreadSack, ItemIds.IronClock, ItemIds.DoubleDay }) Player.Command($"item me {item} 1");
        Player.Command("mail me note", $"give me bread {PlayerModel.Instance.Max_Food - PlayerModel.Instance.Food - 100}");
        Player.Neighbour();
        Player.Command("say bob Morning");
        GoToWar();

        foreach (var (way, window) in Ways)
        {
            foreach (var step in way.Split(" > ")) Player.Tap(step, index: 0);
            Player.Window(window);
            GoHome();
        }
    }

    [Fact]
    public void The_kiosk_in_the_city_has_the_common_questions()
    {
        var kiosk = Stage.Find("ServiceBuilding")!;
        var camera = GlobalConstants.ScreenMoveCtl!;
        camera.Point -= camera.TargetTf.Parent!.ScreenToLocal(kiosk.Transform.LocalToScreen(default));
        camera.UpdatePosition(false, false);

        Player.Tap(kiosk);

        Player.AwaitText(Player.Words("help_city_title"));
    }

    private static string NamesIn(string row)
    {
        var slots = Sight.At(row).Single().Transform.Children.ToArray().Select(slot => slot.SceneObject);
        return string.Join(' ', slots.Where(slot => slot.Active).Select(slot => slot.Name));
    }

    private void Grow()
    {
        Player.Command("grow me", "reach me 706");
        Player.LogInAgain();
        GoHome();
    }

    /// <summary>Joins an alliance of neighbours, and lets them attack a titan and each other for some hours.</summary>
    private void GoToWar()
    {
        Player.JoinTheEarlyBirds();
        Player.Command("war me", "war me", "war me");
        Player.Skip(TimeSpan.FromHours(5));
        GoHome();

        // The chat opens at the alliance's greeting, below its notice, and then where it was left.
        Player.Tap("Chat/Button");
        Player.Escape();
        Player.Tap("Toggle_Global");
        GoHome();
    }

    private void GoHome()
    {
        if (!Player.IsInCity) Player.Do(() => JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true));
        Player.AwaitCity();
        Player.Do(WindowManager.HideAllWindow);
    }
}
