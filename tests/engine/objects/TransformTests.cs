namespace Tessaroon.Engine.Tests;

public class TransformTests : EngineTest
{
    private readonly Transform parent = new SceneObject("Parent").Transform;
    private readonly Transform child;

    public TransformTests()
    {
        parent.Size = new(1000, 600);
        child = new SceneObject("Child", parent).Transform;
    }

    [Fact]
    public void A_stretched_rectangle_follows_its_parent_in_the_same_statement()
    {
        child.Pivot = new(0, 1);
        child.Stretch(new Edges(10, 20, 30, 40));
        parent.Width = 500;

        Assert.Equal(new Rect(new(-240, -260), new(220, 280)), child.BoundsIn(parent));
        Assert.Equal(new Vector2(-40, -60), child.SizeDelta);
        Assert.Equal((new Vector2(10, 40), new Vector2(-30, -20)), (child.OffsetMin, child.OffsetMax));
    }

    [Fact]
    public void Moving_the_pivot_of_the_parent_keeps_an_anchored_child_at_its_corner()
    {
        child.Place(Vector2.One, Vector2.One, Vector2.One, default, new(100));
        parent.Pivot = Vector2.Zero;
        Assert.Equal(new Vector2(1000, 600), child.LocalPosition);
    }

    [Fact]
    public void A_world_position_can_be_read_back_as_an_anchored_one_at_once()
    {
        parent.Scale = new(2);
        child.AnchorMin = child.AnchorMax = new(0, 1);
        child.WorldPosition = new(1, -1);

        Assert.Equal(new Vector2(596, -396), child.AnchoredPosition);
        Assert.Equal(new Vector2(540 + 192, 960 - 192), child.LocalToScreen(default));
    }

    [Theory]
    [InlineData(2, 2, 30)]
    [InlineData(-1, 1, 0)]
    [InlineData(-0.5f, 0.5f, 120)]
    public void Changing_the_parent_can_keep_the_place_on_the_screen(float scaleX, float scaleY, float degrees)
    {
        var other = new SceneObject("Other").Transform;
        other.LocalPosition = new(70, -30);
        other.Scale = new(scaleX, scaleY);
        other.Rotation = degrees;
        child.Stretch(new Edges(50));
        var before = child.LocalToCanvas(child.Rect.Max);

        child.SetParent(other, keepWorld: true);

        Assert.True(Vector2.Distance(before, child.LocalToCanvas(child.Rect.Max)) < 0.01f);
    }

    [Theory]
    [InlineData(9, 16, 1080, 1920)]
    [InlineData(1, 2, 1080, 2160)]
    [InlineData(1, 3, 1080, 2376)]
    [InlineData(16, 9, 1440, 1920)]
    public void Every_window_shape_gives_a_phone_that_holds_the_whole_design(int across, int up, int width, int height)
    {
        Display.Reset(new(across, up));
        Assert.Equal(new Vector2(width, height), Display.Size);
    }
}
