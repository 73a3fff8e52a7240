namespace Tessaroon.Game.Tests;

public sealed class SettingsTests : GameTest
{
    private static PlayerModel Model => PlayerModel.Instance;

    [Fact]
    public void Switches_language_and_colours_act_at_once_and_come_back_from_the_server()
    {
        Player.Tap("Gear/Button");
        Player.Tap("GameButton_Music");
        Player.Tap("GameButton_Push");
        Player.Tap("GameButton_Colorblindness");
        Player.Tap("GameButton_Select");
        Player.Tap("Window_ColorBlindness/gameButton_OK");
        Player.Tap("GameButton_Language");
        Player.TapText("Deutsch");
        Player.AwaitText("Geräusche");
        Assert.Equal("Farbhilfe|An", Player.Text("GameButton_Colorblindness"));

        Player.SwitchAccount("Alma");
        Assert.Equal((true, true, false), (Model.MusicSetting, Model.PushSetting, Model.ColorBlindnessSetting));
        Assert.Equal("English", Model.LanguageSetting);
        Player.SwitchAccount();
        Assert.Equal((false, true, false), (Model.MusicSetting, Model.SoundSetting, Model.PushSetting));
        Assert.Equal((true, "German"), (Model.ColorBlindnessSetting, Model.LanguageSetting));
    }

    [Fact]
    public void What_is_switched_while_the_line_is_down_stays_so()
    {
        Player.Tap("Gear/Button");
        Player.GameLine.IsDown = true;
        Player.Server.Command($"drop {Player.Id}");
        Player.Until(() => !NetManager.Instance.IsConnected);
        Player.Tap("GameButton_Music");
        Player.Tap("GameButton_Colorblindness");
        Player.Tap("GameButton_Select");
        Player.Tap("Window_ColorBlindness/gameButton_OK");

        Player.GameLine.IsDown = false;
        Player.Await<SCAccountReconnectResult>();
        Player.RestartGame();
        Assert.Equal((false, true, true), (Model.MusicSetting, Model.SoundSetting, Model.ColorBlindnessSetting));
    }

    [Fact]
    public void Picture_frame_and_pin_are_sent_when_the_drawer_is_left_and_stay()
    {
        Player.Tap("Portrait/Button");
        Player.Tap("Rect_Info/GameButton_Change");
        Player.Tap(Cell(303));
        Player.TapText("Background");
        Player.Tap(Cell(107));
        Player.TapText("Portrait");
        Player.Tap(Cell(203));
        Assert.Empty(Player.Sent.OfType<CSChangeAvatar>());

        Player.TapText("Done");
        Player.Until(() => !Player.IsOpen(WindowType.Window_SetHead));
        Player.RestartGame();
        Assert.Equal(AvatarParts.Pack(107, 303), PlayerAvatarModel.Instance.AvatarInfo);
        Assert.EndsWith("/203.png", Model.ImageId);

        var rings = ConfHeadPhoto.array.Where(row => row.type == AvatarParts.Frame).Select(row => CommonUtil.HeadRing(row.sn)).ToList();
        Assert.Equal(rings.Count, rings.Distinct().Count());
        Assert.Same(CommonUtil.HeadRing(107), Stage.FindAll<PlayerPlate>().Single().Ring.Sprite);
    }

    [Fact]
    public void The_way_to_more_frames_leads_through_the_shop_if_it_has_any_and_back_into_the_drawer()
    {
        Player.Tap("Portrait/Button");
        Player.Tap("Rect_Info/GameButton_Change");
        Assert.False(Player.Sees("More"));
        Player.Escape();

        Player.Command("""send me SCAvatarGiftUpdate {"gifts":[{"sn":1,"stall":1,"goodsSn":152}]}""");
        Player.Tap("Rect_Info/GameButton_Change");
        Player.TapText("More");
        Player.Window(WindowType.Window_Shop);
        Player.Escape();

        Player.Window(WindowType.Window_SetHead);
        Player.Tap(Cell(302));
        Player.Escape();
        Assert.Equal((302, true), (PlayerAvatarModel.Instance.GetAcatarPinId(), Player.IsOpen(WindowType.Window_SetNameAndHead)));
    }

