namespace Tessaroon.Client.Tests;

public sealed class QuestionTests : ShellTest
{
    private readonly byte[] latePicture = Sprite.FromPixels("Late", 8, 8, new byte[8 * 8 * 4]).EncodePng();
    private int timesLeft;

    public QuestionTests() : base(new MadeUpPlayer())
    {
    }

    public static TheoryData<int, bool> Ways => new()
    {
        { WindowType.Window_TwiceNotarize, false },
        { WindowType.Window_RedTwiceNotarize, false },
        { WindowType.Window_TokTwiceNotarize, false },
        { WindowType.Window_TwiceTokenConfirm, false },
        { WindowType.Window_TwiceTokenConfirm1, false },
        { WindowType.Window_TwiceTokenConfirm1, true },
        { WindowType.Window_BagUseItem2, false },
        { WindowType.Window_BagUseItem2, true },
    };

    /// <summary>Many questions take the place of a window that the cross brings back.</summary>
    [Theory]
    [MemberData(nameof(Ways))]
    public void The_back_key_and_a_tap_beside_a_question_do_what_its_cross_does(int question, bool tapsBeside)
    {
        Open(question, question switch
        {
            WindowType.Window_TwiceNotarize => new Window_TwiceNotarizeScript.Param("Title", "Text", CloseAc: LeaveAndClose),
            WindowType.Window_RedTwiceNotarize => new Window_RedTwiceNotarizeScript.Param("Title", "Text", NoAc: Leave),
            WindowType.Window_TokTwiceNotarize => new Window_TokTwiceNotarizeScript.Param(CloseAc: Leave),
            WindowType.Window_TwiceTokenConfirm => new Window_TwiceTokenConfirmScript.Param(Leave),
            WindowType.Window_TwiceTokenConfirm1 => new Window_TwiceTokenConfirm1Script.Param("Title", "Text", Leave),
            _ => new Window_BagUseItem2Script.Param(LeaveAndClose),
        });

        if (tapsBeside) WindowManager.Navigator.OnModalClick();
        else WindowManager.HidePopWindow();

        Assert.Equal((1, false), (timesLeft, WindowManager.IsOpen(question)));

        void Leave() => timesLeft++;
        void LeaveAndClose()
        {
            Leave();
            WindowManager.HideWindow(question);
        }
    }

    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.3f)]
    public void A_question_about_gems_is_not_answered_by_going_on_tapping(float pause)
    {
        var paid = 0;
        var question = new Window_TwiceTokenConfirm1Script.Param(Action_Confirm: () => paid++);
        var yes = YesOf(question);

        var opener = new SceneObject("Opener", LayerManager.GetLayerContainer(LayerType.WindowLayer)).Add<Image>();
        opener.Transform.WorldPosition = yes.Transform.WorldPosition;
        opener.SceneObject.Add<Button>().Clicked += () => WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirm1, question);
        for (var tap = 0; tap < 20; tap++)
        {
            Hand.Press(Hand.Middle(opener.SceneObject));
            Host.StepSeconds(0.25f);
            Hand.Release();
            Host.StepSeconds(pause);
        }

        Assert.Equal((true, 0), (WindowManager.IsOpen(WindowType.Window_TwiceTokenConfirm1), paid));
        Host.StepSeconds(1);
        Hand.Tap(yes);
        Assert.Equal(1, paid);
    }

    /// <summary>On a weak machine, which waits for pictures and takes the taps meanwhile.</summary>
    [Fact]
    public void A_question_about_gems_that_has_not_been_seen_yet_cannot_be_answered()
    {
        var paid = 0;
        var question = new Window_TwiceTokenConfirm1Script.Param(Action_Confirm: () => paid++);
        var yes = YesOf(question);

        using var store = new SlowStore();
        for (var i = 0; i < 9; i++)
        {
            var image = new SceneObject("Late", LayerManager.GetLayerContainer(LayerType.TipLayer)).Add<Image>();
            image.Sprite = Sprite.FromEncoded($"Late {i}", latePicture);
        }

        WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirm1, question);
        for (var isSeen = false; !isSeen; isSeen = !Atlas.HoldsBack()) Host.Step(0.2f);
        Hand.Tap(yes);
        Assert.Equal(0, paid);
        Host.StepSeconds(1);
        Hand.Tap(yes);
        Assert.Equal(1, paid);
    }

    /// <summary>The button that pays. The question has been open once, so that it comes at once the next time.</summary>
    private SceneObject YesOf(Window_TwiceTokenConfirm1Script.Param question)
    {
        var yes = Open(WindowType.Window_TwiceTokenConfirm1, question).Find("GameButton_Confirm")!;
        WindowManager.HideWindow(WindowType.Window_TwiceTokenConfirm1);
        Host.StepSeconds(1);
        return yes;
    }
}
