namespace Tessaroon.Client.Tests;

public class TweenerTests : WidgetTest
{
    [Theory]
    [InlineData("", 0.5f, 50)]
    [InlineData("", 2, 100)]
    [InlineData("m_delay='1'", 1.25f, 25)]
    [InlineData("m_reverse='true'", 0.25f, 75)]
    [InlineData("m_reverse='true'", 2, 0)]
    [InlineData("m_style='Loop'", 1.25f, 25)]
    [InlineData("m_style='Loop' m_delay='1'", 2.5f, 100)]
    [InlineData("m_style='PingPong'", 1.25f, 75)]
    [InlineData("curve='0: 0, 0.5: 1, 1: 1'", 0.25f, 50)]
    public void A_tweener_stands_where_its_settings_say(string settings, float seconds, float width)
    {
        var tweener = Show<UTweenWidth>($"<UTweenWidth size='10' from='0' to='100' {settings}/>");

        tweener.Play();
        Host.StepSeconds(seconds);

        Assert.Equal(width, tweener.Transform.Width, tolerance: 4);
    }

    [Fact]
    public void A_tweener_can_be_sent_back_from_its_own_end()
    {
        var tweener = Show<UTweenScale>("<UTweenScale from='1' to='2' m_duration='0.2'/>");
        List<float> ends = [];
        tweener.onFinished += () =>
        {
            ends.Add(tweener.Transform.Scale.X);
            if (ends.Count == 1) tweener.PlayBackward();
        };

        tweener.PlayForward();
        Host.StepSeconds(1);

        Assert.Equal([2, 1], ends);
    }

    [Fact]
    public void A_fade_leaves_the_named_objects_alone()
    {
        Show<UTweenAlpha>("<UTweenAlpha to='0' filterNames='B' m_playMoment='OnCreate'><Image name='A'/><Image name='B'/></UTweenAlpha>");

        Host.StepSeconds(1.1f);

        Assert.Equal((0, 1), (Stage.Find("A")!.Get<Image>()!.Colour.A, Stage.Find("B")!.Get<Image>()!.Colour.A));
    }

    [Fact]
    public void The_black_fade_covers_the_screen_refuses_a_second_one_and_lifts()
    {
        var black = BlackTransitionsManager.Instance;
        var heard = new List<string>();
        var button = Show<GameButton>("<Button>A</Button>");
        button.Clicked += () => heard.Add("tap");

        black.ShowBlackAutoHide(() => heard.Add($"{black.State}"), () => heard.Add($"{black.State}"), 0.2f, 0.5f, 0.2f, 9);
        black.ShowBlack(() => heard.Add("second"), 0.1f, 9);
        Host.StepSeconds(0.3f);
        Hand.Tap(button.SceneObject);
        Host.StepSeconds(1);
        Hand.Tap(button.SceneObject);

        Assert.Equal(["Open", "None", "tap"], heard);
    }

    [Fact]
    public void A_hide_in_the_middle_of_the_fade_leaves_it_ready_for_the_next()
    {
        var black = BlackTransitionsManager.Instance;
        black.ShowBlack(null, 1, 9);
        Host.StepSeconds(0.2f);

        black.HideBlack(null, 0, 0.1f);
        Host.StepSeconds(2);

        Assert.Equal(TransitionsState.None, black.State);
    }

    [Fact]
    public void A_countdown_hides_when_it_reaches_nothing()
    {
        var countdown = Show<CountDownTime>("<CountDownTime times='3'><Text/></CountDownTime>");

        Host.StepSeconds(2.5f);
        Assert.Equal(("1", true), (countdown.cdText.Value, countdown.SceneObject.Active));
        Host.StepSeconds(1);

        Assert.False(countdown.SceneObject.Active);
    }
}
