namespace Tessaroon.Client.Tests;

public class DialogTests : PopUpTest
{
    [Theory]
    [InlineData(false, false, false, false)]
    [InlineData(false, true, true, true)]
    [InlineData(true, false, false, true)]
    [InlineData(true, true, true, true)]
    public void A_dialog_is_left_only_in_the_ways_that_it_allows(bool fromServer, bool isClose, bool byTapBeside, bool byCloseOrBack)
    {
        Assert.Equal(byTapBeside, IsLeftBy(_ => Hand.Tap(new Vector2(20, 20))));
        Assert.Equal(byCloseOrBack, IsLeftBy(box => Hand.Tap(box.Find("GameButton_Close")!)));
        Assert.Equal(byCloseOrBack, IsLeftBy(_ => Hand.Strike(Key.Escape)));
        Assert.False(IsLeftBy(box => Hand.Tap(box.Find("Image/Text_Info")!)));
        Assert.False(IsLeftBy(box => Hand.Tap(box.Find("GameButton_Notarize")!)));

        bool IsLeftBy(Action<SceneObject> act)
        {
            if (fromServer) Tips.SystemDialog("Title", "Text", "OK", null, isClose);
            else Tips.Dialog("Title", "Text", "OK", null, isClose);
            Host.StepSeconds(0.4f);
            var box = Stage.FindAll<DialogBox>().Single().SceneObject;
            act(box);
            return !box.Active;
        }
    }

    [Fact]
    public void A_price_in_gems_parts_its_thousands_as_the_language_does()
    {
        PlayerModel.Instance.SetLanguageSetting("de");

        var question = Open(WindowType.Window_TwiceTokenConfirm, new Window_TwiceTokenConfirmScript.Param(NeedGemNum: 12_400));

        Assert.Contains("12400", Words(question));
    }

    [Fact]
    public void The_back_key_leaves_a_hard_stop_the_network_signs_and_the_window_behind_alone()
    {
        Open(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param());
        Tips.Dialog("reconnect_title_network", null, "OK", Tips.HideDialog, isClose: false);
        Tips.WaitTips();
        Tips.WifiTips();
        Host.StepSeconds(0.4f);

        Hand.Strike(Key.Escape);

        Assert.All([TipsType.WaitTips, TipsType.WifiTips], id => Assert.NotNull(Tips.Shown(id)));
        Assert.True(WindowManager.IsOpen(WindowType.Window_TwiceNotarize));
        Assert.Equal("|Connection lost|OK", Words(Tips.Shown(TipsType.Dialog)));
        Hand.Tap(Tips.Shown(TipsType.Dialog)!.Find("GameButton_Notarize")!);
        Assert.Null(Tips.Shown(TipsType.Dialog));
    }

    [Theory]
    [InlineData(0, "GameButton_Cancel GameButton_Notarize")]
    [InlineData(1, "GameButtonBlue_Cancel GameButton_Notarize")]
    [InlineData(2, "GameButton_Notarize GameButton_Cancel")]
    [InlineData(3, "GameButton_OK")]
    [InlineData(7, "")]
    public void The_general_confirmation_has_the_buttons_of_its_latest_question(int type, string leftToRight)
    {
        Open(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(OpenType: OpenTwiceNotarizeType.TwoButton_Ok_Cancel));

        var box = Open(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(OpenType: (OpenTwiceNotarizeType)type));

        var buttons = box.GetAllBelow<GameButton>().OrderBy(button => button.Transform.LocalPosition.X).Select(button => button.Name);
        Assert.Equal($"{leftToRight} GameButton_Close".Trim(), string.Join(' ', buttons));
    }

    [Theory]
    [InlineData(false, "Blue")]
    [InlineData(true, "Red")]
    public void Only_a_cancel_that_gives_something_up_is_red(bool givesUp, string colour)
    {
        Action? cancel = givesUp ? () => { } : null;

        var box = Open(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(CancelAc: cancel));

        Assert.Equal(colour, $"{box.Find<Image>("GameButton_Cancel")!.Sprite}");
    }

