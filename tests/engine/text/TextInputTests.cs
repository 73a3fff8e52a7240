using System.Text;

namespace Tessaroon.Engine.Tests;

public class TextInputTests : TextTest
{
    private readonly List<string> heard = [];
    private readonly TextInput field;
    private readonly Text label, hint;
    private readonly Hand mouse;

    public TextInputTests()
    {
        label = Write(new() { Alignment = Alignment.TopLeft, Touchable = true }, width: 400);
        hint = Write(new() { Value = "Your name" });
        field = label.SceneObject.Add(new TextInput { Label = label, Placeholder = hint });
        mouse = new(Host, Input.MouseId);
    }

    [Theory]
    [InlineData("one two", "Left Left Backspace", "one wo", 4)]
    [InlineData("one two", "Home Delete Right", "ne two", 1)]
    [InlineData("one, two", "Control+Left Control+Left", "one, two", 3)]
    [InlineData("one two ", "Control+Backspace", "one ", 4)]
    [InlineData("one two", "Home Control+Shift+Right Control+X End Control+V", " twoone", 7)]
    [InlineData("one two", "Shift+Left Shift+Left Left", "one two", 5)]
    [InlineData("one", "Control+A Control+C Right Control+V", "oneone", 6)]
    [InlineData("a👨‍👩‍👧", "Backspace", "a", 1)]
    [InlineData("e\u0301🇩🇪x", "Home Right Delete", "e\u0301x", 2)]
    [InlineData("", "Backspace Delete Left Up Down End Control+X", "", 0)]
    [InlineData("abcd\na\nabcd", "Left Up Up", "abcd\na\nabcd", 3)]
    [InlineData("ab\ncd", "Home Enter Control+Home End", "ab\n\ncd", 2)]
    public void Keys_move_select_and_delete_whole_characters(string start, string keys, string value, int caret)
    {
        field.MultiLine = true;
        field.Value = start;
        field.TakeFocus();

        Strike(keys);

        Assert.Equal((value, caret), (field.Value, field.Caret));
    }

    [Fact]
    public void The_mouse_places_the_caret_drags_a_selection_and_takes_a_word()
    {
        field.Value = "one two three";

        mouse.Drag(Before(1), Before(6) - Before(1));
        Assert.Equal("ne tw", field.Selection);

        mouse.Tap(Before(10));
        Assert.Equal((10, ""), (field.Caret, field.Selection));
        mouse.Tap(Before(10));
        mouse.Type("3");
        Assert.Equal("one two 3", field.Value);
    }

    [Fact]
    public void A_press_elsewhere_ends_the_edit_before_its_click()
    {
        Listen();
        var send = Write(new() { Touchable = true }).SceneObject;
        send.Transform.LocalPosition = new(0, 500);
        send.Add<Button>().Clicked += () => heard.Add("click");

        mouse.Tap(label.SceneObject);
        mouse.Type("hi");
        mouse.Press(send);
        Assert.Equal(["selected ", "changed h", "changed hi", "ended hi", "deselected hi"], heard);
        mouse.Release();
        Assert.Equal("click", heard[^1]);
    }

    [Theory]
    [InlineData(false, "Enter", "submitted a,ended a,deselected a")]
    [InlineData(false, "Escape", "ended a,deselected a")]
    [InlineData(true, "Enter", "submitted a")]
    [InlineData(true, "Shift+Enter", "changed a\n")]
    public void Enter_submits_and_Escape_leaves_without_closing_the_window(bool multiLine, string key, string events)
    {
        field.MultiLine = multiLine;
        field.Value = "a";
        field.TakeFocus();
        Listen();

        Strike(key);

        Assert.Equal(events.Split(','), heard);
        Assert.False(Input.BackPressed);
    }

    [Fact]
    public void Escape_also_closes_the_window_of_a_field_that_lets_it_pass()
    {
        field.LetsEscapePass = true;
        field.TakeFocus();
        Strike("Escape");
        Assert.Equal((null, true), (Focus.Current, Input.BackPressed));
    }

    [Fact]
    public void Tab_leads_to_the_next_field_and_back_but_to_none_that_is_covered()
    {
        var (next, covered) = (FieldAt(-200), FieldAt(-400));
        Write(new() { Touchable = true }).Transform.LocalPosition = new(0, -400);
        next.Value = "old";
        field.TakeFocus();

        Strike("Tab");
        mouse.Type("new");
        Strike("Tab");
        mouse.Type("a");
        Strike("Shift+Tab Right");
        mouse.Type("er");

        Assert.Equal(("a", "newer", ""), (field.Value, next.Value, covered.Value));

        TextInput FieldAt(float y)
        {
            var text = Write(new() { Touchable = true });
            text.Transform.LocalPosition = new(0, y);
            return text.SceneObject.Add(new TextInput { Label = text });
        }
    }

    [Fact]
    public void Code_raises_changed_too_but_not_from_inside_it()
    {
        Listen();
        field.Changed += value => field.Value = value.ToUpperInvariant();

        field.Value = "ac";
        field.TakeFocus();
        Strike("Left");
        mouse.Type("b");

        Assert.Equal(["changed ac", "selected AC", "changed AbC"], heard);
        Assert.Equal(("ABC", 2, "ABC", false), (field.Value, field.Caret, label.Value, hint.Enabled));
    }

