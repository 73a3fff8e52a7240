namespace Tessaroon.Engine.Tests;

public sealed class PointerTests : ScreenTest
{
    private readonly List<string> heard = [];

    private string Heard => string.Join(' ', heard);

    [Theory]
    [InlineData(0, "enter down up click exit")]
    [InlineData(Input.MouseId, "enter down up click")]
    public void A_tap_reaches_the_nearest_receiver_above_the_hit(int id, string expected)
    {
        var outer = Box("Outer");
        outer.Add(new Ear(_ => heard.Add("outer")));
        var cell = Box("Cell", parent: outer);
        cell.Add(new Ear(heard.Add));

        new Hand(Host, id).Tap(Box("Icon", parent: cell));

        Assert.Equal(expected, Heard);
    }

    [Fact]
    public void A_press_that_slides_off_gets_its_up_but_no_click()
    {
        Box("Cell").Add(new Ear(heard.Add));
        Finger.Drag(Display.Size / 2, new(300, 0));
        Assert.Equal("enter down exit up", Heard);
    }

    [Fact]
    public void Only_the_primary_button_clicks()
    {
        Box("Cell").Add(new Ear(heard.Add));
        Input.QueueDown(Input.MouseId, Display.Size / 2, PointerButton.Secondary);
        Input.QueueUp(Input.MouseId, Display.Size / 2, PointerButton.Secondary);
        Host.Step();
        Assert.Equal("enter down up", Heard);
    }

    [Fact]
    public void Two_whole_taps_within_one_frame_both_click()
    {
        var cell = Box("Cell");
        cell.Add(new Ear(heard.Add));
        for (var i = 0; i < 2; i++)
        {
            Input.QueueDown(0, Hand.Middle(cell));
            Input.QueueUp(0, Hand.Middle(cell));
        }

        Host.Step();

        Assert.Equal(2, heard.Count(each => each == "click"));
        Assert.True(Input.WasPressed(PointerButton.Primary) && Input.WasReleased(PointerButton.Primary));
        Assert.False(Input.IsHeld(PointerButton.Primary));
    }

    [Theory]
    [InlineData(1, 0.1f, "first")]
    [InlineData(1, 0.8f, "first")]
    [InlineData(8, 0.1f, "first second second second")]
    public void A_run_of_clicks_presses_only_what_its_first_one_has_met(int frames, float frame, string expected)
    {
        var second = Box("Second");
        second.Add(new Ear(Note("second")));
        var first = Box("First");
        first.Add(new Ear(Note("first") + (what => first.Active = what != "click")));

        Finger.Tap(first);
        for (var tap = 0; tap < 3; tap++)
        {
            for (var count = 0; count < frames; count++) Host.Step(frame);
            Finger.Tap(second);
        }

        Assert.Equal(expected, Heard);

        Action<string> Note(string name) => what =>
        {
            if (what == "click") heard.Add(name);
        };
    }

    [Fact]
    public void Who_goes_on_tapping_for_more_than_a_second_is_heard()
    {
        Box("Second").Add(new Ear(heard.Add));
        var first = Box("First");
        first.Add(new Ear(what => first.Active = what != "click"));
        var place = Hand.Middle(first);
        Tap(4);
        Assert.DoesNotContain("click", heard);
        Tap(2);
        Assert.Contains("click", heard);

        void Tap(int times)
        {
            for (var tap = 0; tap < times; tap++)
            {
                Finger.Tap(place);
                Host.StepSeconds(0.3f);
            }
        }
    }

    [Fact]
    public void What_comes_late_is_not_pressed_by_a_click_that_follows_at_once()
    {
        Finger.Tap(Box("Old").Add(new Ear(_ => { })).SceneObject);
        Host.StepSeconds(1);
        var late = Box("Late");
        late.Add(new Ear(heard.Add));
        Pointer.ProlongRun();
        Finger.Tap(late);
        Assert.DoesNotContain("click", heard);

        Host.StepSeconds(1);
        Finger.Tap(late);
        Assert.Contains("click", heard);
    }

    [Fact]
    public void A_tap_that_corrects_a_near_miss_counts()
    {
        var button = Box("Button");
        button.Add(new Ear(heard.Add));
        var edge = Hand.Middle(button) + new Vector2(100, 0);

        Finger.Tap(edge + new Vector2(10, 0));
        Finger.Tap(edge - new Vector2(10, 0));

        Assert.Equal("enter down up click exit", Heard);
    }

    [Theory]
    [InlineData(9, "enter down up click exit")]
    [InlineData(40, "enter down up begin drag end exit")]
    public void A_drag_beyond_the_threshold_takes_the_press_from_the_button(float way, string expected)
    {
        var list = Box("List", 600, 600);
        list.Add(new DragEar(heard.Add));
        var button = Box("Button", parent: list);
        button.Add(new Ear(heard.Add));

        Finger.Drag(button, new(0, way), seconds: 0);

        Assert.Equal(expected, Heard);
    }

    [Fact]
    public void A_cover_can_hand_its_drag_to_another_object()
    {
        var map = Box("Map");
        map.Add(new DragEar(heard.Add));
        var cover = Box("Cover");
        cover.Add(new Redirect(map));

        Finger.Drag(cover, new(50, 0), seconds: 0);

        Assert.Equal("begin drag end", Heard);
    }

    [Fact]
    public void An_object_switched_off_in_an_event_hears_no_more()
    {
        var cell = Box("Cell");
        cell.Add(new Ear(what => cell.Active = what != "down"));
        cell.Add(new Ear(heard.Add));
        Finger.Tap(cell);
        Assert.Equal("enter", Heard);
    }