    [Theory]
    [InlineData(1114, "GameButton_Notarize", "yes", true)]
    [InlineData(1114, "GameButton_Cancel", "no", true)]
    [InlineData(1114, "GameButton_Close", "", false)]
    [InlineData(1210, "GameButton_Notarize", "yes", true)]
    [InlineData(1120, "GameButton_Notarize", "yes", true)]
    [InlineData(1120, "GameButton_Close", "", false)]
    [InlineData(1127, "GameButton_Yes", "yes", false)]
    [InlineData(1127, "GameButton_Close", "no", false)]
    [InlineData(1117, "GameButton_Notarize", "yes", true)]
    [InlineData(1117, "GameButton_Close", "no", false)]
    [InlineData(1118, "GameButton_Confirm", "yes", false)]
    [InlineData(3108, "Rect_Top/GameButton_Close", "no", false)]
    public void A_button_gives_its_answer_also_above_a_modal_window(int id, string button, string answer, bool staysOpen)
    {
        var heard = "";
        Action yes = () => heard += "yes", no = () => heard += "no";
        WindowManager.RegistWindow<PlainWindow>(100, "Plain", "Developer/PlainWindow", hasModal: true);
        Open(100, "");
        var box = Open(id, id switch
        {
            1120 => new Window_TwiceNotarize2Script.Param(NotarizeAc: yes, CancelAc: no),
            1127 => new Window_RedTwiceNotarizeScript.Param(YesAc: yes, NoAc: no),
            1117 => new Window_TokTwiceNotarizeScript.Param(NotarizeAc: yes, CloseAc: no, TokenNum: 50),
            1118 => new Window_TwiceTokenConfirmScript.Param(no, yes),
            3108 => new Window_TwiceTokenConfirm1Script.Param(Action_Close: no, Action_Confirm: yes),
            _ => (object)new Window_TwiceNotarizeScript.Param(NotarizeAc: yes, CancelAc: no),
        });

        Hand.Tap(box.Find(button)!);

        Assert.Equal((answer, staysOpen), (heard, WindowManager.IsOpen(id)));
    }

    [Fact]
    public void A_box_grows_with_its_message_up_to_what_the_screen_holds()
    {
        var heights = new[] { 1, 30, 3000, 1 }.Select(words =>
        {
            var message = string.Join(' ', Enumerable.Repeat("Butterbrot", words));
            var box = Open(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param("Title", message));
            Assert.True(IsOnScreen(box.Transform));
            return box.Transform.Height;
        }).ToArray();

        Assert.True(heights[0] < heights[1] && heights[1] < heights[2]);
        Assert.Equal(heights[0], heights[3], 0.1f);
    }

    [Fact]
    public void A_hero_at_war_is_not_given_up()
    {
        var warning = LanguageManager.Instance.GetLanguageText("alliance_war_chosen_war_hero_txt");
        var given = false;
        var box = Open(WindowType.Window_RedTwiceNotarize, new Window_RedTwiceNotarizeScript.Param("", warning, () => given = true));

        Hand.Tap(box.Find("GameButton_Yes")!);

        Assert.False(given);
        Assert.Single(TakeErrors());
        Assert.Equal(ConfKey.Get("alliance_war_can_not_despiot_test")!.English, Words(Tips.Shown(TipsType.ErrorTips)));
    }

    [Fact]
    public void Too_little_serum_ends_in_a_notice()
    {
        var spent = false;
        var question = new Window_TokTwiceNotarizeScript.Param(NotarizeAc: () => spent = true, TokenNum: 51);
        var box = Open(WindowType.Window_TokTwiceNotarize, question);

        Hand.Tap(box.Find("GameButton_Notarize")!);
        Await(WindowType.Window_TwiceNotarize);

        Assert.False(spent || WindowManager.IsOpen(WindowType.Window_TokTwiceNotarize));
    }

    [Theory]
    [InlineData(100, "#FFFFFFFF")]
    [InlineData(101, "#F65356FF")]
    public void A_price_in_gems_stands_against_the_gems_owned(int price, string colour)
    {
        var box = Open(WindowType.Window_TwiceTokenConfirm, new Window_TwiceTokenConfirmScript.Param(NeedGemNum: price));

        Assert.Equal("100", Words(box.Search("Text_TokenNum")));
        Assert.Equal(colour, $"{box.Search("Text_NeedTokenNum")!.Get<Text>()!.Colour}");
    }
}
