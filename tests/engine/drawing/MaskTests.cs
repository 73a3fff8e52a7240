/*
 * Checks what masks leave of the images below them, in the vertices and in the hits. Masked builds
 * a mask of a given type and returns its object, which then serves as the parent for Put or for
 * another mask. Areas count from the middle of the parent, so nested ones shift with it.
 */
namespace Tessaroon.Engine.Tests;

public sealed class MaskTests : DrawingTest
{
    [Fact]
    public void Nested_rectangles_cut_pictures_and_hits_without_breaking_the_batch()
    {
        var outer = Masked<RectMask>(null, new(-50, -50, 100, 100));
        var inner = Masked<RectMask>(outer, new(0, -100, 200, 200));
        // The inner mask has its middle at x 100, so this picture spans -100 to 100 on the stage.
        // Both masks together leave x 0 to 50 and y -50 to 50, and the texture is cut to the same
        // 50 by 100 pixels.
        Put(inner, new(-200, -100, 200, 200), Picture(200, 200));
        // This one lands at x 100 to 120, outside the outer mask, and must leave no quad.
        Put(inner, new(0, 0, 20, 20));
        Put(area: new(300, 300, 10, 10));

        Host.Step();

        Assert.Equal([new(0, -50, 50, 100), new(300, 300, 10, 10)], Areas);
        Assert.Equal(new(50, 100), Around(Quads[0].Select(vertex => vertex.Uv * Atlas.PageSide)).Size);
        Assert.Single(Painter.Frame.Batches.ToArray());
        Assert.Equal((1, 0, 0), (HitAt(25, 0).Length, HitAt(-25, 0).Length, HitAt(75, 0).Length));
    }

    /// <summary>
    /// Turned by 45 degrees, the square reaches about 70.7 along the axes, so (65, 0) is inside.
    /// The point (45, 45) lies about 63.6 from the middle, across a side that is 50 away, though an
    /// unturned mask would hold it.
    /// </summary>
    [Fact]
    public void A_turned_rectangle_cuts_along_its_own_sides()
    {
        var mask = Masked<RectMask>(null, new(-50, -50, 100, 100));
        mask.Transform.Rotation = 45;
        Put(mask, new(-500, -500, 1000, 1000));
        Host.Step();
        Assert.Equal(100 * 100, Surface, 1f);
        Assert.Equal((1, 0), (HitAt(65, 0).Length, HitAt(45, 45).Length));
    }

    [Fact]
    public void A_canvas_that_sorts_by_itself_leaves_the_mask_but_a_graphic_that_does_stays()
    {
        var mask = Masked<RectMask>(new SceneObject("Root").Add<Canvas>().SceneObject, new(-10, -10, 20, 20));
        Put(mask).Order = 1;
        // Its own canvas takes this image out of the mask, so it keeps its width of 100.
        Put(mask).SceneObject.Add(new Canvas { OverrideOrder = true, Order = 2 });
        Host.Step();
        Assert.Equal([20, 100], Areas.Select(area => area.Width));
    }

    [Fact]
    public void A_mask_whose_picture_is_missing_cuts_by_its_rectangle()
    {
        var mask = Masked<Mask>(null, new(-10, -10, 20, 20));
        mask.Add(new Image { Sprite = Sprite.Missing("theme/Nothing") });
        Put(mask);
        Host.Step();
        Assert.Equal(20 * 20, Surface, 0.1f);
    }

    [Fact]
    public void Masks_looks_and_shadows_allocate_nothing_from_frame_to_frame()
    {
        var mask = Masked<Mask>(Masked<RectMask>(null, new(-40, -40, 80, 80)), new(-50, -50, 100, 100));
        mask.Add(new Image { Sprite = Picture(edges: new(8)) });
        var image = Put(mask, sprite: Picture());
        image.Material = Material.Grey;
        image.Fill = FillDirection.Clockwise;
        image.FillAmount = 0.7f;
        image.SceneObject.Add<Shadow>();
        Assert.Equal(0, Host.BytesOfFrames());
    }

    private static SceneObject Masked<T>(SceneObject? parent, Rect area) where T : Component, new()
    {
        var mask = new SceneObject("Mask", parent?.Transform);
        mask.Transform.Size = area.Size;
        mask.Transform.LocalPosition = area.Centre;
        return mask.Add<T>().SceneObject;
    }
}
