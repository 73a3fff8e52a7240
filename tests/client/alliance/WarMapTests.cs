namespace Tessaroon.Client.Tests;

public sealed class WarMapTests : ShellTest
{
    private const long Enemy = MadeUpWar.FirstEnemy;

    private static readonly SCLeagueBattleHandler Handler = new();


    public WarMapTests() : base(new MadeUpPlayer { Level = 24 }) => MadeUpAlliance.Lead();

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    private static Screen_AllianceWarMap Map => (Screen_AllianceWarMap)ScreenManager.GetScreen(ScreenType.SCREEN_ALLIANCE_WAR)!;

    [Fact]
    public void A_camp_stays_picked_while_its_side_is_seated_anew()
    {
        Open(new() { Members = 9 });
        Pick(Enemy + 5);
        var seat = Map.GetEnemyWarMemberItemScript(Enemy + 5)!.Seat;

        Handler.OnSCDeleteWarGrid(new() { humanId = [Enemy] });
        Handler.OnSCLeagueWarUpdate(new() { energy = 1 });
        Host.StepSeconds(1);

        Assert.Equal((War.FindMember(Enemy + 5)!.Name, "Attack"), (Shown("Text_Name"), Shown("GameButton_Find")));
        Assert.NotEqual(seat, Map.GetEnemyWarMemberItemScript(Enemy + 5)!.Seat);
        Assert.Equal(default, Map.GetEnemyWarMemberItemScript(Enemy + 5)!.Seat * 1.8f + Find("Rect_MapRoot").Transform.LocalPosition);
    }

    [Fact]
    public void After_a_fight_the_opponent_is_picked_and_in_the_middle_wherever_he_lives()
    {
        new MadeUpWar().Begin();
        foreach (var member in new[] { Enemy, Enemy + 4, Enemy + 29 })
        {
            AllianceModel.Instance.CurAtkWarMemberInfo = War.FindMember(member);
            ScreenManager.HideAllScreen();
            JumpManager.Instance.EnterWarScreen(isMask: false, isBattle: true);
            Host.Settle();

            Assert.Equal(War.FindMember(member)!.Name, Shown("Text_Name"));
            Assert.Equal(default, CellOf(member).Seat * 1.8f + Find("Rect_MapRoot").Transform.LocalPosition);
        }
    }

