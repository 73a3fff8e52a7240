/*
 * Checks what server messages about a player do to the client's models, from login through updates
 * to the end of the session. The constructor logs in a made-up player, Update sends one partial
 * record through the account handler, and State writes the player's settable values as name=value
 * facts. Comparing two such snapshots shows both the wanted change and an unwanted one elsewhere.
 * Further tests cover the order and arguments of events and records that are partly or wholly
 * unusable.
 */
namespace Tessaroon.Client.Tests;

public sealed class PlayerUpdateTests : PlayerTest
{
    /// <summary>
    /// Beyond the range of an int, so an amount that is narrowed on its way shows up as a wrong
    /// number.
    /// </summary>
    private const long Huge = 5_000_000_000;

    public PlayerUpdateTests() => new MadeUpPlayer().LogIn();

    /// <summary>
    /// Each row gives a field of the record, its new value and the facts that must then differ, in
    /// ordinal order. A sent 0 is a real value, as food shows, not a missing one. An energy time of
    /// -1 is stored as 0, and the VIP times arrive in milliseconds and are kept in whole seconds,
    /// so 7999 becomes 7. Some fields move derived values too: a level of 13 also changes the
    /// maxima for experience, bags and energy.
    /// </summary>
    public static TheoryData<string, object, string> Fields => new()
    {
        { "food", Huge, "Food=5000000000" },
        { "food", 0L, "Food=0" },
        { "iron", Huge, "Mineral=5000000000" },
        { "recruit", Huge, "PeopleNum=5000000000" },
        { "diamond", 1L << 32, "Gem=4294967296" },
        { "ore", Huge, "Ore=5000000000" },
        { "serum", Huge, "Serum=5000000000" },
        { "exp", 70, "Exp=70" },
        { "pveEnergy", 7, "PveEnergy=7" },
        { "raidEnergy", 7, "RaidEnergy=7" },
        { "bossEnergy", 7, "BossEnergy=7" },
        { "babelEnergy", 7, "BTEnergy=7" },
        { "qorb", "1234567890123456789", "Qorb=1234567890123456789" },
        { "addPveEnergyTime", -1L, "Last_PveEnergy_Time=0" },
        { "addRaidEnergyTime", 7L, "Last_RaidEnergy_Time=7" },
        { "addBossEnergyTime", 7L, "Last_BossEnergy_Time=7" },
        { "addBabelEnergyTime", 7L, "Last_BTEnergy_Time=7" },
        { "name", "Ada", "Name=Ada" },
        { "imageId", "ada.png", "ImageId=ada.png" },
        { "medal", 7, "MedalNum=7" },
        { "defendTeamId", 2, "DefendTeamId=2" },
        { "buyHeroBagAmount", 2, "BuyHeroBagAmount=2 MaxHeroBagNum=94" },
        { "freeCnTimes", 1, "FreeCnTimes=1" },
        { "vipExpireTime", 1_900_000_000_999, "VipExpireTime=1900000000" },
        { "lastVipRewardTime", 7999L, "LastVipRewardTime=7" },
        { "vipSn", 3, "VipSn=3" },
        { "avatarInfo", 102L << 32, "AvatarInfo=438086664192" },
        { "totalPay", 100L, "totalCost=100" },
        { "email", "ada@example.org", "UserEmail=ada@example.org" },
        { "accountAddress", "0x1", "AccountAddress=0x1" },
        { "level", 13, "IsLevelUp=True Level=13 MaxExp=325 MaxExpBagNum=86 MaxHeroBagNum=86 Max_PveEnergy=53" },
    };

    [Theory]
    [MemberData(nameof(Fields))]
    public void A_field_of_an_update_changes_what_it_stands_for_and_nothing_else(string field, object value, string changes)
    {
        var before = State();
        var human = new DHuman();
        // Only this field is set, so the others must be taken as not sent and leave their values
        // alone.
        typeof(DHuman).GetProperty(field)!.SetValue(human, value);
        Update(human);
        // Except keeps the facts that are new since the first snapshot, and sorting makes the text
        // independent of the order in which reflection lists properties.
        Assert.Equal(changes, string.Join(' ', State().Except(before).Order(StringComparer.Ordinal)));
    }

    /// <summary>
    /// Food and diamond raise one refresh each, and the event for the whole record comes after
    /// both.
    /// </summary>
    [Fact]
    public void Each_amount_is_announced_before_the_update_as_a_whole() => Assert.Equal(
        [ApplicationCMD.REFRESH_TOKEN, ApplicationCMD.REFRESH_TOKEN, ApplicationCMD.SCHumanUpdate],
        EventsOf(() => Update(new() { food = 1, diamond = 2 }), ApplicationCMD.REFRESH_TOKEN, ApplicationCMD.SCHumanUpdate));

    [Fact]
    public void A_new_vip_is_announced_as_not_having_been_one()
    {
        // The expiry lies a minute ahead in milliseconds. The event carries the state before the
        // purchase, hence False, while the player already counts as a VIP afterwards.
        var heard = EventsOf(() => Update(new() { vipExpireTime = MadeUpPlayer.Now + 60_000 }), ApplicationCMD.VIPBUYSUCCESS);
        Assert.Equal([$"{ApplicationCMD.VIPBUYSUCCESS}=False"], heard);
        Assert.True(Player.IsVip);
    }

