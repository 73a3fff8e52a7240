namespace Tessaroon.Game.Tests;

/// <summary>The short guides that come after the tutorial, each once.</summary>
public sealed class LaterGuideTests : GameTest
{
    private const int LaterFight = 10000101, NewHero = 10000201, Watchtower = 30000001, Greeting = 100100;

    public LaterGuideTests() : base(hasTutorial: true)
    {
        Player.Follow(until: Greeting);
        Player.Tap("LeftLowerSkip/SkipBtn");
        Player.Follow();
    }

    private static GuideManager Guide => GuideManager.Instance;

    private static SceneObject? Celebration =>
        CitySteps.BuildingOn(1001).SceneObject.Find("building_effect_build_done_001") is { Active: true } effect ? effect : null;

    [Theory]
    [InlineData("GameButton_Map")]
    [InlineData("GameButton_Next")]
    public void Basko_leaves_the_second_level_to_the_player_and_Odo_points_to_the_pencil(string onward)
    {
        Player.Tap("Dock/Map");
        Player.Tap("Foot/GameButton_Play");
        Player.Until(() => Guide.Id == LaterFight);
        Player.Follow();
        Player.Tap("Window_LevelInfo/Fight");
        Assert.True(Player.FightByAuto().win);
        Player.Tap($"Window_BattleResult/{onward}");

        Player.Until(() => Guide.Id == NewHero);
        Player.Follow();
        Assert.True(Player.IsOpen(WindowType.Window_EditTeam));
        Player.Tap("Window_EditTeam/Close");
        Assert.Equal(103, Assert.IsType<Window_LevelInfoScript.Param>(WindowManager.GetWindow(WindowType.Window_LevelInfo)!.Data).LevelId);
    }

    [Fact]
    public void City_Hall_3_points_out_the_Watchtower_once()
    {
        Player.Command("put me 1001 103");
        Player.Until(() => Guide.Id == Watchtower + 1);
        Player.Follow();
        Assert.True(Player.IsOpen(WindowType.Window_ConstrustList));
        Player.Escape();
        Player.RestartGame();
        Player.Wait(5);
        Assert.False(Guide.IsGuide);
    }

    [Fact]
    public void The_Watchtower_waits_until_a_player_on_his_way_to_the_map_is_back()
    {
        Player.Tap("MissionLine/Plate");
        Player.Command("put me 1001 103");
        Player.Wait(5);
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter));
        Player.Until(() => Player.IsOpen(WindowType.Window_ChapterInfo));
        Player.Wait(1);
        Assert.False(Guide.IsGuide);

        Player.Escape();
        Player.Escape();
        Player.Until(() => Guide.Id == Watchtower + 1);
    }

    [Fact]
    public void The_new_City_Hall_is_celebrated_before_the_view_leaves_it()
    {
        Player.Command("put me 1001 102", "give me bread 2000", "give me iron 2000");
        Player.ChooseInRing(1001, "Btn_Upgrade");
        Player.Tap("GameButton_UpGrade");
        Player.Skip(TimeSpan.FromMinutes(1));

        Player.Until(() => Celebration is not null);
        Player.Until(() => Guide.IsGuide);
        Assert.Null(Celebration);
        Player.Until(() => Guide.Id == Watchtower + 1);
    }

    [Fact]
    public void Who_hesitates_is_shown_the_map_and_any_tap_sends_the_hint_away()
    {
        var hint = Player.Words("guide_hint_map");
        Player.Wait(22);
        Assert.True(Player.Sees(hint));
        Player.Tap("Dock/Bag");
        Assert.True(Player.IsOpen(WindowType.WINDOW_BAG));
        Assert.False(Player.Sees(hint));
    }
}
