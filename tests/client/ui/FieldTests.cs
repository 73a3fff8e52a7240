namespace Tessaroon.Client.Tests;

public class FieldTests : WidgetTest
{
    [Theory]
    [InlineData(4, "abcdef", "abcd", 4, 0)]
    [InlineData(4, "abcäx", "abcä", 5, 0)]
    [InlineData(4, "a?", "a?", 3, 1)]
    [InlineData(4, "a   b", "a b", 3, 1)]
    [InlineData(0, "abcdef", "abcdef", 6, 0)]
    public void A_field_takes_as_much_as_its_limit_allows(int limit, string typed, string kept, int used, int left)
    {
        var limiter = Show<ValidateInput>($"<InputField ValidateInput.m_LimitLength='{limit}'/>");
        var report = (0, 0);
        limiter.OnCharactersLeft = (a, b) => report = (a, b);

        Hand.Tap(limiter.SceneObject);
        foreach (var character in typed) Hand.Type($"{character}");

        Assert.Equal((kept, (used, left)), (limiter.Get<TextInput>()!.Value, report));
    }

    [Theory]
    [InlineData("InputFieldSubmit", true, "")]
    [InlineData("ValidateInput InputFieldSubmit", true, "")]
    [InlineData("InputFieldSubmit", false, "Hi\n")]
    public void Enter_submits_also_a_full_field_and_without_a_listener_breaks_the_line(string with, bool listens, string kept)
    {
        var field = Show<TextInput>($"<InputField with='{with}'/>");
        field.Get<ValidateInput>()?.SetLimitLength(2);
        string? sent = null;
        if (listens) field.Get<InputFieldSubmit>()!.onSubmit += text => (sent, field.Value) = (text, "");

        Hand.Tap(field.SceneObject);
        Hand.Type("Hi");
        Hand.Strike(Key.Enter);
        Host.Step();

        Assert.Equal((listens ? "Hi" : null, kept), (sent, field.Value));
    }

    [Fact]
    public void A_second_finger_turns_a_drag_into_a_gesture()
    {
        var surface = Show<TouchEvent>("<Image with='TouchEvent'/>");
        var heard = new List<string>();
        var second = new Hand(Host, 1);
        surface.onPress = isDown => heard.Add($"press {isDown}");
        surface.onDrag = _ => heard.Add("drag");
        surface.onGestureBegin = () => heard.Add("begin");
        surface.onGesture = () => heard.Add("gesture");
        surface.onGestureEnd = () => heard.Add("end");

        Hand.Press(new Vector2(300, 900));
        Hand.MoveTo(new(300, 800));
        second.Press(new Vector2(700, 900));
        second.MoveTo(new(900, 900));
        second.Release();
        Hand.Release();

        Assert.Equal(["press True", "drag", "begin", "gesture", "end", "press False"], heard);
    }
}
