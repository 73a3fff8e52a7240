namespace Tessaroon.Client.Tests;

public class ButtonTests : WidgetTest
{
    private const string Plain = "<Image size='400 200' with='GameButton'/>";

    private readonly List<string> heard = [];

    [Fact]
    public void A_click_reaches_the_event_then_the_listeners_and_once_the_guide()
    {
        var button = Listen(Show<GameButton>(Plain));

        Hand.Tap(button.SceneObject);
        Hand.Tap(button.SceneObject);

        Assert.Equal(["click", "listener", "guide", "click", "listener"], heard);
    }

    [Fact]
    public void A_payment_that_was_answered_is_followed_by_the_next_one_only_after_a_pause()
    {
        var button = Show<GameButton>(Plain);
        var guard = new PaymentGuard();
        var payments = new List<bool>();
        button.Clicked += () =>
        {
            payments.Add(guard.Passes());
            guard.Release();
        };

        Hand.Tap(button.SceneObject);
        Hand.Tap(button.SceneObject);
        Host.StepSeconds(1);
        Hand.Tap(button.SceneObject);

        Assert.Equal([true, true], payments);
    }

    [Fact]
    public void The_guide_can_keep_one_click_to_itself()
    {
        var button = Listen(Show<GameButton>(Plain));
        button.IsBanFunction = true;
        button.TriggerGuideID = 7;

        Hand.Tap(button.SceneObject);

        Assert.Equal(["guide"], heard);
        Assert.Equal((false, 0), (button.IsBanFunction, button.TriggerGuideID));
    }

