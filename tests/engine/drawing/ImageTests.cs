/*
 * Checks the geometry, texture coordinates and colours that an Image or a Line leaves in a frame.
 * The tests set properties first and then step the host, because the vertices they read come from
 * the last frame. Expected numbers follow from the default box of -50 to 50 on both axes, or from
 * the area that is given to Put.
 */
namespace Tessaroon.Engine.Tests;

public sealed class ImageTests : DrawingTest
{
    /// <summary>
    /// The margins are left 10, top 8, right 20 and bottom 16, so they need 30 by 24. At width 15
    /// only half of 30 fits, and both axes shrink by that half: left 5, bottom 8. The middle column
    /// vanishes, which leaves 2 x 3 = 6 pieces. At height 6 the factor is 6 / 24, giving 2.5 and 4.
    /// </summary>
    [Theory]
    [InlineData(200, 100, 9, 10, 16)]
    [InlineData(15, 100, 6, 5, 8)]
    [InlineData(200, 6, 6, 2.5f, 4)]
    public void Margins_keep_their_size_until_they_must_shrink(float width, float height, int pieces, float left, float bottom)
    {
        Put(area: new(0, 0, width, height), sprite: Picture(40, 40, new(10, 8, 20, 16)));
        Host.Step();
        Assert.Equal((pieces, new Rect(0, 0, left, bottom), width * height), (Quads.Length, Areas[0], Surface));
    }

    /// <summary>
    /// A width of 80 holds two tiles of 32 and a rest of 16. The last quad must also take just 16
    /// pixels of the texture; 32 would mean a squeezed picture.
    /// </summary>
    [Fact]
    public void The_last_tiles_are_cut_and_not_squeezed()
    {
        Put(area: new(0, 0, 80, 32), sprite: Picture()).Mode = ImageMode.Tiled;
        Host.Step();
        Assert.Equal([32, 32, 16], Areas.Select(area => area.Width));
        Assert.Equal([32, 32, 16], Quads.Select(quad => (quad[1].Uv.X - quad[0].Uv.X) * Atlas.PageSide));
    }

    /// <summary>
    /// Round fills start at the top: a clockwise quarter is the upper right square. Three quarters
    /// already touch all four sides, so there the box is full and the surface alone proves the
    /// share. The margins split the picture into pieces, so the cut has to run across several
    /// quads.
    /// </summary>
    [Theory]
    [InlineData(FillDirection.FromLeft, 0.25f, -50, -50, 25, 100)]
    [InlineData(FillDirection.FromRight, 0.25f, 25, -50, 25, 100)]
    [InlineData(FillDirection.FromBottom, 0.25f, -50, -50, 100, 25)]
    [InlineData(FillDirection.FromTop, 0.25f, -50, 25, 100, 25)]
    [InlineData(FillDirection.Clockwise, 0.25f, 0, 0, 50, 50)]
    [InlineData(FillDirection.Clockwise, 0.5f, 0, -50, 50, 100)]
    [InlineData(FillDirection.Anticlockwise, 0.25f, -50, 0, 50, 50)]
    [InlineData(FillDirection.Anticlockwise, 0.75f, -50, -50, 100, 100)]
    public void A_fill_shows_its_share_from_its_side(
        FillDirection fill, float amount, float x, float y, float width, float height)
    {
        var image = Put(sprite: Picture(edges: new(8)));
        image.Fill = fill;
        image.FillAmount = amount;
        Host.Step();
        Assert.Equal(new(x, y, width, height), Areas.Aggregate((all, each) => all.Union(each)));
        Assert.Equal(amount * 100 * 100, Surface, 0.1f);
    }

    [Theory]
    [InlineData(float.NaN, 0)]
    [InlineData(float.PositiveInfinity, 10_000)]
    public void A_fill_survives_a_division_by_zero(float amount, float surface)
    {
        Put().FillAmount = amount;
        Host.Step();
        Assert.Equal(surface, Surface);
    }

    /// <summary>
    /// The picture is twice as wide as high, so a height of 50 allows a width of 100, centred at 50
    /// to 150. Mirrored, its least U lies on the right edge, at 150.
    /// </summary>
    [Fact]
    public void A_mirrored_picture_that_keeps_its_aspect_stays_in_its_place()
    {
        var image = Put(area: new(0, 0, 200, 50), sprite: Picture(64, 32));
        image.KeepAspect = true;
        image.MirrorX = true;
        Host.Step();
        Assert.Equal(new(50, 0, 100, 50), Assert.Single(Areas));
        Assert.Equal(150, Quads[0].MinBy(vertex => vertex.Uv.X).Position.X);
    }

    [Fact]
    public void The_native_size_is_in_canvas_units()
    {
        var image = Put(sprite: Sprite.FromPixels("Dense", 8, 4, new byte[8 * 4 * 4], density: 2));
        // Stretching first makes sure that the native size, 8 x 4 pixels at density 2, holds
        // whatever the anchors are.
        image.Transform.Stretch();
        image.SetNativeSize();
        Assert.Equal((new Vector2(4, 2), 4f), (image.Transform.Size, image.PreferredWidth));
    }

    [Fact]
    public void A_missing_picture_is_a_box_only_under_the_development_switch()
    {
        Put(sprite: Sprite.Missing("icons/Nothing"));
        // The order ends with false, which also leaves the static switch off afterwards.
        foreach (var shown in (bool[])[false, true, false])
        {
            Painter.ShowsMissing = shown;
            Host.Step();
            Assert.Equal(shown, Quads.Length == 1);
        }
    }

    [Fact]
    public void Group_alpha_and_a_cross_fade_multiply_whatever_the_time_scale()
    {
        var image = Put(new SceneObject("Group").Add(new CanvasGroup { Alpha = 0.8f }).SceneObject);
        image.Colour = new(1, 0, 0);
        Time.Scale = 0;
        image.CrossFadeAlpha(0, 1);
        Host.StepSeconds(0.5f);
        // Half of the fade leaves 0.5, times 0.8 is 0.4, and 0.4 x 255 is 0x66. Red carries the
        // same value because the colour is multiplied by its alpha.
        Assert.Equal(0x66_00_00_66u, Quads[0][0].Colour);
    }

    [Fact]
    public void A_line_is_hit_along_its_stroke_and_survives_repeated_points_and_turns_on_the_spot()
    {
        var line = new SceneObject("Line").Add(new Line { Thickness = 10, Touchable = true });
        line.Points = [new(0, 0), new(0, 0), new(200, 0), new(100, 0)];
        Host.Step();
        // The drawn stroke reaches half a unit beyond the thickness on both sides, but a hit at 6
        // is already outside.
        Assert.Equal(new(0, -5.5f, 200, 11), Around(Painter.Frame.Vertices.Select(vertex => vertex.Position)));
        Assert.Equal((1, 0), (HitAt(150, 4).Length, HitAt(150, 6).Length));
    }
}
