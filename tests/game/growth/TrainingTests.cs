namespace Tessaroon.Game.Tests;

public sealed class TrainingTests : GrowthTest
{
    private const int Training = WindowType.WINDOW_HEROLEVELUP;

    [Fact]
    public void A_training_gives_what_its_preview_promised_and_leads_back_to_more()
    {
        Give(HeroIds.Brunna);
        Give(HeroIds.Odo, count: 3);
        var bread = Me.Food;
        OpenFromHero("GameButton_LevelUp");
        TapCard(Training, First + 1);
        TapCard(Training, First + 2);
        Player.Wait(2);
        var promised = (Player.Text("Then"), Player.Text("Stats/Attack"), Player.Text("Stats/Hp"), Player.Text("Level/Bar"));

        Player.Server.Dice.Load(3);
        Player.Tap("Grow", times: 2);
        Player.Window(WindowType.Window_HeroLevelUpResult);
        Assert.True(Player.Sees("\"Hot Iron\" rises to level 2"));
        Assert.Equal("+122", Player.Text("Plate/Level/Text_AddExp"));
        Player.Tap("GameButton_OK");
        Player.Window(Training);
        Assert.Equal("0/10", Player.Text("Window/Chosen"));

        Player.LogInAgain();
        var exp = $"{Hero.DContractHero.exp}/{Hero.ConfHeroUpLevel!.upgradeExp}";
        Assert.Equal(promised, ($"{Hero.HeroLevel}", $"{Hero.Attack}|+11", $"{Hero.Hp}|+67", exp));
        Assert.Equal((bread - 30, 5), (Me.Food, HeroModel.Instance.Length));
    }

    [Fact]
    public void A_rare_helper_is_asked_about_nobody_is_wasted_and_missing_bread_costs_the_gems_shown_once()
    {
        Give(HeroIds.Brunna, level: 9);
        Give(HeroIds.Tarko, count: 2);
        SetGoods(bread: 5, iron: 0);
        var gems = Me.Gem;
        OpenFromHero("GameButton_LevelUp");
        TapCard(Training, First + 1);
        TapCard(Training, First + 2);
        Assert.Equal([Player.Words("UI_Window_HeroLevelUp_15")], Player.Tips);

        Player.Tap("Grow");
        Player.Tap("GameButton_Yes");
        var price = PayGems();
        Player.Window(WindowType.Window_HeroLevelUpResult);
        Player.Escape();
        Player.Window(WindowType.WINDOW_HEROINFO);
        Assert.Equal((10, gems - price, 0, 5), (Hero.HeroLevel, Me.Gem, Me.Food, HeroModel.Instance.Length));
        Assert.Single(Player.Sent.OfType<CSExchangeFunc>());
    }

    [Fact]
    public void A_plain_helper_who_was_ascended_is_asked_about_too()
    {
        Give(HeroIds.Brunna);
        Give(HeroIds.Odo, level: 20);
        Assert.Equal(2, HeroModel.Instance.Find(First + 1)!.Rank);
        OpenFromHero("GameButton_LevelUp");
        TapCard(Training, First + 1);
        Player.Tap("Grow");

        Assert.True(Player.Shows("GameButton_Yes"));
    }

    [Fact]
    public void A_helper_of_the_war_defence_is_only_asked_about_while_nothing_leads_to_that_team()
    {
        Player.Command("give me experience 60000");
        Give(HeroIds.Brunna);
        Give(HeroIds.Odo);
        Player.JoinTheEarlyBirds();
        Player.Ask<SCSaveTeam>(new CSSaveTeam
        {
            teams = { new() { teamType = (int)TeamType.AllianceBattleDefTeam, items = { new() { positionId = 1, heroId = First + 1 } } } },
        });
        Player.SkipToWarStage(AllianceWarStage.BattleEnd);
        Player.Do(WindowManager.HideAllWindow);
        OpenFromHero("GameButton_LevelUp");
        TapCard(Training, First + 1);

        Player.Tap("Grow");
        Player.Tap("GameButton_Yes");

        Player.Window(WindowType.Window_HeroLevelUpResult);
    }

    [Theory]
    [InlineData(400)]
    [InlineData(150)]
    public void An_ascent_gives_what_its_preview_promised_with_bread_or_with_gems(int bread)
    {
        Give(HeroIds.Brunna, level: 10);
        SetGoods(bread, iron: 0);
        Player.Command($"item me {ItemIds.Rune(ElementIds.Fire)} 6");
        var gems = Me.Gem;
        OpenFromHero("GameButton_Ascend");
        var promised = Player.Text("Rect_NewHeroInfo/Values");

        Player.Tap("Window_HeroAscended/GameButton_Ascend", times: bread < 400 ? 1 : 2);
        var price = bread < 400 ? PayGems() : 0;
        Player.Wait(0.5f);
        Assert.False(Player.IsOpen(WindowType.Window_HeroAscendResult));
        Player.Tap("Window_HeroAnimation/GameButton_Close");
        Player.Window(WindowType.Window_HeroAscendResult);
        Assert.Equal("Attack|125|129|+4", Player.Text("Change1"));
        Player.Tap("GameButton_OK");
        Player.Window(WindowType.WINDOW_HEROINFO);

        Player.LogInAgain();
        Assert.Equal(promised, $"{Hero.Attack}|+4|{Hero.Defence}|+3|{Hero.Hp}|+23|{Hero.DContractHero.skillLevel}|+1|{Hero.TeamCost}");
        Assert.Equal((2, 1, gems - price, 0, 1), (Hero.Rank, Hero.HeroLevel, Me.Gem, Me.Food, ItemModel.Instance.GetItemNumber(2001)));
    }

    [Fact]
    public void Training_ascent_and_talents_lead_back_to_the_hero()
    {
        BuildCollege();
        Player.Command("grow me");
        Player.LogInAgain();
        var hero = HeroModel.Instance.All.First(each => each.Rank == 2 && each.HeroLevel < each.LevelCap);
        foreach (var button in new[] { "GameButton_LevelUp", "GameButton_Ascend", "GameButton_Talent" })
        {
            OpenFromHero(button, hero.ID);
            Assert.False(Player.IsOpen(WindowType.WINDOW_HEROINFO));
            Player.Escape();
            Player.Window(WindowType.WINDOW_HEROINFO);
            Assert.True(Player.Sees(hero.Name));
            Player.Escape();
            Player.Window(WindowType.WINDOW_HEROLIST);
            Player.Escape();
        }
    }

    private void OpenFromHero(string button, long hero = First)
    {
        Player.Tap("Dock/Hero");
        TapCard(WindowType.WINDOW_HEROLIST, hero);
        Player.Tap(button);
    }
}
