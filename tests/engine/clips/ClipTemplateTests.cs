namespace Tessaroon.Engine.Tests;

public class ClipTemplateTests : ContentTest
{
    [Fact]
    public void Each_copy_of_a_template_plays_the_clip_on_its_own_objects()
    {
        var template = Parse("""
            <ClipPlayer name="Card" startWith="Flip">
              <clips>
                <Clip name="Flip">
                  <Track path="Face" field="Scale" keys="0: 0 1, 1: 1 1" />
                  <Track path="Face" field="Image.Colour" keys="0: #000, 1: #F00 OutBack" />
                  <Cue call="Play" text="Rest" />
                </Clip>
                <Clip name="Rest" />
              </clips>
              <Image name="Face" />
            </ClipPlayer>
            """);
        var table = new SceneObject("Table").Transform;
        var early = template.Copy(table);
        Host.StepSeconds(0.75f);
        var late = template.Copy(table);
        Host.StepSeconds(0.25f);

        Assert.Equal(("Rest", new Colour(1, 0, 0)), (early.Get<ClipPlayer>()!.CurrentName, early.Find<Image>("Face")!.Colour));
        Assert.Equal(0.25f, late.Find("Face")!.Transform.Scale.X, 0.001f);
    }

    [Theory]
    [InlineData("In", """<Track path="Fase" field="Scale" keys="0: 1" />""", "Test.xml:2: There is no object 'Fase'")]
    [InlineData("In", """<Track path="Face" field="Scael" keys="0: 1" />""", "Test.xml:2: .*'Scael'")]
    [InlineData("In", """<Track path="Face" field="Text.Colour" keys="0: #FFF" />""", "Test.xml:2: .*'Text.Colour'")]
    [InlineData("In", """<Track path="Face" field="Scale" keys="0: big" />""", "Test.xml:2: 'big' is no number")]
    [InlineData("In", """<Cue path="Fase" call="Play" />""", "Test.xml:2: There is no object 'Fase'")]
    [InlineData("Inn", "", "Test.xml:1: .*'Inn'")]
    public void A_name_that_leads_nowhere_is_told_once_with_its_line_and_the_other_tracks_play(string start, string xml, string message)
    {
        var template = Parse($"""
            <ClipPlayer startWith="{start}"><Image name="Face" /><clips><Clip name="In">
              {xml}
              <Track path="Face" field="Rotation" keys="0: 0, 1: 90" />
            </Clip></clips></ClipPlayer>
            """);
        Assert.Matches(message, Assert.Single(TakeErrors()));

        var card = template.Copy(new SceneObject("Table").Transform);
        card.Get<ClipPlayer>()!.Play("In");
        Host.StepSeconds(2);

        Assert.Empty(TakeErrors());
        Assert.Equal(90, card.Find("Face")!.Transform.Rotation);
    }
}
