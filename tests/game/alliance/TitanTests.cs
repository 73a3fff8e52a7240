namespace Tessaroon.Game.Tests;

/// <summary>The titan of bob's alliance, from both places where a player meets it.</summary>
public sealed class TitanTests : GameTest
{
    private const long Tuck = AllianceSteps.FirstOfPeople;
    private const int Horns = 3;

    private readonly RawClient bob;

    public TitanTests()
    {
        bob = Player.Neighbour();
        Player.TakeTeam(level: 12);
        Player.Command("points me 1");
        Player.AwaitNeighbours();
        Player.Server.FoundAlliance(bob, "Tuck");
        Assert.True(Player.Ask<SCLeagueRequest>(new CSLeagueRequest { leagueId = Tuck }).result);
        Player.TapText("OK");
    }

    private static AllianceTitanData Hunt => AllianceModel.Instance.MyAllianceData.AllianceTitanData;

    [Theory]
    [InlineData(ScreenType.HOME_SCREEN)]
    [InlineData(ScreenType.SELECT_GATE)]
    public void An_attack_leads_back_to_where_the_player_met_the_titan(int screen)
    {
        if (screen == ScreenType.HOME_SCREEN)
        {
            OpenTab();
            Player.Tap("Item2/Foot/GameButton_Attack");
        }
        else
        {
            Player.Escape();
            Player.Tap("Dock/Map");
            Player.Tap("Rect_View/Titan/GameButton_Titan");
            Player.Tap("BossItem/Rect_Root/GameButton_Item");
        }

        Player.TapText("To bed!");

        var result = Player.FightByAuto();

        Assert.True(result.damge > 0);
        Assert.EndsWith($" {result.damge}", Player.Text("Rect_Results/Damage"));
        Assert.Equal($"{Horns - 1}/{Horns}", Player.Text("Text_BossEnergyNum"));
        Player.Tap("GameButton_AttackAgain");
        Player.Window(WindowType.Window_AllianceTitanHunt);
        Assert.Equal(screen, ScreenManager.CurrentScreen);
        Assert.Contains($"{result.damge} damage", Player.Text("Log/Scroll View"));

        Player.Escape();
        Assert.Equal(screen == ScreenType.HOME_SCREEN, Player.IsOpen(WindowType.Window_Alliance));
        Assert.Equal(screen == ScreenType.HOME_SCREEN, Player.Shows("Item2/Foot/GameButton_Attack"));
        Assert.False(Player.Shows("Rect_View/Titan/GameButton_Titan"));
    }

    [Fact]
    public void The_last_blow_ends_the_hunt_and_its_reward_is_paid_once()
    {
        Player.Command("titan me 1");
        OpenTab();
        Player.Tap("Item2/Foot/GameButton_Attack");
        Player.TapText("To bed!");
        Assert.True(Player.FightByAuto().win);
        var gems = PlayerModel.Instance.Gem;
        Assert.False(Player.Shows("GameButton_AttackAgain"));

        Player.Tap("GameButton_Rewards");
        Player.Window(WindowType.Window_AllianceTitanHuntResults);
        Assert.Equal("Hunt reward - I", Player.Text("Rect_Rewards/Title/Text"));
        Player.Tap("GameButton_EffectBg");
        Player.Tap("GameButton_Confirm");
        Assert.Equal(gems + 10, PlayerModel.Instance.Gem);

        Player.LogInAgain();
        Player.Wait(3);
        Assert.False(Player.IsOpen(WindowType.Window_AllianceTitanHuntResults));
        Assert.Equal(gems + 10, PlayerModel.Instance.Gem);
    }

    [Fact]
    public void What_the_titan_has_taken_counts_when_the_game_ends_during_the_attack()
    {
        OpenTab();
        Player.Tap("Item2/Foot/GameButton_Attack");
        Player.TapText("To bed!");
        Player.Until(() => Screen_Battle.Director is not null);
        Settings.Set(FightSwitches.AutoKey, 1);
        Player.Hurry(() => BattleServerModel.Instance.Fight is { Foes: [var titan] } && titan.Health < titan.StartHealth);

        Player.RestartGame();
        Player.Until(() => Hunt.GetAllianceTitanDamageList().Exists(blow => blow.Damage > 0));
    }

    [Fact]
    public void Who_is_out_of_horns_drinks_a_can_and_attacks()
    {
        Player.Command($"give me horns -{Horns}", $"item me {ItemIds.WakeUpCan} 1");
        OpenTab();
        Player.Tap("Item2/Foot/GameButton_Attack");
        Player.TapText("To bed!");
        Player.TapText("Drink");
        Player.Tap("Window_AddVit/GameButton_Use");
        Player.Tap("Window_Reward/Continue");
        Assert.Equal($"1/{Horns}", Player.Text("Horns/Text"));

        Player.TapText("To bed!");
        Assert.True(Player.FightByAuto().damge > 0);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("Window_AllianceTitanHunt/Team/Edit")]
    public void Who_is_dismissed_before_the_titan_is_told_and_has_no_titan_any_more(string? opener)
    {
        OpenTab();
        Player.Tap("Item2/Foot/GameButton_Attack");
        if (opener is not null) Player.Tap(opener);

        DismissMe();

        Assert.True(Player.Sees("bob has dismissed you from Tuck."));
        Player.TapText("OK");
        Assert.False(Player.IsOpen(WindowType.Window_AllianceTitanHunt));
        Assert.False(Player.IsOpen(WindowType.Window_EditTeam));
    }

    [Theory]
    [InlineData(false, "titan_too_late", Horns)]
    [InlineData(true, "result_not_true_again", Horns - 1)]
    public void An_attack_ends_at_once_when_the_hunt_is_over_for_the_player(bool isDismissed, string why, int hornsLeft)
    {
        OpenTab();
        Player.Tap("Item2/Foot/GameButton_Attack");
        Player.TapText("To bed!");
        Player.Until(() => Screen_Battle.Director is { TakesInput: true });
        Assert.Equal(Horns - 1, PlayerModel.Instance.BossEnergy);

        if (isDismissed) DismissMe();
        else LetBobTuckHimIn();

        Player.AwaitText(Player.Words(why));
        Assert.Equal(ScreenType.BATTLE_SCREEN, ScreenManager.CurrentScreen);
        Assert.Equal(hornsLeft, PlayerModel.Instance.BossEnergy);
        Player.TapText("OK");
        Player.AwaitCity();
        if (isDismissed) Player.AwaitText("bob has dismissed you from Tuck.");
        Assert.False(Player.IsOpen(WindowType.Window_AllianceTitanHunt));
    }

    private void LetBobTuckHimIn()
    {
        Player.Command("titan me 1");
        var start = bob.Ask<SCLeagueBossBattle>(new CSLeagueBossBattle { teamId = 1, leagueId = Tuck });
        var fight = AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, start)));
        Player.Do(() => Assert.True(bob.Ask<SCBattleResult>(new CSBattleResult { result = FightReport.Of(fight) }).win));
    }

    private void DismissMe() => Player.Do(() => bob.Ask(new CSLeagueKick { leagueId = Tuck, humanId = Player.Id }));

    /// <summary>The alliance's page has been open since the player joined.</summary>
    private void OpenTab() => Player.Tap("Toggle_Menu/Item2");
}
