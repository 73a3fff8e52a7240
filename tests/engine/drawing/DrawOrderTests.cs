namespace Tessaroon.Engine.Tests;

public sealed class DrawOrderTests : DrawingTest
{
    private readonly SceneObject root = new SceneObject("Root").Add<HitTester>().SceneObject;

    [Fact]
    public void Sorting_orders_come_before_the_tree_and_hits_go_the_same_way_backwards()
    {
        Image Numbered(int number, SceneObject parent) => Put(parent, new(-10, -10, 20 + number, 20), name: $"{number}");
        var window = Layer(20, root);
        Numbered(6, Layer(30, root));
        Numbered(2, window);
        Numbered(3, Layer(20, window));
        Numbered(5, window).Order = 24;
        Numbered(4, window);
        Numbered(1, Numbered(0, root).SceneObject);

        Host.Step();

        Assert.Equal([0, 1, 2, 3, 4, 5, 6], Areas.Select(area => (int)area.Width - 20));
        Assert.Equal(["6", "5", "4", "3", "2", "1", "0"], HitAt(0, 0));
    }

    [Theory]
    [InlineData("canvas off", false, false)]
    [InlineData("object off", false, false)]
    [InlineData("image off", false, false)]
    [InlineData("no size", false, false)]
    [InlineData("clear", false, true)]
    [InlineData("faded group", false, true)]
    [InlineData("missing picture", false, true)]
    [InlineData("no tester", true, false)]
    [InlineData("untouchable", true, false)]
    [InlineData("untouchable group", true, false)]
    [InlineData("filter", true, false)]
    [InlineData("mirrored", true, true)]
    public void Being_seen_and_being_hit_are_two_things(string change, bool seen, bool hit)
    {
        var layer = Layer(10, root);
        var image = Put(layer);
        switch (change)
        {
            case "canvas off": root.Get<Canvas>()!.Enabled = false; break;
            case "object off": layer.Active = false; break;
            case "image off": image.Enabled = false; break;
            case "no size": image.Transform.Width = 0; break;
            case "clear": image.Colour = Colour.Clear; break;
            case "faded group": root.Add(new CanvasGroup { Alpha = 0 }); break;
            case "missing picture": image.Sprite = Sprite.Missing("icons/Nothing"); break;
            case "no tester": layer.Get<HitTester>()!.DestroyNow(); break;
            case "untouchable": image.Touchable = false; break;
            case "untouchable group": root.Add(new CanvasGroup { Touchable = false }); break;
            case "filter": layer.Add<Refusal>(); break;
            case "mirrored": layer.Transform.Scale = new(-1, 2); break;
        }

        Host.Step();

        Assert.Equal((seen, hit), (Quads.Length > 0, HitAt(0, 0).Length > 0));
    }

    [Fact]
    public void A_hit_test_sees_a_change_of_the_same_moment()
    {
        var image = Put(root);
        Host.Step();
        image.Transform.Scale = new(2);
        Assert.Single(HitAt(90, 0));
        image.Transform.Scale = Vector2.Zero;
        Assert.Empty(HitAt(0, 0));
    }

    [Fact]
    public void Raising_shifts_what_sorts_by_itself_even_when_inactive()
    {
        var window = Layer(20, root);
        var holder = new SceneObject("Holder", window.Transform) { Active = false };
        SceneObject[] parts =
        [
            Put(holder).SceneObject,
            Put(Layer(2, holder)).SceneObject,
            new SceneObject("Sparks", holder.Transform).Add<ParticleEmitter>().SceneObject,
        ];

        SortingOrder.Raise(holder, 31);

        Assert.Equal([20, 33, 31], parts.Select(SortingOrder.Of));
    }

    [Theory]
    [InlineData(0, 540, 960)]
    [InlineData(1, 1080, 1920)]
    public void The_outermost_canvas_covers_the_screen_in_the_units_of_its_scaler(float match, float width, float height)
    {
        root.Add(new CanvasScaler { ReferenceSize = new(540, 1920) }).Match = match;
        Assert.Equal(new(width, height), root.Transform.Size);
        Assert.Equal(Display.Size, root.Transform.BoundsIn(null).Size);
    }

    [Fact]
    public void A_graphic_that_fails_is_logged_once_and_the_others_are_drawn()
    {
        new SceneObject("Bad", root.Transform).Add<Failing>();
        Put(root);
        Host.StepFrames(3);
        Assert.Contains("Root/Bad", Assert.Single(TakeErrors()));
        Assert.Single(Quads);
    }

    private static SceneObject Layer(int order, SceneObject parent)
    {
        var layer = new SceneObject($"Layer {order}", parent.Transform);
        layer.Add(new Canvas { OverrideOrder = true, Order = order });
        return layer.Add<HitTester>().SceneObject;
    }

    private sealed class Refusal : Component, IHitFilter
    {
        public bool Accepts(Vector2 screenPoint) => false;
    }

    private sealed class Failing : Graphic
    {
        public override void Draw(Brush brush) => throw new InvalidOperationException();
    }
}