    [Fact]
    public void A_failing_receiver_is_logged_and_its_neighbour_still_hears()
    {
        var cell = Box("Cell");
        cell.Add(new Ear(what => _ = what == "down" ? throw new InvalidOperationException() : 0));
        cell.Add(new Ear(heard.Add));

        Finger.Tap(cell);

        Assert.Equal("enter down up click exit", Heard);
        Assert.Contains("Root/Cell", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_filter_may_itself_ask_what_lies_under_a_point()
    {
        Box("Below").Add<Asker>();
        var top = Box("Top");

        Assert.Equal(top, Pointer.ObjectAt(Hand.Middle(top)));
    }

    [Fact]
    public void Losing_the_window_focus_ends_a_press_without_a_click()
    {
        var cell = Box("Cell");
        cell.Add(new Ear(heard.Add));
        Input.QueueKeyDown(Key.A);
        Finger.Press(cell);

        Host.SetFocus(false);
        Finger.Release();

        Assert.Equal("enter down up exit", Heard);
        Assert.False(Input.IsHeld(Key.A));
    }

    [Fact]
    public void The_focus_leaves_before_the_next_widget_hears_down()
    {
        var field = Box("Field", at: new(0, 300));
        field.Add(new Field(heard.Add));
        var send = Box("Send");
        send.Add(new Ear(heard.Add));

        Finger.Tap(field);
        Finger.Type("hi");
        Finger.Strike(Key.Left);
        Finger.Press(send);

        Assert.Equal("select h i move-1 enter deselect down", Heard);
        Assert.Null(Focus.Current);
    }

    [Fact]
    public void The_rest_of_a_run_leaves_the_focus_to_the_field_that_has_come_with_it()
    {
        var field = Box("Field", at: new(0, 300));
        field.Add(new Field(heard.Add));
        var next = Box("Next");
        next.Add(new Ear(what =>
        {
            if (what != "click") return;
            next.Active = false;
            Focus.Set(field);
        }));
        Box("Beneath").Add(new Ear(_ => { })).Transform.MoveFirst();

        var place = Hand.Middle(next);
        for (var tap = 0; tap < 3; tap++) Finger.Tap(place);

        Assert.Equal("select", Heard);
        Assert.Equal(field, Focus.Current);
    }

    [Fact]
    public void Escape_is_the_back_key_unless_the_focused_widget_uses_it()
    {
        var field = Box("Field");
        field.Add(new Field(heard.Add));
        Focus.Set(field);
        Finger.Strike(Key.Escape);
        Assert.False(Input.BackPressed);

        field.Active = false;
        Finger.Strike(Key.Escape);
        Assert.True(Input.BackPressed);

        Input.QueueKeyDown(Key.Escape, isRepeat: true);
        Host.Step();
        Assert.False(Input.BackPressed);
    }

    [Theory]
    [InlineData(true, 2, 2f)]
    [InlineData(false, 1, 1f)]
    public void Two_fingers_pinch_unless_multi_touch_is_off(bool multiTouch, int touches, float pinch)
    {
        Input.MultiTouch = multiTouch;
        var second = new Hand(Host, 1);
        Finger.Press(new Vector2(500, 500));
        second.Press(new Vector2(600, 500));

        second.MoveTo(new(700, 500));

        Assert.Equal((touches, pinch, new Vector2(500, 500)), (Input.TouchCount, Input.Pinch, Input.PointerPosition));
        second.Release();
        Assert.True(Input.IsHeld(PointerButton.Primary));
    }

    [Fact]
    public void The_wheel_is_a_pinch_only_where_nothing_scrolls()
    {
        Finger.Wheel(List<ScrollView>(400, 2000).SceneObject, 1);
        Assert.Equal(1, Input.Pinch);

        Finger.Wheel(new Vector2(50, 50), 1);
        Assert.True(Input.Pinch > 1);
    }

    private sealed class Ear(Action<string> hear) : Component, IDownReceiver, IUpReceiver, IClickReceiver, IEnterReceiver, IExitReceiver
    {
        public void OnPointerDown(PointerEvent pointer) => hear("down");
        public void OnPointerUp(PointerEvent pointer) => hear("up");
        public void OnPointerClick(PointerEvent pointer) => hear("click");
        public void OnPointerEnter(PointerEvent pointer) => hear("enter");
        public void OnPointerExit(PointerEvent pointer) => hear("exit");
    }

    private sealed class DragEar(Action<string> hear) : Component, IBeginDragReceiver, IDragReceiver, IEndDragReceiver
    {
        public void OnBeginDrag(PointerEvent pointer) => hear("begin");
        public void OnDrag(PointerEvent pointer) => hear("drag");
        public void OnEndDrag(PointerEvent pointer) => hear("end");
    }

    private sealed class Redirect(SceneObject target) : Component, IDownReceiver
    {
        public void OnPointerDown(PointerEvent pointer) => pointer.DragTarget = target;
    }

    private sealed class Field(Action<string> hear)
        : Component, ISelectReceiver, IDeselectReceiver, IKeyReceiver, ITextReceiver, IMoveReceiver
    {
        public void OnSelect() => hear("select");
        public void OnDeselect() => hear("deselect");
        public bool OnKey(KeyStroke stroke) => stroke.Key == Key.Escape;
        public void OnTyped(string text) => hear(text);
        public void OnComposing(string text, int caret) { }
        public void OnMove(Vector2 direction) => hear($"move{direction.X}");
    }

    private sealed class Asker : Component, IHitFilter
    {
        private bool isAsking;

        public bool Accepts(Vector2 screenPoint)
        {
            if (isAsking) return true;
            isAsking = true;
            Pointer.ObjectAt(default);
            isAsking = false;
            return true;
        }
    }
}
