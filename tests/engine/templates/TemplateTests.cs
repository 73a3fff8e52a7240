namespace Tessaroon.Engine.Tests;

public class TemplateTests : ContentTest
{
    [Theory]
    [InlineData("""<Object/>""", "0 0 1000 800", "0 0 1200 1000")]
    [InlineData("""<Object box="10 20 30 40"/>""", "10 20 30 40", "10 20 30 40")]
    [InlineData("""<Object box="10 20 30 40" pivot="TopRight"/>""", "10 20 30 40", "10 20 30 40")]
    [InlineData("""<Object fill="1 2 3 4"/>""", "1 2 996 794", "1 2 1196 994")]
    [InlineData("""<Object fill="{Gap} 5"/>""", "20 5 960 790", "20 5 1160 990")]
    [InlineData("""<Object right="10" bottom="20" size="100 50"/>""", "890 730 100 50", "1090 930 100 50")]
    [InlineData("""<Object top="5" height="50"/>""", "0 5 1000 50", "0 5 1200 50")]
    [InlineData("""<Object size="100" y="30"/>""", "450 380 100 100", "550 480 100 100")]
    [InlineData("""<Object at="100%-30 25%" size="10% 20"/>""", "920 190 100 20", "1110 240 120 20")]
    [InlineData("""<Image sprite="kit/Tree" at="100 200"/>""", "80 140 40 60", "80 140 40 60")]
    [InlineData("""<Card right="0"/>""", "700 20 300 200", "900 20 300 200")]
    [InlineData("""<Card size="50"/>""", "10 20 50 50", "10 20 50 50")]
    [InlineData("""<Card fill="0"/>""", "0 0 1000 800", "0 0 1200 1000")]
    public void A_rectangle_is_told_from_the_top_left_and_holds_on_to_its_edges(string xml, string box, string boxInLargerParent)
    {
        var root = Parse($"""<Object size="1000 800" pivot="TopLeft">{xml}</Object>""").Transform;

        Assert.Equal(box, Box());
        root.Size = new(1200, 1000);
        Assert.Equal(boxInLargerParent, Box());

        string Box() => root.Children[0].BoundsIn(root) is var at ? $"{at.Min.X:0} {0 - at.Max.Y:0} {at.Width:0} {at.Height:0}" : "";
    }

    [Fact]
    public void Any_public_member_of_any_component_can_be_set()
    {
        Write("Cell", """<Image name="Cell" size="7"/>""");
        var root = Parse("""
            <Sampler count="{2 + 3 * 4}" label="{0} of {{5}\nleft" place="bottomRight" tint="Night 50%" margins="1 2" limit="0.5"
                     material="Fill Gold" points="1 2, 3 4" target="Views/Cell" spot="Stars/B" graphics="Stars/*" CanvasGroup.alpha="0.25">
              <rows><Row key="a"/><Row key="b" weight="2" shows="/Stars"/></rows>
              <Object name="Stars" active="false"><Image name="A"/><Text name="B" style="Title 32 Night"> Two
                lines </Text><Object/></Object>
              <Include template="Views/Cell" at="1 1" colour="Gold"/>
            </Sampler>
            """);

        var sampler = root.Get<Sampler>()!;
        var text = root.Find<Text>("Stars/B")!;
        var gold = Colour.Parse("#FFC83A");
        Assert.Equal((14, "{0} of {5}\nleft", Alignment.BottomRight, 0.5f), (sampler.Count, sampler.Label, sampler.Place, sampler.Limit));
        Assert.Equal(("#2E335080", new Edges(1, 2, 1, 2), Material.Fill(gold)), ($"{sampler.Tint}", sampler.Margins, sampler.Material));
        Assert.Equal([new(1, 2), new(3, 4)], sampler.Points);
        Assert.Equal([new("a"), new("b", 2) { Shows = root.Find("Stars") }], sampler.Rows);
        Assert.Equal([root.Find<Image>("Stars/A")!, text], sampler.Graphics);
        Assert.Equal((Assets.Load<SceneObject>("GameAssets/Views/Cell"), text.Transform), (sampler.Target, sampler.Spot));
        Assert.Equal(("Two lines", 32, 6, "#2E3350FF"), (text.Value, text.FontSize, text.Style.Outline, $"{text.Colour}"));
        Assert.Equal((gold, new Vector2(7)), (root.Find<Image>("Cell")!.Colour, root.Find("Cell")!.Transform.Size));
        Assert.Equal((0.25f, false, null), (root.Get<CanvasGroup>()!.Alpha, root.Find("Stars")!.Active, sampler.SeenAtWaking));
    }

