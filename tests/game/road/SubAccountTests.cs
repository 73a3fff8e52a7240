namespace Tessaroon.Game.Tests;

/// <summary>A sub-account without any authority is told so wherever it taps, and nothing happens.</summary>
public sealed class SubAccountTests : GameTest
{
    private const int FarmPlot = 1004, FreePlot = 1005;

    public SubAccountTests()
    {
        Player.Command("mail me note", "sub me");
        Player.LogInAgain();
    }

    [Fact]
    public void Building_and_upgrading_are_refused_with_a_reason()
    {
        Player.ChooseInRing(FarmPlot, "Btn_Upgrade");
        AssertRefused();

        Player.Open(WindowType.Window_ConstrustList, new Window_ConstrustListScript.Param(eBuildingGrid.Resource, FreePlot));
        Player.TapText("Build", beside: "Iron Mine");
        AssertRefused();
    }

    [Fact]
    public void Chat_letters_and_invitations_are_refused_with_a_reason()
    {
        Player.Tap("Chat/Button");
        Player.Type("Window_Chat/inputField", "Toast?");
        Player.Tap("gameButton_Send");
        AssertRefused();

        Player.Escape();
        Player.Tap("Side/Mail");
        Player.TapText("Lost: one slipper");
        Player.TapText("Delete");
        AssertRefused();

        Player.Escape();
        Player.Tap("Toggle_Invite");
        Player.Tap("GameButton_Invite");
        AssertRefused();

        Player.Tap("Toggle_Code");
        Player.Type("Rect_Code/inputField", "100002");
        Player.Tap("gameButton_Send");
        AssertRefused();
    }

    private void AssertRefused() => Assert.Equal([Player.Words("insufficient_authority")], Player.Tips);
}
