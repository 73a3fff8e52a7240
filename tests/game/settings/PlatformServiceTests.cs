namespace Tessaroon.Game.Tests;

public sealed class PlatformServiceTests : GameTest
{
    private static WalletManager Wallet => WalletManager.Existing!;

    [Fact]
    public void Leaving_a_city_at_work_plans_one_notification_for_each_kind_and_coming_back_withdraws_them()
    {
        Player.Command("grow me");
        var sdk = new RecordedSdk();
        var city = HomeModel.Instance;
        var forge = city.GetBuildings(eBuildingType.Forge)[0];
        BuildingTipModel.Instance.SetFunctionTime(forge.buildingId, 10, 90, 100, "", null);
        var farms = city.GetBuildings().Where(each => each.buildingType is eBuildingType.Farm or eBuildingType.AdvancedFarm).ToList();
        farms.ForEach(farm => farm.SetResource(0));

        AppEngine.Instance.OnAppPause(true);
        Assert.Equal((int)farms.Max(farm => farm.ResourceFullRemainTime), sdk.Pushes[2001]);
        Assert.Equal(90, sdk.Pushes[3002]);
        Assert.DoesNotContain(3001, sdk.Pushes.Keys);
        AppEngine.Instance.OnAppPause(false);
        Assert.Empty(sdk.Pushes);

        PlayerModel.Instance.SetPushSetting(false);
        AppEngine.Instance.OnAppPause(true);
        Assert.Empty(sdk.Pushes);
        AppEngine.Instance.OnAppPause(false);
    }

    [Fact]
    public void The_debug_panel_lists_what_the_stand_in_was_asked_to_show()
    {
        Player.Strike(Key.F4);
        Player.Type("Notifications");
        Player.Strike(Key.Enter);
        Player.TapText("Plan them now");
        Player.AwaitText("The farms are full.");
    }

    [Fact]
    public void Events_carry_their_fields_as_texts_and_in_order()
    {
        var sdk = new RecordedSdk();
        DataCollectionManager.Instance.BuildingUpgradeDataCollection(4, 5);
        DataCollectionManager.Instance.TaskDataCollection(60201, "17");
        DataCollectionManager.Instance.TaskDataCollection(1, "17");

        Assert.Equal(["""{"castlePrimitiveLevel":"4","castleChangedLevel":"5"}""", """{"collectMissionId":"17"}"""], sdk.Events.Select(each => each.Payload));
    }

    [Fact]
    public void The_wallet_obeys_its_page_and_goes_on_renewing_after_a_reload()
    {
        List<object?> markets = [];
        NotificationManager.Instance.Add(ApplicationCMD.WALLET_TO_MARKET, markets.Add, Player.Host);
        Player.Do(WalletManager.Open);
        Player.TapText("Renew the access");
        Player.Until(() => Wallet.View!.Scripts.Count == 1);
        Assert.Equal($"window.refreshToken('{SDKManager.Instance.webParam[4..]}')", Wallet.View!.Scripts[0]);

        Player.Do(() => Wallet.View.Follow("olbriskwebview://gomarket"));
        Assert.True(Wallet.View.IsShown);
        Player.Do(() => Wallet.View.Follow("olbriskwebview://gomarket?tab=heroes"));
        Assert.False(Wallet.View.IsShown);
        Assert.Equal(["heroes"], markets);

        Player.Do(() => Wallet.View.Follow("olbriskwebview://reopenwallet"));
        Player.AwaitText("Back to the game");
        Assert.Empty(Wallet.View.Scripts);
        Player.Wait(WalletManager.FirstRefresh);
        Assert.Single(Wallet.View.Scripts);

        Player.LogInAgain();
        Assert.False(Player.Sees("Back to the game"));
    }

    [Fact]
    public void A_page_of_another_site_gets_no_parameter_and_is_not_obeyed()
    {
        Player.Do(WalletManager.Open);
        Player.AwaitText("Back to the game");
        GlobalConstants.GameWalletUrl = "https://wallet.example";

        Player.Do(SDKManager.Instance.SdkRequestWebUrl);
        Player.TapText("Back to the game");
        Assert.Equal((0, true), (Wallet.View!.Scripts.Count, Wallet.View.IsShown));
    }

    [Fact]
    public void The_second_way_to_the_client_settings_leads_into_the_city_too()
    {
        var id = Player.Id;
        Settings.Set(GlobalConstants.HttpMethod, 1);
        Player.LogInAgain();
        Assert.Equal(id, PlayerModel.Instance.ID);
    }
}