    [Fact]
    public void Clips_and_particles_are_written_like_anything_else()
    {
        var root = Parse("""
            <ParticleEmitter size="1..2" width="30" sprite="kit/Tree">
              <with><ClipPlayer><Clip name="In"/><Clip name="Out" loops="true"/></ClipPlayer></with>
            </ParticleEmitter>
            """);

        Assert.Equal([("In", false), ("Out", true)], root.Get<ClipPlayer>()!.Clips.Select(clip => (clip.Name, clip.Loops)));
        Assert.Equal(30, root.Transform.Width);
    }

    [Fact]
    public void A_piece_takes_parameters_content_and_changes()
    {
        var root = Parse("""
            <Object>
              <Piece name="Offer" price="1"><Card icon="Tree">Only {price}!<Button name="Buy"/><Slot/></Card></Piece>
              <Card/>
              <Offer price="{Gap}" colour="Gold">
                <Object name="Extra"/>
                <Change path="Title" rich="false"><Object name="Dot"/></Change>
              </Offer>
            </Object>
            """);

        Assert.Equal("Object(Card(Title Body) Offer(Title(Dot) Body(Buy Extra) Icon))", Outline(root));
        Assert.Equal([("none given", true), ("Only 20!", false)], root.GetAllBelow<Text>().Select(text => (text.Value, text.Rich)));
        Assert.Equal(("#FFC83AFF", 3), ($"{root.Find<Image>("Offer")!.Colour}", root.GetBelow<Button>()!.Sink));
    }

    [Theory]
    [InlineData("""<Repeat count="3"><Object name="A{n}"/></Repeat>""", "A1 A2 A3")]
    [InlineData("""<Repeat count="3" columns="2"><Object name="{row}-{column}"/></Repeat>""", "0-0 0-1 1-0")]
    [InlineData("""<Repeat each="a b" as="x"><Repeat each="c d, e"><Object name="{x}{item}"/></Repeat></Repeat>""", "ac d ae bc d be")]
    [InlineData("""<Repeat count="4"><Object unless="{i == 1}" name="{i >= 2 ? 'high' : -(i + 1) / 2}"/></Repeat>""", "-0.5 high high")]
    [InlineData("""<Repeat count="4"><Object name="{1 + i % 3 * 2}"/></Repeat>""", "1 3 5 1")]
    public void Repeats_and_conditions_write_objects_out(string xml, string names) =>
        Assert.Equal($"Object({names})", Outline(Parse($"<Object>{xml}</Object>")));

