namespace Tessaroon.Client.Tests;

public sealed class QuestionTests : ShellTest
{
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
}