    [Fact]
    public void A_victory_that_is_told_only_in_the_city_leads_to_the_map_as_its_button_says()
    {
        new MadeUpWar().Begin();
        ScreenManager.Navigator.ShowWindowNow(ScreenType.HOME_SCREEN);
        new WarEnding().Show(new() { win = true, battleType = (int)BattleType.War });
        Host.StepUntil(() => WindowManager.IsOpen(WindowType.Window_BattleResult));
        Host.StepSeconds(2);

        Hand.Tap(WindowManager.GetWindow(WindowType.Window_BattleResult)!.ViewRoot!.Search("GameButton_Map")!);

        Host.StepUntil(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR));
        Assert.False(WindowManager.IsOpen(WindowType.Window_BattleResult));
    }

    [Fact]
    public void A_member_who_leaves_is_no_longer_picked()
    {
        Open(new() { Members = 9 });
        Pick(Enemy + 5);

        Handler.OnSCDeleteWarGrid(new() { humanId = [Enemy + 5] });
        Host.StepSeconds(1);

        Assert.Equal((false, "Find"), (Find("Member").ActiveInHierarchy, Shown("GameButton_Find")));
        Assert.Equal(1.3f, Find("Rect_MapRoot").Transform.Scale.X, 0.001);
    }

    [Fact]
    public void A_drag_takes_the_map_over_while_it_steps_back_from_a_camp()
    {
        Open(new() { Members = 9 });
        Pick(Enemy + 5);

        Hand.Press(Find("Boards").Transform.LocalToScreen(default));
        Hand.MoveTo(Hand.Position + new Vector2(0, -300), 0.2f);
        Host.StepSeconds(0.5f);

        var map = Find("Rect_MapRoot").Transform;
        Assert.Equal(1.3f, map.Scale.X, 0.001);
        Assert.InRange(-map.LocalPosition.Y / 1.3f - CellOf(Enemy + 5).Seat.Y, 300 / 1.8f, 300 / 1.3f);
    }

    [Fact]
    public void The_map_lets_go_of_a_camp_at_the_edge_without_a_jerk()
    {
        Open(new());
        AllianceModel.Instance.CurAtkWarMemberInfo = War.FindMember(Enemy + 29);
        ScreenManager.HideAllScreen();
        JumpManager.Instance.EnterWarScreen(isMask: false, isBattle: true);
        Host.Settle();
        var map = Find("Rect_MapRoot").Transform;

        NotificationManager.Instance.Notify(ApplicationCMD.SCREEN_DOWN_EVENT);
        var ways = new List<float>();
        for (var frame = 0; frame < 60; frame++)
        {
            // The wheel would pull the map the other way.
            if (frame == 5) Input.QueueWheel(Find("Boards").Transform.LocalToScreen(default), new(0, 1));
            var before = map.LocalPosition;
            Host.StepSeconds(1 / 60f);
            ways.Add(Vector2.Distance(before, map.LocalPosition));
        }

        Assert.NotEqual(0, ways[0]);
        Assert.Equal(ways.OrderDescending(), ways);
    }

    [Fact]
    public void Everybody_keeps_the_seat_of_this_war_whatever_becomes_of_the_order()
    {
        Open(new() { Members = 9 });
        var seats = Seats();

        Handler.OnSCUpdateWarGrid(new() { grids = [new() { humanId = Enemy + 8, rank = 1 }, new() { humanId = 3, rank = 1 }] });
        ScreenManager.HideAllScreen(dispose: true, containInActive: true);
        Open(null);

        Assert.Equal(seats, Seats());
    }

    [Fact]
    public void The_last_minute_is_counted_down_whatever_news_come_in_and_also_while_the_map_is_closed()
    {
        Open(new() { Members = 2 });
        Handler.OnSCLeagueWarUpdate(new() { nextTime = PlayerInfoModel.Instance.CurrentTimestampMiSecond + 50_400 });
        Host.StepSeconds(0.3f);
        Assert.Equal("50", Shown("Rect_CountDownTime"));

        Host.StepSeconds(10);
        Handler.OnSCLeagueWarUpdate(new() { energy = 1 });
        Host.StepSeconds(0.3f);
        Assert.InRange(int.Parse(Shown("Rect_CountDownTime")), 38, 40);

        ScreenManager.HideAllScreen();
        Host.StepSeconds(10);
        Open(null);
        Assert.InRange(int.Parse(Shown("Rect_CountDownTime")), 27, 30);

        Host.StepSeconds(35);
        Assert.False(Find("Rect_CountDownTime").ActiveInHierarchy);
        Assert.Equal(("Counting", false), (Shown("Text_Time"), Find("GameButton_Find").Get<GameButton>()!.IsUsable));
    }

    [Fact]
    public void More_attacks_than_markers_all_fly_and_none_within_one_side()
    {
        Open(new() { Members = 9 });
        foreach (var (from, to) in new[] { (1L, Enemy), (Enemy + 1, 2), (3, Enemy + 3), (Enemy + 4, 5), (6, 7), (999, Enemy), (42, Enemy) })
            new SCLeagueBattleHandler().OnSCAttackTargetMovie(new() { attackerId = from, defenderId = to });

        Host.StepSeconds(1);
        Assert.Equal(4, Flying());
        Host.StepSeconds(3);
        Assert.Equal(0, Flying());
    }

    /// <summary>Looks first in the layer above the map, and then on the whole screen.</summary>
    private static SceneObject Find(string name) => Map.ViewRoot!.Find("Rect_View")!.Search(name) ?? Map.ViewRoot.Search(name)!;

    private static string Shown(string name) => Find(name).GetAllBelow<Text>().First().Value;

    private static int Flying() => Find("Rect_Attack").Transform.Children.ToArray().Count(marker => marker.SceneObject.Active);

    private static List<Vector2> Seats() =>
        [.. War.GetWarAllMemberInfos().OrderBy(member => member.Id).Select(member => CellOf(member.Id).Seat)];

    private static AllianceWarMemberItemScript CellOf(long id) => Map.GetMyWarMemberItemScript(id) ?? Map.GetEnemyWarMemberItemScript(id)!;

    private void Open(MadeUpWar? war)
    {
        war?.Begin();
        JumpManager.Instance.EnterWarScreen(isMask: false, isBattle: false);
        Host.Settle();
        Host.StepUntil(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR));
        Host.StepSeconds(0.5f);
    }

    private void Pick(long member)
    {
        Hand.Tap(CellOf(member).SceneObject);
        Host.StepSeconds(0.5f);
        Assert.Equal(War.FindMember(member)!.Name, Shown("Text_Name"));
    }
}
