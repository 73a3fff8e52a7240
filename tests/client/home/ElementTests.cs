/*
 * Checks how a touch on an element of the city is told apart as click, long press or nothing. Each
 * test puts an element on the window layer, plays a press and what follows on it, and records what
 * the callbacks heard.
 */
namespace Tessaroon.Client.Tests;

public class ElementTests : CityTest
{
    /// <summary>
    /// Without a listener for long presses a click may last until somewhere between 1.4 and 1.6
    /// seconds; with one, 1.3 seconds make a long press and no click. For a click only the end of
    /// the way counts: 5 from the start passes, 12 does not.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0, 0, true, "click")]
    [InlineData(1.3f, 0, 0, true, "long")]
    [InlineData(1.4f, 0, 0, false, "click")]
    [InlineData(1.6f, 0, 0, false, "")]
    [InlineData(0.1f, 60, 5, true, "click")]
    [InlineData(0.1f, 60, 12, true, "")]
    [InlineData(1.3f, 60, 60, true, "")]
    public void Time_and_way_tell_a_click_from_a_long_press(float seconds, float farthest, float end, bool hearsLong, string expected)
    {
        var heard = "";
        var start = new Vector2(540, 960);
        var element = AddElement();
        element.OnClick = _ => heard += "click";
        element.OnLongPress = hearsLong ? _ => heard += "long" : null;

        Hand.Press(start);
        Hand.MoveTo(start + new Vector2(farthest, 0));
        Hand.MoveTo(start + new Vector2(end, 0));
        Host.StepSeconds(seconds);
        Hand.Release();

        Assert.Equal(expected, heard);
    }

    [Fact]
    public void Losing_the_window_focus_under_a_held_finger_is_no_click()
    {
        var clicks = 0;
        AddElement().OnClick = _ => clicks++;

        Hand.Press(new Vector2(540, 960));
        Host.SetFocus(false);
        Host.Step();

        Assert.Equal(0, clicks);
    }

    [Fact]
    public void The_rest_of_a_run_of_taps_is_no_click_even_if_the_finger_slips_and_comes_back()
    {
        var clicks = 0;
        var start = new Vector2(540, 960);
        AddElement().OnClick = _ => clicks++;

        Hand.Tap(start);
        Pointer.EndRun();
        Hand.Press(start);
        // A finger that slips and comes back can still click, so the ended run must outlast the
        // slip to keep the count at 1.
        Hand.MoveTo(start + new Vector2(60, 0));
        Hand.MoveTo(start);
        Hand.Release();

        Assert.Equal(1, clicks);
    }

    private static HomeScreenElement AddElement()
    {
        var layer = LayerManager.GetLayerContainer(LayerType.WindowLayer);
        var element = SceneObjectUtil.AddUi<Image>(layer, 0, 0, 400, 400).SceneObject.Add<HomeScreenElement>();
        element.Transform.Stretch();
        return element;
    }
}
