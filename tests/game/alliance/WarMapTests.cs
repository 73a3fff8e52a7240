using Tessaroon.Rules;

namespace Tessaroon.Game.Tests;

public sealed class WarMapTests : GameTest
{
    private const string Map = "Screen_AllianceWarMap", Main = Map + "/Rect_View/Rect_Down/Content/GameButton_Find";

    public WarMapTests()
    {
        Player.Command("grow me");
        Player.Wait(4);
        var open = Player.Ask<SCLeagueSearch>(new CSLeagueSearch { name = "Early" }).leagueInfo.Single();
        Player.Do(() => AllianceModel.Instance.CSLeagueRequest(open.leagueId, ""));
        for (var ended = 0; ended < 6 && War.WarStage != AllianceWarStage.BattleBegan; ended++) Player.Command("war me");
        Assert.Equal(AllianceWarStage.BattleBegan, War.WarStage);
        WindowManager.HideAllWindow();
        Player.Do(() => JumpManager.Instance.EnterWarScreen(isMask: true, isBattle: false));
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR) && BlackTransitionsManager.Instance.State == TransitionsState.None);
    }

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    [Fact]
    public void A_player_finds_an_opponent_flies_over_a_bridge_fights_and_comes_back_to_him()
    {
        Player.Tap(Main);
        Assert.Equal("Attack", Player.Text(Main));
        var name = Player.Text("Team/Member/Text_Name");
        Player.Tap(Main);
        Player.Tap("Window/Auto");
        Player.Tap("Window/Foot/Go");
        var result = Player.FightByAuto();

        Player.Tap("Window_BattleResult/Window/Buttons/GameButton_Map");
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR));
        Player.Wait(1);

        Assert.Equal(name, Player.Text("Team/Member/Text_Name"));
        Assert.Equal((2, (int)result.attackerGetPoint), (War.CurEnergy, War.MyWarButtleInfo.Point));
        Player.Escape();
        Player.Until(() => Player.IsInCity);
        Assert.True(Player.IsOpen(WindowType.Window_Alliance));
    }
}
