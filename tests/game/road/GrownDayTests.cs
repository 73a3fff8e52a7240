namespace Tessaroon.Game.Tests;

/// <summary>A day of somebody who has played for a month, by taps, in one session.</summary>
public sealed class GrownDayTests : GameTest
{
    private const int TowerPlot = 1002;
    private const string Next = "Window_BattleResult/GameButton_Map";

    private static PlayerModel Me => PlayerModel.Instance;

    [Fact]
    public void A_raid_an_alliance_with_titan_and_war_a_purchase_a_letter_and_a_card_leave_what_a_new_login_brings()
    {
        Player.Command("grow me");
        Player.LogInAgain(after: TimeSpan.FromMinutes(1));

        Raid();
        JoinTheEarlyBirds();
        HuntTheTitan();
        GoToWar();
        BuyGems();
        ReadTheMail();
        TurnACard();

        var before = Describe();
        Player.LogInAgain();
        Assert.Equal(before, Describe());
    }

    private static string Describe()
    {
        var alliance = AllianceModel.Instance.MyAllianceData;
        var items = ItemModel.Instance.GetAllValues().Where(item => item.Num > 0);
        var cards = ActivityModel.Instance.openSns.Count(card => card > 0);
        return $"""
            {Me.Gem} gems, {Me.MedalNum} medals, flags {Me.RaidEnergy}, horns {Me.BossEnergy}, level {Me.Level} + {Me.Exp}
            {string.Join(", ", items.Select(item => $"{item.Num} of {item.ConfItem?.sn}").Order())}
            {HeroModel.Instance.Length} heroes, {EmailModel.Instance.Length} letters, {cards} cards
            {BattleLogModel.Instance.logs.Count} raids
            alliance {alliance.AllianceInfo.Name}, war {alliance.AllinaceWarData.AllianceWarInfo.WarStage}
            """;
    }

    private void Raid()
    {
        Player.ChooseInRing(TowerPlot, "Btn_Watchtower");
        Player.Tap("Window_WatchTower/GameButton_Raid");
        Player.Tap("Window_RaidsReadyToBattle/Buttons/Raid");
        Assert.True(Player.FightByAuto().result);
        Player.Tap(Next);
        GoHome();
    }

    private void JoinTheEarlyBirds()
    {
        Player.Tap("Dock/Alliance");
        Player.TapText("View", beside: "Early Birds");
        Player.TapText("Join");
        Player.TapText("OK");
        GoHome();
    }

    private void HuntTheTitan()
    {
        Player.Tap("Dock/Alliance");
        Player.Tap("Toggle_Menu/Item2");
        Player.Tap("Item2/Foot/GameButton_Attack");
        Player.TapText("To bed!");
        Assert.True(Player.FightByAuto().damge > 0);
        GoHome();
    }

    private void GoToWar()
    {
        Player.SkipToWarStage(AllianceWarStage.BattleBegan);
        Player.Tap("Dock/Alliance");
        Player.Tap("Toggle_Menu/Item3");
        Player.Tap("GameButton_Battlefield");
        Player.Tap("GameButton_Find");
        Player.TapText("Attack");
        Player.Tap("Window/Auto");
        Player.Tap("Window/Foot/Go");
        Assert.True(Player.FightByAuto().result);
        Player.Tap("Window_BattleResult/Window/Buttons/GameButton_Map");
        GoHome();
    }

    private void BuyGems()
    {
        Player.Tap("Top/Gems/Plus/Button");
        Player.TapText("$1.99");
        Player.TapText("Pay $1.99");
        Player.Tap("GameButton_Claim");
        GoHome();
    }

    private void ReadTheMail()
    {
        Player.Command("mail me gift");
        Player.Tap("Side/Mail");
        Player.TapText("Free breakfast");
        Player.TapText("Claim");
        GoHome();
    }

    private void TurnACard()
    {
        Player.Tap("Side/Slots/Moon");
        Player.Do(() => Net.Send(new CSActivityTarotSelectPool { selectSns = { 103, 201, 202, 301, 302, 303 } }, true));
        Player.Tap("GameButton_Start");
        Player.TapText("Get keys");
        Player.Until(() => Player.Text("GameButton_Flop/Price") == "x3" && !Player.Shows("Window_TarotDrawCard/Lock"));
        Player.Tap("GameButton_Flop");
        Player.CloseRewards();
        GoHome();
    }

    private void GoHome()
    {
        for (var escapes = 0; escapes < 15 && (WindowManager.CurrentWindow > 0 || !Player.IsInCity); escapes++) Player.Escape();
        Assert.True(Player.IsInCity);
    }
}