    [Fact]
    public void A_name_that_breaks_a_rule_is_explained_and_stays_in_the_field()
    {
        Player.Tap("Portrait/Button");
        Player.Tap("GameButton_EditName");
        Player.Tap(Cell(202));
        Player.Until(() => Model.ImageId!.EndsWith("/202.png", StringComparison.Ordinal));
        Player.TapText("Change name");
        Player.Type("Juno*");
        Player.TapText("Rename");
        Player.AwaitText("Stars, pointed brackets");
        Player.Escape();
        Assert.Equal("Juno*", Player.Text("InputField_Name"));
        Player.TapText("Rename");
        Player.Tap("Window_TwiceNotarize/GameButton_OK");
        Assert.Equal("Juno*", Player.Text("InputField_Name"));

        Player.Type("Juno");
        Player.TapText("Rename");
        Player.Until(() => !Player.IsOpen(WindowType.Window_ChangeName));
        Assert.Equal("Juno", Player.Text("Image_NameBg/Text_Name"));
        Player.LogInAgain();
        Assert.Equal("Juno", Model.Name);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void In_the_first_naming_the_first_letter_replaces_the_proposed_name(bool tapsField)
    {
        Player.Open(WindowType.Window_SetName);
        Player.Tap(Cell(106));
        if (tapsField) Player.Tap("InputField_Name");
        Player.Type("Juno");
        Player.Tap("GameButton_ConFirm");
        Player.Until(() => !Player.IsOpen(WindowType.Window_SetName));

        Player.LogInAgain();
        Assert.Equal(("Juno", 106), (Model.Name, PlayerAvatarModel.Instance.GetAcatarBgId()));
    }

    [Fact]
    public void A_second_click_in_the_name_places_the_caret()
    {
        Player.Open(WindowType.Window_SetName);
        Player.Tap("InputField_Name");
        Player.Tap("InputField_Name");
        Assert.Equal("", Player.Find("InputField_Name").Get<TextInput>()!.Selection);
    }

    [Fact]
    public void A_gift_code_works_once_and_a_refused_one_stays_in_the_field()
    {
        var gems = Model.Gem;
        Player.Tap("Gear/Button");
        Player.TapText("Support");
        Player.TapText("Gift code");
        Player.Type("breakfas");
        Player.TapText("Unwrap");
        Player.AwaitText("We do not know this code");
        Player.Tap("Window_TwiceNotarize/GameButton_OK");
        Assert.Equal("breakfas", Player.Text("Input_Field_CDKey"));

        Player.Type("breakfast");
        Player.TapText("Unwrap");
        Player.Window(WindowType.Window_SummonBoxGetReward);
        Assert.Equal(2, Player.Ask<SCUseGiftCode>(new CSUseGiftCode { giftcode = "BREAKFAST" }).errorCode);
        Assert.Equal(gems + 20, Model.Gem);
    }

    [Fact]
    public void The_rating_is_asked_for_after_chapter_three_until_it_is_answered()
    {
        Player.Command("grow me", "win me 310");
        Player.LogInAgain();
        Player.Window(WindowType.Window_Rate);
        Player.Escape();
        Assert.Equal(3, Player.Await<SCGameRate>().rateRecord);

        Player.LogInAgain();
        Player.Wait(2);
        Assert.False(Player.IsOpen(WindowType.Window_Rate));
    }

    [Fact]
    public void A_players_build_has_no_way_into_the_test_mode_or_the_console()
    {
        Stage.FindAll<DebugTools>().ForEach(tools => tools.DestroyNow());
        GameConfigManager.Instance.TestPattern = false;
        Player.Tap("Gear/Button");
        Player.TapText("About");
        Player.Tap("Version_Btn", times: 5);
        Player.Do(Window_GmScript.Open);

        Assert.Equal((false, false), (GameConfigManager.Instance.TestPattern, Player.IsOpen(WindowType.Window_Gm)));
    }

    private SceneObject Cell(int sn)
    {
        Player.Wait(0.5f);
        return Stage.FindAll<AvatarCell>().Single(cell => cell.Sn == sn && cell.IsRunning).SceneObject;
    }
}
