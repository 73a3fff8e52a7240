namespace Tessaroon.Client.Tests;

/// <summary>The shared template pieces react to taps.</summary>
public class PieceTests : EngineTest
{
    private readonly PackedAssets assets = new(ContentFolders.Data);

    [Theory]
    [InlineData("<Window title='A'/>")]
    [InlineData("<Button icon='icons/Gem'>A</Button>")]
    [InlineData("<PayButton price='1'>A</PayButton>")]
    [InlineData("<RoundButton icon='icons/Gem'/>")]
    [InlineData("<Counter add='true'>1</Counter>")]
    public void A_button_clicks(string xml)
    {
        var button = Show<Button>(xml);
        var clicks = 0;
        button.Clicked += () => clicks++;

        Hand.Tap(button.SceneObject);

        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_locked_button_pales_with_its_text_and_comes_back()
    {
        var button = Show<Button>("<Button interactable='false'>A</Button>");
        var image = button.Get<Image>()!;
        var text = button.SceneObject.GetBelow<Text>()!;
        Assert.Equal(("OrangeDisabled", ViewTheme.Of(assets).Colours["Parchment"]), (image.Sprite!.Name, text.Colour));

        button.Interactable = true;

        Assert.Equal(("Orange", Colour.White), (image.Sprite.Name, text.Colour));
    }

    [Theory]
    [InlineData("<Toggle name='It' width='600'>Music</Toggle>")]
    [InlineData("<CheckBox name='It'/>")]
    [InlineData("<Tabs><Tab>A</Tab><Tab name='It' icon='icons/Gem'/></Tabs>")]
    public void A_toggle_goes_on_and_no_other_stays_on(string xml)
    {
        Show<Toggle>(xml);

        Hand.Tap(Stage.Find("It")!);

        Assert.Equal(["It"], Stage.FindAll<Toggle>().Where(each => each.OnObject!.Active).Select(each => each.Name));
    }

    [Fact]
    public void A_slider_follows_the_finger_and_a_bar_does_not()
    {
        var slider = Show<Slider>("<Slider/><Bar y='300' value='0.2'/>");

        Hand.Tap(slider.SceneObject);
        Hand.Tap(Stage.Find("Bar")!);

        Assert.Equal([0.5f, 0.2f], Stage.FindAll<Slider>().Select(each => MathF.Round(each.Value, 2)));
    }

    [Fact]
    public void A_field_takes_what_is_typed()
    {
        var field = Show<TextInput>("<InputField hint='Name'/>");

        Hand.Tap(field.SceneObject);
        Hand.Type("Ada");

        Assert.Equal("Ada", field.Label!.Value);
    }

    [Fact]
    public void A_drop_down_takes_the_row_that_is_tapped()
    {
        var dropDown = Show<DropDown>("<DropDown options='One, Two, Three'/>");

        Hand.Tap(dropDown.SceneObject);
        Hand.Tap(Stage.FindAll<Text>().Single(text => text.Value == "Three").SceneObject);

        Assert.Equal("Three", dropDown.Caption!.Value);
    }

    [Theory]
    [InlineData("")]
    [InlineData("140")]
    public void A_scroll_view_moves_with_its_bar(string cell)
    {
        var view = Show<ScrollView>($"<ScrollView size='500' cell='{cell}'><Repeat count='30'><ItemCell/></Repeat></ScrollView>");

        Hand.Drag(view.SceneObject, new(0, 200));

        Assert.InRange(view.VerticalBar!.Value, 0.5f, 0.99f);
    }

    public override void Dispose()
    {
        assets.Dispose();
        base.Dispose();
    }

    private T Show<T>(string xml) where T : Component
    {
        var canvas = Template.Parse($"<HitTester>{xml}</HitTester>", "Test.xml", assets)!.Copy();
        Host.Settle();
        return canvas.GetBelow<T>()!;
    }
}
