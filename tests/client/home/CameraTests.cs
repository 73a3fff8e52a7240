/*
 * Drives the city camera by finger, wheel and code, and checks where the map ends up. The
 * constructor opens the city, and xUnit makes a new instance for each test, so each starts from
 * the opening view at scale 1.5. A check right after a gesture sees the map still in motion or
 * overstretched; one after a step of a second or more sees it settled.
 */
namespace Tessaroon.Client.Tests;

public class CameraTests : CityTest
{
    private static readonly Vector2 Middle = new(540, 960);

    public CameraTests() => Open();

    /// <summary>
    /// The reach grows faster than the scale: 1008 is 1.4 times 720, 1107 is 1.5 times 738 and 2160
    /// is 2.4 times 900. Down and up differ, with 480 against 420 per unit of scale at 1.4.
    /// </summary>
    [Theory]
    [InlineData(1.4f, 1008, -672, 588)]
    [InlineData(1.5f, 1107, -738, 645.75f)]
    [InlineData(2.4f, 2160, -1440, 1260)]
    public void The_range_grows_with_the_zoom(float scale, float sideways, float lowest, float highest)
    {
        Camera.SetScale(scale);

        AssertNear(new(-sideways, sideways), Camera.XRange);
        AssertNear(new(lowest, highest), Camera.YRange);
    }

    [Fact]
    public void The_map_sticks_to_a_finger_and_stays_where_that_came_to_rest()
    {
        var start = Camera.Point;

        Hand.Drag(Middle, new(-300, 200));
        Host.StepSeconds(1);

        AssertNear(start + new Vector2(-300, 200), Camera.TargetTf.LocalPosition);
    }

    [Fact]
    public void A_flick_coasts_on_and_ends_inside_the_range()
    {
        Hand.Press(Middle);
        Hand.MoveTo(Middle + new Vector2(-500, 0), 0.1f);
        Hand.Release();
        // Two pulls make 1000, which from the centre falls short of the edge at -1107, so coasting
        // has to cover the rest.
        Hand.Press(Middle);
        Hand.MoveTo(Middle + new Vector2(-500, 0), 0.1f);
        Hand.Release();
        Host.StepSeconds(5);

        Assert.Equal(Camera.XRange.X, Camera.Point.X, 0.5f);
    }

    [Fact]
    public void Beyond_the_range_the_map_resists_and_springs_back()
    {
        Jump(new(Camera.XRange.Y + 1, 0));

        Hand.Press(Middle);
        Hand.MoveTo(Middle + new Vector2(100, 0), 0.2f);
        // The jump put the map 1 beyond the edge, and of the 100 pulled only 30 get through: 1 +
        // 30 = 31.
        Assert.Equal(Camera.XRange.Y + 31, Camera.Point.X, 0.5f);

        Host.StepSeconds(0.2f);
        Hand.Release();
        Host.StepSeconds(2);
        Assert.Equal(Camera.XRange.Y, Camera.Point.X, 0.5f);
    }

    /// <summary>
    /// Two notches add 0.105 each to 1.5; compounding 7 percent would give 1.717 and miss the
    /// tolerance. Thirty notches either way run into the ends of the range.
    /// </summary>
    [Theory]
    [InlineData(2, 1.71f)]
    [InlineData(30, 2.4f)]
    [InlineData(-30, 1.4f)]
    public void The_wheel_zooms_within_the_range_and_what_is_under_the_pointer_stays_there(float notches, float scale)
    {
        var pointer = new Vector2(800, 1300);
        Jump(default);
        var place = Camera.TargetTf.ScreenToLocal(pointer);

        Hand.Wheel(pointer, notches);
        Host.StepSeconds(1);

        Assert.Equal(scale, Camera.CurrentScale, 0.001f);
        AssertNear(pointer, Camera.TargetTf.LocalToScreen(place));
    }

    [Fact]
    public void Zooming_out_in_a_corner_ends_inside_the_range()
    {
        Camera.SetScale(2.4f);
        Jump(new(Camera.XRange.Y, Camera.YRange.Y));

        Hand.Wheel(Middle, -30);
        Host.StepSeconds(1);

        // The range is read after the zoom, so this is the corner of the smaller range at 1.4 and
        // not the one jumped to.
        AssertNear(new(Camera.XRange.Y, Camera.YRange.Y), Camera.Point);
    }

    [Fact]
    public void What_covers_the_map_keeps_wheel_and_drag_from_it()
    {
        var start = Camera.Point;
        Hand.Tap(Middle);
        new SceneObject("Cover", LayerManager.GetLayerContainer(LayerType.WindowLayer)).Add<Image>().Transform.Stretch();

        Hand.Wheel(Middle, 3);
        Hand.Drag(Middle, new(-300, 0));
        Host.StepSeconds(1);

        Assert.Equal((1.5f, start), (Camera.CurrentScale, Camera.Point));
    }

    [Fact]
    public void A_pinch_may_overshoot_and_springs_back()
    {
        var other = new Hand(Host, id: 1);
        Hand.Press(new Vector2(500, 960));
        other.Press(new Vector2(580, 960));
        Hand.MoveTo(new(10, 960), 0.2f);
        other.MoveTo(new(1070, 960), 0.2f);
        // The fingers go from 80 to 1060 apart, more than thirteen times as far, yet the scale
        // stops at 0.1 above its limit of 2.4.
        Assert.Equal(2.5f, Camera.CurrentScale, 0.001f);

        other.Release();
        Hand.Release();
        Host.StepSeconds(1);
        Assert.Equal(2.4f, Camera.CurrentScale, 0.001f);
    }

    [Fact]
    public void A_glide_begun_by_a_tap_within_one_frame_arrives_and_reports_once()
    {
        var arrivals = 0;
        Camera.TargetTf.SceneObject.Get<HomeScreenBg>()!.SetClickEvent(_ => Camera.SkipMoveTo(default, () => arrivals++, 10));
        // The two steps add up to an odd number, so no plot stands there and the tap reaches the
        // ground.
        var grass = ScreenPointOf(new(-1, -2));

        Input.QueueDown(0, grass);
        Input.QueueUp(0, grass);
        Host.StepFrames(3);
        Assert.Equal(0, arrivals);

        Host.StepSeconds(2);
        Assert.Equal((1, Vector2.Zero), (arrivals, Camera.Point));
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.5f, $"{actual} is not {expected}");
}
