namespace Tessaroon.Game.Tests;

public sealed class WarTabTests : GameTest
{
    private const string Tab = "Window_Alliance/Rect_War", Part = Tab + "/Part", Results = "Window_AllianceWarResults";

    public WarTabTests()
    {
        Player.Command("grow me");
        Player.JoinTheEarlyBirds();
    }

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    [Fact]
    public void Who_stays_out_of_wars_is_asked_first_and_can_come_back()
    {
        OpenTab();
        Player.Tap(Part);
        Player.Tap("Window_RedTwiceNotarize/GameButton_No");
        Assert.True(War.JoinWar);

        Player.Tap(Part);
        Player.TapText("Stay out");
        Assert.False(War.JoinWar);
        Player.LogInAgain();
        OpenTab();
        Assert.False(Player.Find(Part).Get<Toggle>()!.IsOn);

        Player.Tap(Part);
        Assert.True(War.JoinWar);
    }

    [Fact]
    public void A_war_is_prepared_on_the_tab_and_ends_with_a_reward_that_is_paid_once()
    {
        OpenTab();
        Player.Tap("GameButton_DefenseTeam");
        foreach (var hero in new[] { "Mirel", "Vesna", "Joss", "Senna", "Zizi" }) Player.Tap("Shelf/GameButton_HeroInfo", beside: hero);
        Player.Tap("Window/Foot/Go");
        Player.SkipToWarStage(AllianceWarStage.BattleBegan);
        Assert.Equal("3/3", Player.Text("Rect_BossEnergy"));
        var own = War.MyWarButtleInfo.GetWarMemberInfo(Player.Id)!;
        Assert.Equal(["Mirel Tappe", "Vesna Dusk"], own.WarHeroInfos.Take(2).Select(hero => hero!.HeroData!.Name));

        Player.Tap("GameButton_Battlefield");
        Player.Tap("Content/GameButton_Find");
        Player.Tap("Content/GameButton_Find");
        Player.Tap("Window/Auto");
        Player.Tap("Window/Foot/Go");
        var points = Player.FightByAuto().attackerGetPoint;
        Player.Tap("Window_BattleResult/Window/Buttons/GameButton_Map");
        Player.RestartGame();
        Assert.Equal((points, 2), (War.GetMemberPoint(Player.Id), War.CurEnergy));

        var gems = PlayerModel.Instance.Gem;
        OpenTab();
        Player.Command("war me");
        Player.Tap("GameButton_Battlefield");
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR) && !BlackTransitionsManager.IsChangingScreen);
        Player.Escape();
        Player.Window(WindowType.Window_Alliance);
        Player.Escape();
        Player.AwaitText("Most points");
        Player.LogInAgain();
        Player.AwaitText("Most points");
        Player.Tap(Results + "/GameButton_Confirm");
        Assert.Contains(PlayerModel.Instance.Gem - gems, new long[] { 10, 20, 30 });
        Player.LogInAgain();
        Player.Wait(3);
        Assert.False(Player.IsOpen(WindowType.Window_AllianceWarResults));
    }

    [Fact]
    public void A_chest_that_the_server_keeps_shut_says_so()
    {
        OpenTab();
        Player.Tap("Rect_Chest/Rect_Progress");
        Assert.True(Player.Sees("Each war in which you attack adds points"));

        Player.Command("""send me SCLeagueWarUpdate {"warChestComplete":true}""");
        Player.Tap("Rect_Chest/Rect_Progress");

        Assert.Contains(Player.Words("refusal_not_now"), Player.Tips);
    }

    [Fact]
    public void The_warning_of_a_war_leads_to_its_tab_also_from_another_one()
    {
        Player.Tap("Dock/Alliance");
        Player.Do(() => AllianceModel.Instance.SCLeagueNotice(new() { type = (int)AllianceNoticeType.WarWarning }));
        Player.TapText("Yes");
        Assert.True(Player.Shows(Part));
        Assert.False(Player.Shows("Window_Alliance/Rect_Members"));
    }

    private void OpenTab()
    {
        Player.Tap("Dock/Alliance");
        Player.Tap("Toggle_Menu/Item3");
    }
}
