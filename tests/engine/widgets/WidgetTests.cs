/*
 * Checks buttons, toggles, sliders and drop-downs from the outside. The tests build boxes, add the
 * widget, act through Finger or by setting a property, and compare the resulting state with what
 * the events told. Several assertions follow with no frame in between, so there the widget has to
 * be up to date at once.
 */
namespace Tessaroon.Engine.Tests;

public sealed class WidgetTests : ScreenTest
{
    [Fact]
    public void A_button_sinks_while_the_finger_is_on_it_and_is_grey_when_locked()
    {
        var box = Box("Button");
        var image = box.Get<Image>()!;
        image.Sprite = Sprite.Missing("normal");
        var face = Box("Face", 50, 50, box).Transform;
        var pressed = Sprite.Missing("pressed");
        var grey = Sprite.Missing("grey");
        var button = box.Add(new Button { Face = face, PressedSprite = pressed, DisabledSprite = grey });
        var clicks = 0;
        button.Clicked += () => clicks++;
        (string, float, int) State() => (image.Sprite!.Name, face.AnchoredPosition.Y, clicks);

        Finger.Press(box);
        Assert.Equal(("pressed", -8, 0), State());
        Finger.MoveTo(default);
        // Leaving lifts the face without a click, but coming back before the release still makes
        // one.
        Assert.Equal(("normal", 0, 0), State());
        Finger.MoveTo(Hand.Middle(box));
        Finger.Release();
        Assert.Equal(("normal", 0, 1), State());

        button.Interactable = false;
        Finger.Tap(box);
        Assert.Equal(("grey", 0, 1), State());

        // Copied while locked and grey, so the copy must still know the normal sprite. Hiding it
        // under the finger has to undo both the pressed sprite and the sinking.
        var copy = box.Copy(Root.Transform);
        copy.Get<Button>()!.Interactable = true;
        Finger.Press(copy);
        copy.Active = false;
        Assert.Equal(("normal", 0), (copy.Get<Image>()!.Sprite!.Name, copy.Find("Face")!.Transform.AnchoredPosition.Y));
    }

    [Theory]
    [InlineData(65, true)]
    [InlineData(75, false)]
    public void A_button_reacts_within_its_touch_margin(float x, bool expected)
    {
        var box = Box("Close", 104, 104);
        box.Get<Image>()!.TouchMargin = new(18);
        var clicked = false;
        box.Add<Button>().Clicked += () => clicked = true;
        // Half of 104 plus the margin of 18 reaches 70 from the middle, so 65 hits and 75 misses.
        Finger.Tap(Hand.Middle(box) + new Vector2(x, 0));
        Assert.Equal(expected, clicked);
    }

    [Theory]
    [InlineData(false, "0+ 0- 1+ 1- 2+")]
    [InlineData(true, "1+ 1- 2+")]
    public void A_group_keeps_one_toggle_on_and_tells_real_changes_only(bool allowsNone, string expected)
    {
        var group = Root.Add(new ToggleGroup { AllowsNone = allowsNone });
        var heard = new List<string>();
        var tabs = Enumerable.Range(0, 3).Select(index =>
        {
            var box = Box("Tab", at: new(250 * index - 250, 0));
            var tab = box.Add(new Toggle { Group = group, OnObject = Box("Mark", parent: box) });
            tab.Changed += on => heard.Add($"{index}{(on ? '+' : '-')}");
            return tab;
        }).ToArray();
        Host.Step();

        Finger.Tap(tabs[1].SceneObject);
        Finger.Tap(tabs[1].SceneObject);
        Assert.Equal(!allowsNone, tabs[1].IsOn);
        tabs[2].IsOn = true;
        tabs[2].IsOn = true;

        // Without AllowsNone the group turns on the first toggle by itself, and a second tap on
        // the chosen one does nothing. With it nothing is on at first, and that tap turns the
        // toggle off. Setting IsOn to true twice is told once.
        Assert.Equal(expected, string.Join(' ', heard));
        Assert.Equal([false, false, true], tabs.Select(tab => tab.OnObject!.Active));
    }

    [Fact]
    public void A_toggle_chosen_while_its_page_is_hidden_wins_over_the_authored_one()
    {
        Root.Active = false;
        var group = Root.Add<ToggleGroup>();
        var first = Box("First").Add(new Toggle { IsOn = true, Group = group });
        var second = Box("Second").Add(new Toggle { Group = group });
        second.IsOn = true;
        Root.Active = true;
        Assert.Equal((false, true), (first.IsOn, second.IsOn));
    }

