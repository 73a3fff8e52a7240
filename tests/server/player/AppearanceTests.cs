namespace Tessaroon.Server.Tests;

public sealed class AppearanceTests : ServerTest
{
    [Theory]
    [InlineData("  Juno   Bell ", NameFault.None, "Juno Bell")]
    [InlineData("Fourteen_signs", NameFault.None, "Fourteen_signs")]
    [InlineData("Jörg", NameFault.None, "Jörg")]
    [InlineData("Brötchenhelfer", NameFault.None, "Brötchenhelfer")]
    [InlineData("", NameFault.TooShort, "ada")]
    [InlineData("    ", NameFault.TooShort, "ada")]
    [InlineData("ö", NameFault.TooShort, "ada")]
    [InlineData("Fifteen___signs", NameFault.TooLong, "ada")]
    [InlineData("öööööööö", NameFault.TooLong, "ada")]
    [InlineData("An IDIOT", NameFault.Filtered, "ada")]
    [InlineData("<b>Juno", NameFault.ForbiddenSign, "ada")]
    [InlineData("Crumb*", NameFault.ForbiddenSign, "ada")]
    [InlineData("toastmaster", NameFault.Taken, "ada")]
    [InlineData("Ju\u202Eno", NameFault.ForbiddenSign, "ada")]
    [InlineData("Juno\u3164", NameFault.ForbiddenSign, "ada")]
    [InlineData("\uFFA0\uFFA0\uFFA0", NameFault.ForbiddenSign, "ada")]
    [InlineData("\uFE0F\uFE0F\uFE0F", NameFault.ForbiddenSign, "ada")]
    [InlineData("한글 नाम", NameFault.None, "한글 नाम")]
    [InlineData("Zo\u0323\u0302\u0301e", NameFault.None, "Zo\u0323\u0302\u0301e")]
    [InlineData("Zo\u0301\u0301\u0301\u0301e", NameFault.ForbiddenSign, "ada")]
    public void A_name_is_kept_only_if_it_follows_the_rules(string name, NameFault fault, string kept)
    {
        var answer = Ask<SCChangeName>(new CSChangeName { name = name });

        Assert.Equal((fault == NameFault.None, fault), (answer.result, (NameFault)answer.errorCode));
        Assert.Equal(kept, LogInAgain().Human.name);
    }

    [Theory]
    [InlineData(AvatarParts.SamePicture, ShopIds.VipBackground, 0)]
    [InlineData(AvatarParts.SamePicture, 102, ShopIds.SeasonPin)]
    [InlineData(AvatarParts.SamePicture, 301, 0)]
    [InlineData(202, 999, 0)]
    [InlineData(101, 102, 0)]
    public void What_the_player_does_not_own_or_is_of_another_kind_changes_nothing(int picture, int frame, int pin)
    {
        var answer = Ask<SCChangeAvatar>(new CSChangeAvatar { avatarSn = picture, avatarInfo = AvatarParts.Pack(frame, pin) });

        Assert.False(answer.result);
        var again = LogInAgain().Human;
        Assert.Equal((Ada.Human.avatarInfo, Ada.Human.imageId), (again.avatarInfo, again.imageId));
    }

    [Fact]
    public void A_sub_account_renames_itself_only_with_that_authority()
    {
        Server.Command("sub ada 10003");
        LogInAgain();
        Assert.False(Ask<SCChangeName>(new CSChangeName { name = "Juno" }).result);

        Server.Command($"sub ada {PlayerAuthority.NICKNAME_AVATAR_CHANGE}");
        Assert.True(Ask<SCChangeName>(new CSChangeName { name = "Juno" }).result);
    }

    [Fact]
    public void The_gems_for_a_link_are_paid_once()
    {
        Ada.Send(new CSObtainFacebookReward());
        Ada.Send(new CSObtainFacebookReward());

        Assert.Equal([true, false], Ada.Drain().OfType<SCObtainFacebookReward>().Select(answer => answer.result));
        Assert.Equal(Ada.Human.diamond + 50, LogInAgain().Human.diamond);
    }

    [Theory]
    [InlineData(true, 26, "give gems 7", 7)]
    [InlineData(true, 25, "1", 80)]
    [InlineData(false, 26, "give gems 7", 0)]
    public void Only_the_games_own_server_obeys_the_console(bool isOwn, int command, string words, int gained)
    {
        using var asked = new TestServer(options => options with { ObeysPlayers = isOwn });
        var ada = asked.LogIn();
        ada.Ask(new CSGmCmd { operateType = command, msgParams = { words } });

        Assert.Equal(ada.Human.diamond + gained, asked.LogIn().Human.diamond);
    }

    [Fact]
    public void Who_asks_the_console_to_be_kicked_is_kicked()
    {
        using var asked = new TestServer(options => options with { ObeysPlayers = true });
        var ada = asked.LogIn();
        ada.Send(new CSGmCmd { operateType = 26, msgParams = { "kick -12" } });

        Assert.Equal(-12, ada.Until<SCKickPlayer>().OfType<SCKickPlayer>().Single().resultCode);
        asked.Reconnect(ada, accepted: false);
    }
}
