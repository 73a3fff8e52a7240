namespace Tessaroon.Game.Tests;

public sealed class HeroTests : GameTest
{
    private const int Farm = 3;
    private const string Card = "GameButton_HeroInfo";

    [Fact]
    public void A_new_hero_goes_from_the_badge_through_the_list_to_his_window_and_is_new_no_more()
    {
        Player.Command($"hero me {HeroIds.Brunna} 14 1");
        Assert.True(Player.Shows("Dock/Hero/RedDot"));

        OpenHero("Brunna");
        Assert.True(Player.Sees("Blacksmith, never cold"));
        Assert.Equal("140", Player.Text("Image_Attack"));
        Player.Tap("Image_Attack");
        Assert.True(Player.Sees(Player.Words("ui_tips_content_Attack")));
        TipManager.HideAllTips();

        Player.Drag("special_skill_pageview/Pager", new(-600, 0));
        Player.Wait(1);
        Assert.Equal(1, Player.Window(WindowType.WINDOW_HEROINFO).GetBelow<SpecialSkillInfo>()!.mPageIndex);
        Player.Escape();
        Player.Escape();
        Assert.False(Player.Shows("Dock/Hero/RedDot"));

        Player.LogInAgain();
        Assert.Equal(4, HeroModel.Instance.Length);
        Assert.False(Player.Shows("Dock/Hero/RedDot"));
    }

    [Fact]
    public void A_lock_outlasts_a_restart_a_lost_connection_and_a_log_out_and_holds_for_no_other_player()
    {
        OpenHero("Pippa");
        Player.Tap("GameButton_UnLock");
        Assert.True(Player.Shows("GameButton_Lock"));

        Player.RestartGame();
        Assert.Equal([2], Locked());
        Player.Do(NetConnectManager.Instance.UnConnectTip);
        Player.ConfirmDialog();
        Player.AwaitCity();
        Assert.Equal([2], Locked());

        Player.SwitchAccount("Alma");
        Assert.Empty(Locked());
        Player.SwitchAccount();
        Assert.Equal([2], Locked());

        static IEnumerable<long> Locked() => HeroModel.Instance.All.Where(hero => hero.IsLock).Select(hero => hero.ID);
    }

    [Fact]
    public void The_back_key_leaves_the_enlarged_view_first_and_a_held_finger_leaves_a_trail_there()
    {
        OpenHero("Basko");
        Player.Tap("GameButton_Magnify");
        Player.Hold("Stage/Touch", 0.3f);
        Assert.NotEmpty(Player.Find("Stage/Touch").GetBelow<ParticleEmitter>()!.Particles.ToArray());

        Player.Escape();
        Assert.True(Player.IsOpen(WindowType.WINDOW_HEROINFO));
        Player.Escape();
        Assert.False(Player.IsOpen(WindowType.WINDOW_HEROINFO));
    }

    [Fact]
    public void The_chosen_order_is_kept_for_the_next_visit()
    {
        Player.Tap("Dock/Hero");
        Player.Tap("Orders/Opener");
        Player.TapText("Element");
        Player.RestartGame();
        Player.Tap("Dock/Hero");

        var cards = Player.Window(WindowType.WINDOW_HEROLIST).GetAllBelow<HeroCard>();
        Assert.Equal([HeroIds.Basko, HeroIds.Maud, HeroIds.Pippa], cards.Select(card => card.Sn));
    }

    [Fact]
    public void A_hero_who_is_put_in_charge_raises_the_farm_s_yield_as_promised_until_he_is_relieved()
    {
        var farm = HomeModel.Instance.GetBuildingByBId(Farm)!;
        Player.Tap("Appointment/NoAppointmentImage");
        Player.Tap(Card, beside: "Basko");
        Assert.True(Player.Await<SCAppointHero>().result);
        Assert.Equal("Bread per hour: 66 (+10%)", Player.Text("Post/Gain"));

        var before = farm.collected;
        Player.Skip(TimeSpan.FromHours(2));
        Player.Until(() => HomeModel.Instance.GetBuildingByBId(Farm)!.collected >= before + 132);
        Assert.InRange(HomeModel.Instance.GetBuildingByBId(Farm)!.collected, before + 132, before + 134);

        Player.TapDisabled("Grid/GameButton_HeroInfo", beside: "Basko");
        Assert.Empty(Player.Tips);
        Player.Command("put me 1009 701");
        var mine = HomeModel.Instance.GetBuildingByGId(1009)!.buildingId;
        Player.Open(WindowType.Window_HeroAppointTrainNFT, new Window_HeroAppointTrainNFT.Param(mine, OpenHeroInfoType.FromAppointMine));
        Player.TapDisabled("Grid/GameButton_HeroInfo", beside: "Basko");
        Assert.Equal(["Basko Tomm is in charge already: Farm."], Player.Tips);

        Player.Open(WindowType.Window_HeroAppointTrainNFT, new Window_HeroAppointTrainNFT.Param(Farm, OpenHeroInfoType.FromAppointFarm));
        Player.Tap("Leader/GameButton_Down");
        Assert.Equal("Bread per hour: 60", Player.Text("Post/Gain"));
    }

    [Fact]
    public void A_guest_is_seen_off_for_zest_once_he_is_awake()
    {
        Player.Command($"sleeper me {SleepwalkerIds.Snuffle}");
        Player.Tap("Dock/Hero");
        Player.Tap("Tabs/Guests");
        Player.AwaitText("Snuffle");
        Assert.False(Player.Shows("SeeOff"));

        Player.Skip(TimeSpan.FromHours(25));
        Player.Tap("SeeOff");

        Assert.Equal(["Slept well, and left 2 zest."], Player.Tips);
        Assert.Equal(2, PlayerModel.Instance.GetTokForInt(ResourceIds.Zest));
        Assert.True(Player.Shows("GuestPage/Empty"));
    }

    [Fact]
    public void The_countdown_over_the_Snooze_House_goes_when_a_better_one_wakes_its_last_guest()
    {
        Player.Command("put me 1001 105", "put me 1008 2002", $"sleeper me {SleepwalkerIds.Snuffle}");
        var house = HomeModel.Instance.GetBuildingByGId(1008)!.buildingId;
        Player.Skip(TimeSpan.FromHours(21.5));
        Assert.True(BuildingTipModel.Instance.IsBusyFunction(house));

        Player.Do(() => HomeModel.Instance.UpgradeAtOnce(house));
        Player.Wait(1);
        Assert.False(BuildingTipModel.Instance.IsBusyFunction(house));
    }

    /// <summary>A figure that changes cells is made anew, and blinks.</summary>
    [Fact]
    public void The_other_guests_keep_their_cells_when_one_is_seen_off()
    {
        Player.Command($"sleeper me {SleepwalkerIds.Snuffle}", $"sleeper me {SleepwalkerIds.Purr}");
        Player.Skip(TimeSpan.FromHours(25));
        Player.Tap("Dock/Hero");
        Player.Tap("Tabs/Guests");
        Player.AwaitText("Snuffle");
        var cells = Player.Window(WindowType.WINDOW_HEROLIST).GetAllBelow<GuestCell>();
        Player.Tap(cells[0].SceneObject);
        Assert.Equal([false, true], cells.Select(cell => cell.SceneObject.Active));
    }

    private void OpenHero(string name)
    {
        Player.Tap("Dock/Hero");
        Player.Tap(Card, beside: name);
        Player.Window(WindowType.WINDOW_HEROINFO);
    }
}