    [Fact]
    public void A_greyed_button_neither_moves_nor_clicks_but_says_that_it_was_tapped()
    {
        var button = Listen(Show<GameButton>(Plain));
        button.SetButtonEnable(false);

        Hold(Hand.Middle(button.SceneObject), 0.2f);
        Assert.Equal((Material.Grey, Vector2.One), (button.Get<Image>()!.Material, button.Transform.Scale));
        Hand.Release();
        button.SetButtonEnable(true);

        Assert.Equal(["refused"], heard);
        Assert.Equal(Material.Normal, button.Get<Image>()!.Material);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Setting_the_state_that_a_button_has_restores_its_look(bool enabled)
    {
        var button = Show<GameButton>(Plain);
        var image = button.Get<Image>()!;
        button.SetButtonEnable(enabled);
        var look = image.Material;
        image.Material = enabled ? Material.Grey : Material.Normal;

        button.SetButtonEnable(enabled);

        Assert.Equal(look, image.Material);
    }

    [Theory]
    [InlineData(Plain, 0.95f, false)]
    [InlineData("<RoundButton icon='icons/Gem'/>", 0.95f, false)]
    [InlineData("<Button>A</Button>", 1, true)]
    [InlineData("<Button isPlayAnim='false'>A</Button>", 1, false)]
    public void A_held_button_shrinks_or_sinks_and_finds_back_to_the_scale_it_was_given(string xml, float factor, bool sinks)
    {
        var button = Show<GameButton>(xml);
        var face = button.Face?.AnchoredPosition;
        button.Transform.Scale = new(0.5f);
        Time.Scale = 0;

        Hold(Hand.Middle(button.SceneObject), 0.1f);
        Assert.Equal((0.5f * factor, sinks), (button.Transform.Scale.X, button.Face?.AnchoredPosition != face));
        Hand.Release();
        Host.StepSeconds(0.1f);

        Assert.Equal((0.5f, face), (button.Transform.Scale.X, button.Face?.AnchoredPosition));
    }

    [Theory]
    [InlineData(198, true)]
    [InlineData(260, false)]
    public void A_finger_on_the_edge_clicks_and_one_that_slid_off_does_not(float releasedAt, bool clicks)
    {
        var middle = Hand.Middle(Listen(Show<GameButton>(Plain)).SceneObject);

        Hold(middle + new Vector2(198, 0), 0.2f);
        Hand.MoveTo(middle + new Vector2(releasedAt, 0));
        Hand.Release();

        Assert.Equal(clicks, heard.Contains("click"));
    }

    [Theory]
    [InlineData(0, "click")]
    [InlineData(1, "confirm")]
    [InlineData(2, "click")]
    public void A_click_plays_the_chosen_sound(int index, string sound)
    {
        PlayerModel.Instance.SetSoundSetting(true);
        var button = Show<GameButton>(Plain);
        button.SetMusicIndex(index);

        button.Click();

        Until(() => Sounding.Contains(sound));
    }

    [Fact]
    public void A_tab_sounds_under_the_finger_but_not_when_code_opens_it()
    {
        PlayerModel.Instance.SetSoundSetting(true);
        var first = Show<Toggle>("<Tabs><Tab>A</Tab><Tab isOn='true'>B</Tab></Tabs>");

        first.IsOn = true;
        Hand.Tap(first.SceneObject);
        Host.StepSeconds(0.5f);
        Assert.Empty(Sounding);

        Hand.Tap(first.Transform.Parent!.Children[1].SceneObject);
        Until(() => Sounding.Contains("click"));
    }

    [Theory]
    [InlineData(0.1f, "click")]
    [InlineData(0.3f, "")]
    [InlineData(0.8f, "True 1, True 2, True 3, False 0")]
    public void A_long_press_repeats_and_is_no_click(float seconds, string expected)
    {
        var button = Show<UIButton>("<Image size='200' with='UIButton'/>");
        button.Clicked += () => heard.Add("click");
        button.onPress += (isHeld, index) => heard.Add($"{isHeld} {index}");

        Hold(Hand.Middle(button.SceneObject), seconds);
        Hand.Release();
        Host.StepSeconds(1);

        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void A_drag_that_begins_on_a_button_after_taps_on_something_else_does_not_hold_it()
    {
        var button = Show<UIButton>("<Image size='200' with='UIButton'/>");
        button.onPress += (isHeld, index) => heard.Add($"{isHeld} {index}");

        Hand.Tap(button.SceneObject);
        Pointer.EndRun();
        Host.StepSeconds(0.3f);
        Hand.Press(button.SceneObject);
        Hand.MoveTo(Hand.Position + new Vector2(400, 0));
        Host.StepSeconds(1);

        Assert.Empty(heard);
    }

    [Fact]
    public void Each_of_some_quick_taps_on_a_button_that_can_be_held_counts()
    {
        var button = Show<UIButton>("<Image size='200' with='UIButton'/>");
        button.Clicked += () => heard.Add("click");

        for (var tap = 0; tap < 4; tap++)
        {
            Hold(Hand.Middle(button.SceneObject), 0.08f);
            Hand.Release();
            Host.StepSeconds(0.12f);
        }

        Assert.Equal(4, heard.Count);
    }

    [Fact]
    public void A_short_tap_during_a_long_frame_is_a_click_of_a_button_that_can_be_held()
    {
        var button = Show<UIButton>("<Image size='200' with='UIButton'/>");
        button.Clicked += () => heard.Add("click");

        Hand.Press(button.SceneObject);
        Input.QueueUp(0, Hand.Position);
        Host.Step(0.8f);

        Assert.Equal(["click"], heard);
    }

    [Theory]
    [InlineData(-50, "lower")]
    [InlineData(50, "upper")]
    [InlineData(140, "")]
    public void A_tap_beside_a_polygon_goes_to_its_namesake_underneath(float x, string expected)
    {
        var lower = Show<PolygonButton>("""
            <Image name="Shape" size="300" tag="lower" PolygonButton.points="0 -100, 0 100, -100 0"/>
            <Image name="Shape" size="300" tag="upper" PolygonButton.points="0 -100, 0 100, 100 0"/>
            """);
        foreach (var button in Stage.FindAll<PolygonButton>()) button.onClick = source => heard.Add(source.Tag);

        Hand.Tap(Hand.Middle(lower.SceneObject) + new Vector2(x, 0));

        Assert.Equal(expected, string.Join(", ", heard));
    }

    private void Hold(Vector2 point, float seconds)
    {
        Hand.Press(point);
        Host.StepSeconds(seconds);
    }

    private GameButton Listen(GameButton button)
    {
        button.onGuideClick += () => heard.Add("guide");
        button.AddListener(_ => heard.Add("listener"));
        button.onEnableClick += () => heard.Add("click");
        button.onUnEnableClick += () => heard.Add("refused");
        return button;
    }
}