    [Fact]
    public void Validators_see_the_text_before_each_character_until_one_refuses()
    {
        field.Validators += (_, character) => !Rune.IsDigit(character);
        field.Validators += (before, character) =>
        {
            heard.Add($"{before}+{character}");
            return true;
        };
        field.Value = "old";
        Clipboard.Text = "a1b";
        field.TakeFocus();

        Strike("Control+A Control+V");

        Assert.Equal(["+a", "a+b"], heard);
        Assert.Equal("ab", field.Value);
    }

    [Fact]
    public void A_validator_can_take_Enter_and_empty_the_field()
    {
        field.MultiLine = true;
        field.Value = "hello";
        field.TakeFocus();
        Listen(submit: false);
        field.Validators += (before, _) =>
        {
            heard.Add($"sent {before}");
            field.Value = "";
            return false;
        };

        Strike("Control+A Enter");

        Assert.Equal(["sent hello", "changed "], heard);
    }

    [Theory]
    [InlineData("abcdefgh", "abcde")]
    [InlineData("abcd👍", "abcd")]
    [InlineData("a\r\nb\0\tc\n", "a b c")]
    public void A_paste_keeps_to_the_limit_and_to_one_line(string pasted, string value)
    {
        field.CharacterLimit = 5;
        Clipboard.Text = pasted;
        field.TakeFocus();

        Strike("Control+V");

        Assert.Equal(value, field.Value);
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied()
    {
        field.Password = true;
        field.Value = "a 👍🏽";
        Clipboard.Text = "before";
        field.TakeFocus();

        Strike("Control+A Control+X");

        Assert.Equal(("•••", "before", "a 👍🏽"), (label.Value, Clipboard.Text, field.Value));
    }

    [Fact]
    public void A_read_only_field_can_only_be_copied()
    {
        field.ReadOnly = true;
        field.Value = "code";
        field.TakeFocus();

        mouse.Type("x");
        Strike("Backspace Control+A Control+X Control+V");

        Assert.Equal(("code", "code"), (field.Value, Clipboard.Text));
    }

    [Fact]
    public void What_an_input_method_composes_shows_but_counts_only_when_typed()
    {
        field.Value = "ab";
        field.TakeFocus();
        Strike("Left");
        Listen();

        Input.QueueComposing("nong", 4);
        Strike("Backspace Enter");
        Assert.Equal(("ab", "anongb"), (field.Value, label.Value));

        mouse.Type("农");
        Assert.Equal(["changed a农b"], heard);
        Assert.Equal("a农b", label.Value);
    }

    [Fact]
    public void An_inline_picture_is_one_character_while_tags_are_obeyed()
    {
        field.Rich = true;
        field.Value = "a<sprite=1>";
        field.TakeFocus();

        Strike("Backspace");

        Assert.Equal("a", field.Value);
    }

    [Theory]
    [InlineData(false, "Sun, soil and one very proud rooster who never sleeps at all.")]
    [InlineData(true, "Sun, soil and one very proud rooster who never sleeps at all.")]
    [InlineData(true, "Sun and soil                                                       ")]
    [InlineData(false, "سلام سلام سلام سلام سلام سلام سلام سلام سلام سلام")]
    public void A_long_text_scrolls_to_the_caret_within_its_box_and_back_when_left(bool multiLine, string value)
    {
        field.MultiLine = multiLine;
        field.TakeFocus();
        mouse.Type(value);
        Host.Settle();

        var box = label.Transform.Rect.Inset(new(-1));
        Assert.True(box.Contains(label.Transform.ScreenToLocal(Before(value.TrimEnd().Length))));
        Assert.Equal(4 * 2, Painter.Frame.Vertices.Count);
        Assert.All(Painter.Frame.Vertices, vertex => Assert.True(box.Contains(vertex.Position)));

        Focus.Clear();
        Assert.True(box.Contains(label.Transform.ScreenToLocal(Before(0))));
        label.Transform.Width = 300;
        Host.Step();
        Assert.True(label.Transform.Rect.Inset(new(-1)).Contains(label.Transform.ScreenToLocal(Before(0))));
    }

    [Theory]
    [InlineData("hi שלום לכולם", true)]
    [InlineData("שלום hello there", false)]
    public void A_text_in_two_directions_keeps_its_start_in_place_while_it_is_typed(string typed, bool startsLeft)
    {
        field.TakeFocus();
        foreach (var letter in typed)
        {
            mouse.Type($"{letter}");
            Assert.Equal(startsLeft ? 0 : label.Laid.Size.X, label.Laid.CaretX(0, label.Laid.Lines[0]));
        }

        mouse.Drag(Before(1), Before(7) - Before(1));
        Assert.Equal(typed[1..7], field.Selection);
        mouse.Tap(Before(9));
        Assert.Equal(9, field.Caret);
    }

    private Vector2 Before(int index)
    {
        var line = label.Laid.Lines[label.Laid.LineOf(index)];
        return label.Transform.LocalToScreen(label.Corner + new Vector2(label.Laid.CaretX(index, line), -line.Baseline));
    }

    private void Strike(string keys)
    {
        foreach (var parts in keys.Split(' ').Select(key => key.Split('+')))
            mouse.Strike(Enum.Parse<Key>(parts[^1]), Enum.Parse<KeyModifiers>(string.Join(',', ["None", .. parts[..^1]])));
    }

    private void Listen(bool submit = true)
    {
        field.Changed += value => heard.Add($"changed {value}");
        field.Selected += value => heard.Add($"selected {value}");
        field.EditEnded += value => heard.Add($"ended {value}");
        field.Deselected += value => heard.Add($"deselected {value}");
        if (submit) field.Submitted += value => heard.Add($"submitted {value}");
    }
}