    [Fact]
    public void A_balance_that_is_no_number_spoils_only_itself()
    {
        Update(new() { qorb = "lots", name = "Ada" });
        // The unreadable balance becomes zero and is logged, and the name in the same record must
        // still get through.
        Assert.Equal((BigInteger.Zero, "Ada"), (Player.Qorb, Player.Name));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_level_beyond_the_table_goes_on_with_the_last_row()
    {
        Update(new() { level = 999 });
        // The level is kept as sent; only the lookup of the experience needed falls back to the
        // last row.
        Assert.Equal((999, ConfHuman.array[^1].exp), (Player.Level, Player.NextMaxExp));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_record_update_adds_to_the_avatars_and_a_record_load_replaces_them()
    {
        var handler = new SCAccountHandler();
        handler.OnSCHumanRecordInit(new() { humanRecord = new() { raidWins = 4, buyAvatar = { Avatar(5), Avatar(7) } } });
        // Avatar 5 is already owned and must not trouble the merge. The update does not set
        // raidWins, so the 4 from the load has to stay.
        handler.OnSCHumanRecordUpdate(new() { humanRecord = new() { bindWalletReward = true, buyAvatar = { Avatar(3), Avatar(5) } } });
        Assert.Equal([3, 5, 7], Owned());
        Assert.Equal((4, true), (Player.RaidWins, Player.bindWalletReward));

        handler.OnSCHumanRecordInit(new() { humanRecord = new() { buyAvatar = { Avatar(1) } } });
        Assert.Equal([1], Owned());

        static DBuyAvatar Avatar(int sn) => new() { avatarSn = sn };
        // Probes ids 0 to 8 only, so the avatars used in this test must stay below 9.
        static IEnumerable<int> Owned() => Enumerable.Range(0, 9).Where(PlayerAvatarModel.Instance.IsAcatarOwned);
    }

    /// <summary>
    /// Each row has one defect: missing settings with a good balance, or settings with an
    /// unreadable balance. Either alone must refuse the login.
    /// </summary>
    [Theory]
    [InlineData(false, "1")]
    [InlineData(true, "lots")]
    public void An_unusable_login_record_changes_nothing(bool hasSettings, string qorb)
    {
        var before = State();
        var human = new DHuman { id = 7, level = 2, qorb = qorb, settings = hasSettings ? new() : null };
        Assert.False(PlayerInfoModel.Instance.InitFromLoginData(human));
        // Id and level in the record are usable, so equal snapshots show that nothing was written
        // before the refusal.
        Assert.Equal(before, State());
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void An_account_without_a_language_keeps_that_of_the_device()
    {
        // Set before the second login, so that a login which overwrote the device's language would
        // show.
        Player.SetLanguageSetting("de");
        new MadeUpPlayer().LogIn();
        Assert.Equal("de", Settings.GetText(PlayerModel.LanguageKey));
    }

    [Fact]
    public void The_end_of_the_session_leaves_only_what_the_device_and_the_next_connection_need()
    {
        // The session is filled with values first, since a reset of fields that are already empty
        // would prove nothing.
        new MadeUpPlayer { Bag = { [4001] = 2 } }.LogIn(human => human.avatarInfo = 1);
        Player.FBName = "Ada";
        SCCommonHandler.IsSCInit = true;
        Player.SetLobbyToken("ticket");
        ApplicationModel.Instance.SetSwitch([new() { switchKey = "support_close", switchValue = "1" }]);
        Session.End();

        // Facts that are empty, zero or False count as cleared. What remains must be the list
        // below, so a new player property that survives the session makes this test fail until it
        // is reset or listed.
        var left = State().Where(fact => fact.Split('=')[1] is not ("" or "0" or "False")).Order(StringComparer.Ordinal);
        Assert.Equal(["DefendTeamId=1", "LanguageSetting=English", "PlayerShrotId=100042", "SoundSetting=True", "lobbyToken=ticket"], left);
        Assert.False(ItemModel.Instance.HasItemData(4001) || ApplicationModel.Instance.IsSwitchDataBack() || SCCommonHandler.IsSCInit);
    }

    private static void Update(DHuman human) => SCAccountHandler.OnSCHumanUpdate(new() { human = human });

    /// <summary>
    /// Only settable properties with a value type or string are taken, as these can be compared as
    /// text. The last two facts live in other models but are fed by the same record.
    /// </summary>
    private static List<string> State() =>
    [
        .. from property in typeof(PlayerModel).GetProperties()
           where property.CanWrite && (property.PropertyType.IsValueType || property.PropertyType == typeof(string))
           select $"{property.Name}={property.GetValue(Player)}",
        $"AvatarInfo={PlayerAvatarModel.Instance.AvatarInfo}",
        $"DefendTeamId={EditTeamNewModel.Instance.DefendTeamId}",
    ];
}