    [Theory]
    [InlineData("""<Imgae sprite="kit/Tree">x</Imgae>""", "no component or piece 'Imgae'. Did you mean 'Image'?")]
    [InlineData("""<Image color="Gold"/>""", "'color'. Did you mean 'colour'?")]
    [InlineData("""<Card icno="Tree"/>""", "'icno'. Did you mean 'icon'?")]
    [InlineData("""<Image colour="Glod"/>""", "no colour 'Glod'. Did you mean 'Gold'?")]
    [InlineData("""<Image sprite="kit/Tre" at="1 1"/>""", "'Tre'. Did you mean 'Tree'?")]
    [InlineData("""<Image sprite="Tree"/>""", "should name its set")]
    [InlineData("""<Text style="Huge"/>""", "no text style 'Huge'. There are: Title")]
    [InlineData("""<Text alignment="Center"/>""", "Did you mean 'Centre'?")]
    [InlineData("""<Text lines="1.5"/>""", "'1.5' is no whole number")]
    [InlineData("""<Text with="Image"/>""", "An object shows one thing")]
    [InlineData("""<Object box="1 2 3"/>""", "should be 4 numbers")]
    [InlineData("""<Object left="1" right="1" width="1"/>""", "says too much")]
    [InlineData("""<Object width="NaN"/>""", "'NaN' is no number")]
    [InlineData("""<Object width="{Gpa}"/>""", "Did you mean 'Gap'?")]
    [InlineData("""<Object width="{1 +}"/>""", "ends too early")]
    [InlineData("""<Object>words</Object>""", "takes no text")]
    [InlineData("""<Sampler target="../Lats"/>""", "Did you mean 'Last'?")]
    [InlineData("""<Sampler graphics="../Last"/>""", "'Last' has no Graphic")]
    [InlineData("""<Sampler><rows><Row weight="2"/></rows></Sampler>""", "<Row> needs 'key'")]
    [InlineData("""<Card><Change path="Titel"/></Card>""", "Did you mean 'Title'?")]
    [InlineData("""<Repeat count="9"><Image mode="Wavy"/></Repeat>""", "no ImageMode 'Wavy'")]
    [InlineData("""<Repeat count="1e9"><Object/></Repeat>""", "too many")]
    [InlineData("""<Repeat count="9999"><Repeat count="9999"><Repeat count="9999"/></Repeat></Repeat>""", "more than 20000 rounds")]
    [InlineData("""<Include template="Views/Nothing" colour="Gold"/>""", "'Views/Nothing.xml' is missing")]
    public void A_mistake_is_told_once_with_its_line_and_the_rest_appears(string xml, string message)
    {
        var root = Parse($"<Object>\n{xml}\n<Object name=\"Last\"/></Object>");

        var error = Assert.Single(TakeErrors());
        Assert.StartsWith("Test.xml:2: ", error);
        Assert.Contains(message, error);
        Assert.NotNull(root.Copy().Find("Last"));
    }

    [Fact]
    public void A_formula_of_endless_brackets_is_a_mistake_and_no_crash() => A_mistake_is_told_once_with_its_line_and_the_rest_appears(
        $"<Object width='{{{new string('(', 100_000)}}}'/>", "A formula has more");

    [Fact]
    public void A_figure_that_starts_with_an_unknown_move_says_so_with_its_line()
    {
        Save(Path.Combine(Rendered, AssetNames.Figures + "Doll.figure"), "bone body\nmove idle 1 loops"u8.ToArray());

        A_mistake_is_told_once_with_its_line_and_the_rest_appears("<Figure data='Figures/Doll' startWith='idel'/>", "Did you mean 'idle'?");
    }

    [Fact]
    public void A_mistake_inside_a_piece_names_both_places_and_a_missing_picture_shows_nothing()
    {
        var root = Parse("<Object>\n\n<Card icon='Nothing'/></Object>");

        Assert.Matches(@"cards\.xml:6: .*used at Test\.xml:3", Assert.Single(TakeErrors()));
        Assert.True(root.Find<Image>("Card/Icon")!.Sprite!.IsMissing);
    }

    [Theory]
    [InlineData("<Object>\n<Image>\n</Object>", "Bad.xml:3: ")]
    [InlineData("""<!DOCTYPE a [<!ENTITY b SYSTEM "file:///etc/passwd">]><Text>&b;</Text>""", "Bad.xml:")]
    [InlineData("""<Object><Include template="Views/Bad"/></Object>""", "holds itself")]
    public void A_template_that_cannot_be_read_to_its_end_says_so(string xml, string message)
    {
        Write("Bad", xml);

        Assets.Load<SceneObject>("GameAssets/Views/Bad");

        Assert.Contains(message, Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_template_tells_what_it_needs_without_the_classes_of_the_game()
    {
        var xml = """<OfTheGame click="Sound/Pop"><Card/><with><X><Row hero="Figures/Ada"/></X></with></OfTheGame>"""u8;

        var mentioned = Template.Mentions(xml.ToArray(), "Test.xml", ViewTheme.Of(Assets));

        Assert.Empty(new[] { "GameAssets/Sound/Pop", "GameAssets/Figures/Ada", "GameAssets/IconObjectDictionary/kit" }.Except(mentioned));
    }

    private static string Outline(SceneObject root) => root.Transform.ChildCount == 0 ? root.Name
        : $"{root.Name}({string.Join(' ', root.Transform.Children.ToArray().Select(child => Outline(child.SceneObject)))})";
}
