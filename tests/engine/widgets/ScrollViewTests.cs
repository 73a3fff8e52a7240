/*
 * Checks how scroll views move their content under drags, flings, taps, the wheel and a scroll
 * bar. The tests drive a Finger over the view, step the host, and compare the content's anchored
 * position or the normalised one, which is 1 at the top and 0 at the end. The views made by List
 * show 400 units, so content of 2000 can travel 1600. A drag first uses up Pointer.DragThreshold,
 * which is why several tests add it to the distance they want.
 */
namespace Tessaroon.Engine.Tests;

public sealed class ScrollViewTests : ScreenTest
{
    [Fact]
    public void Content_follows_the_finger_along_its_axis_and_stays_where_that_rested()
    {
        var view = List<ScrollView>(400, 2000);
        var told = Vector2.Zero;
        view.Changed += position => told = position;

        Finger.Drag(view.SceneObject, new(0, 400 + Pointer.DragThreshold));
        Host.StepSeconds(1);

        Assert.Equal(400, view.Content!.AnchoredPosition.Y, 0.01f);
        // 400 of the 1600 have been scrolled: 1 - 400 / 1600 = 0.75.
        Assert.Equal(0.75f, told.Y, 0.001f);
    }

    [Theory]
    [InlineData(ScrollMovement.Elastic, -150, -50, 0)]
    [InlineData(ScrollMovement.Clamped, 0, 0, 0)]
    [InlineData(ScrollMovement.Unrestricted, -300, -300, -300)]
    public void Pulling_past_the_end_goes_by_the_movement(ScrollMovement movement, float least, float most, float rest)
    {
        var view = List<ScrollView>(400, 2000);
        view.Movement = movement;

        Finger.Drag(view.SceneObject, new(0, -300 - Pointer.DragThreshold), seconds: 0);
        // The drag leaves no time for springing back, so an elastic view is seen partway out,
        // having given only some of the 300. A second later it must be back at exactly 0.
        Assert.InRange(view.Content!.AnchoredPosition.Y, least, most);
        Host.StepSeconds(1);
        Assert.Equal(rest, view.Content.AnchoredPosition.Y);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void A_fling_glides_equally_far_at_any_frame_rate_even_with_game_time_stopped(int rate)
    {
        var view = List<ScrollView>(400, 9000);
        Time.Scale = 0;
        Finger.Fling(view.SceneObject, new(0, 300));
        // Both rates run for 3 s in frames of their own length, so the narrow range below fails if
        // the glide depends on the number of steps.
        for (var i = 0; i < 3 * rate; i++) Host.Step(1f / rate);

        Assert.InRange(view.Content!.AnchoredPosition.Y, 1640, 1655);
        Assert.Equal(Vector2.Zero, view.Velocity);
    }

    [Theory]
    [InlineData(ScrollMovement.Elastic, true)]
    [InlineData(ScrollMovement.Clamped, false)]
    public void A_fling_comes_to_rest_exactly_at_the_end(ScrollMovement movement, bool bounces)
    {
        var view = List<ScrollView>(400, 1000);
        view.Movement = movement;
        var lowest = 1f;
        view.Changed += position => lowest = Math.Min(lowest, position.Y);

        Finger.Fling(view.SceneObject, new(0, 300));
        Host.StepSeconds(2);

        // A told position below 0 lies beyond the end, so lowest tells whether the view overshot
        // before it settled at 1000 - 400 = 600.
        Assert.Equal((bounces, 600), (lowest < 0, view.Content!.AnchoredPosition.Y));
    }

    [Fact]
    public void A_tap_on_a_gliding_list_stops_it_and_only_the_next_one_clicks()
    {
        var view = List<ScrollView>(400, 9000);
        var row = Box("Row", 400, 9000, view.Content!.SceneObject);
        var clicks = 0;
        row.Add<Button>().Clicked += () => clicks++;

        Finger.Fling(view.SceneObject, new(0, 150));
        Finger.Tap(view.SceneObject);
        Assert.Equal((0, Vector2.Zero), (clicks, view.Velocity));
        Finger.Tap(view.SceneObject);
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(-110, 0)]
    [InlineData(0, 110)]
    public void Nested_views_each_take_the_drag_along_their_own_axis(float x, float y)
    {
        var (outer, inner) = Nested();
        Finger.Drag(inner.SceneObject, new(x, y));
        // Of 110 units the threshold takes 10, so 100 arrive; for the view across the drag the
        // expected value is 0.
        Assert.Equal(x * 100 / 110, inner.Content!.AnchoredPosition.X, 0.01f);
        Assert.Equal(y * 100 / 110, outer.Content!.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void The_wheel_eases_the_upright_view_even_over_a_row_and_stops_at_the_end()
    {
        var (outer, inner) = Nested();
        Finger.Wheel(inner.SceneObject, -1);
        // Right after the turn the content has moved but is at most halfway, which rules out a
        // jump.
        Assert.InRange(outer.Content!.AnchoredPosition.Y, 1, outer.WheelStep / 2);
        Host.StepSeconds(1);
        Assert.Equal(outer.WheelStep, outer.Content.AnchoredPosition.Y, 0.01f);
        Assert.Equal(0, inner.Content!.AnchoredPosition.X);

        // From here each told position is checked, so a turn much larger than the way left may not
        // overshoot even for a moment.
        outer.Changed += position => Assert.InRange(position.Y, 0, 1);
        Finger.Wheel(outer.SceneObject, 20);
        Host.StepSeconds(1);
        Assert.Equal(1, outer.VerticalPosition);
    }

    [Fact]
    public void Scrolling_to_the_end_counts_the_rows_that_were_just_added()
    {
        var view = List<ScrollView>(400, 0);
        var content = view.Content!.SceneObject;
        content.Add<VerticalLayout>();
        content.Add(new FitContent { FitsHeight = true });
        for (var i = 0; i < 5; i++) Box("Row", parent: content);

        // No frame runs between adding the rows and this line, so the setter must bring the layout
        // up to date itself; with the old height of 0 there would be nothing to scroll.
        view.VerticalPosition = 0;

        Assert.Equal(600, content.Transform.AnchoredPosition.Y);
    }

    [Fact]
    public void Bar_and_view_follow_each_other()
    {
        var view = List<ScrollView>(400, 1600);
        var track = Box("Bar", 40, 400, at: new(300, 0));
        var handle = Box("Handle", 40, 0, track);
        view.VerticalBar = track.Add(new ScrollBar { Handle = handle.Transform, Direction = TrackDirection.BottomToTop });
        Host.Step();
        // A quarter of the content is visible, so the handle takes a quarter of the 400 track, at
        // its top. It can travel 300 while the content travels 1200, so dragging it 150 down means
        // 600.
        Assert.Equal(new Rect(-20, 100, 40, 100), handle.Transform.BoundsIn(track.Transform));

        Finger.Drag(handle, new(0, -150));

        Assert.Equal(600, view.Content!.AnchoredPosition.Y, 0.1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_list_that_recycles_rows_during_a_drag_loses_no_way(bool shifts)
    {
        var view = List<Recycler>(400, 800);
        view.Shifts = shifts;
        Finger.Drag(view.SceneObject, new(0, 750 + Pointer.DragThreshold));
        // The way is what was recycled plus what is still offset: 7 * 100 + 50 = 750.
        Assert.Equal(750, view.Recycled * Recycler.Pitch + view.Content!.AnchoredPosition.Y, 0.01f);
        Assert.Equal(7, view.Recycled);
    }

    [Fact]
    public void A_resting_list_under_a_resting_mouse_allocates_nothing_and_says_nothing()
    {
        var view = List<ScrollView>(400, 2000);
        new Hand(Host, Input.MouseId).MoveTo(Hand.Middle(view.SceneObject));
        Host.StepFrames(3);
        // Subscribes before the bytes are read, since making the handler allocates, and after
        // three frames in which the view and the hover can come to rest.
        view.Changed += _ => Assert.Fail("Nothing has moved");

        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.StepFrames(10);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    private (ScrollView Outer, ScrollView Inner) Nested()
    {
        var outer = List<ScrollView>(400, 2000);
        var inner = List<ScrollView>(2000, 400, outer.Content!.SceneObject);
        inner.Transform.AnchoredPosition = new(0, 800);
        return (outer, inner);
    }

    /// <summary>Moves the content back by a row whenever one has left: by the view's own means, or again after each drag step.</summary>
    private sealed class Recycler : ScrollView
    {
        public const float Pitch = 100;

        public bool Shifts { get; set; }
        public int Recycled { get; private set; }

        public override void OnDrag(PointerEvent pointer)
        {
            base.OnDrag(pointer);
            // Takes off the rows recycled so far and not just the last: a drag to 240 after one
            // row becomes 140.
            if (!Shifts) SetContentPosition(Content!.AnchoredPosition - new Vector2(0, Recycled * Pitch));
        }

        protected override void OnAwake()
        {
            Movement = ScrollMovement.Unrestricted;
            Changed += _ =>
            {
                // Handles at most one row per notification, and leaves an offset smaller than a
                // row alone.
                if (Content!.AnchoredPosition.Y < Pitch) return;
                Recycled++;
                if (Shifts) Shift(new(0, -Pitch));
                else SetContentPosition(Content.AnchoredPosition - new Vector2(0, Pitch));
            };
        }
    }
}