    [Theory]
    [InlineData(0.25f, 100)]
    [InlineData(7, 400)]
    [InlineData(float.PositiveInfinity, 400)]
    [InlineData(float.NaN, 0)]
    public void A_bar_has_its_width_in_the_same_statement(float value, float width)
    {
        var track = Box("Bar", 400, 40);
        var fill = Box("Fill", 0, 40, track).Transform;
        // The start at 0.5 fills 200, so NaN must really bring the width to 0 and not just leave
        // it there. As no frame follows, the setter itself has to size the fill.
        track.Add(new Slider { Fill = fill, Value = 0.5f }).Value = value;
        Assert.Equal(width, fill.Width);
    }

    [Theory]
    [InlineData(TrackDirection.LeftToRight, 8)]
    [InlineData(TrackDirection.RightToLeft, 2)]
    public void A_slider_follows_the_finger_in_whole_steps(TrackDirection direction, float expected)
    {
        var track = Box("Slider", 1000, 40);
        var knob = Box("Knob", 160, 80, track);
        var slider = track.Add(new Slider { Value = 5, Max = 10, WholeNumbers = true, Handle = knob.Transform, Direction = direction });
        var heard = new List<float>();
        slider.Changed += heard.Add;

        // The finger takes the knob 70 off its middle, and that offset must be kept: 300 of 1000
        // is three steps, from 5 to 8 or 2, with one event each, while 370 would round to four.
        Finger.Drag(Hand.Middle(knob) + new Vector2(70, 0), new(300, 0));

        Assert.Equal((3, expected), (heard.Count, slider.Value));
        Assert.Equal(300, knob.Transform.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void A_drop_down_opens_over_everything_and_takes_a_choice()
    {
        var dropDown = Choice(new(0, 0));
        var cover = Box("Cover", 1080, 700, at: new(0, -420));
        // Lies with order 60 where the menu will open, so the tap on the option only arrives if
        // the menu is above it.
        cover.Add(new Canvas { OverrideOrder = true, Order = 60 });
        cover.Add<HitTester>();
        var heard = new List<int>();
        dropDown.Changed += heard.Add;

        Finger.Tap(dropDown.SceneObject);
        // The menu is as high as its three rows of 80 and hangs from the box's lower edge at -50.
        Assert.Equal(new Rect(-200, -290, 400, 240), Stage.Find("Menu(Clone)")!.Transform.BoundsIn(null));
        Finger.Tap(Stage.Find("Option 2")!);

        Assert.Equal([2], heard);
        Assert.Equal((false, "Three"), (dropDown.IsOpen, dropDown.Caption!.Value));
    }

    [Theory]
    [InlineData("tap beside")]
    [InlineData("escape")]
    [InlineData("window closes")]
    public void A_drop_down_at_the_foot_opens_upwards_and_leaves_nothing_behind(string how)
    {
        var dropDown = Choice(new(0, -850));
        var objects = Stage.ObjectCount;
        Finger.Tap(dropDown.SceneObject);
        // The box spans -900 to -800. Hanging below it, the 240 high menu would reach -1140, so it
        // stands on the upper edge instead.
        Assert.Equal(-800, Stage.Find("Menu(Clone)")!.Transform.BoundsIn(null).Min.Y);

        if (how == "tap beside") Finger.Tap(new Vector2(50, 1800));
        else if (how == "escape") Finger.Strike(Key.Escape);
        else Root.Active = false;

        // A false BackPressed shows that the menu used up the escape key, and the equal object
        // count that its clone is gone.
        Assert.Equal((false, false, 0, objects), (dropDown.IsOpen, Input.BackPressed, dropDown.Value, Stage.ObjectCount));
    }

    private DropDown Choice(Vector2 at)
    {
        var box = Box("Choice", 400, 100, at: at);
        // This menu is the inactive template that gets cloned on opening, and its single row with
        // a toggle and a text serves for each option. At -250, a view 400 high touches the box's
        // lower edge.
        var menu = List<ScrollView>(400, 0, box);
        menu.SceneObject.Name = "Menu";
        menu.SceneObject.Active = false;
        menu.Transform.AnchoredPosition = new(0, -250);
        var row = Box("Row", 400, 80, menu.Content!.SceneObject);
        row.Add<Toggle>();
        new SceneObject("Label", row.Transform).Add<Text>();
        var caption = new SceneObject("Caption", box.Transform).Add<Text>();
        return box.Add(new DropDown { Caption = caption, Menu = menu.SceneObject, Options = ["One", "Two", "Three"] });
    }
}
