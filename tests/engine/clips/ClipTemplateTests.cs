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
                <Clip name="Rest" length="5" />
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
}
