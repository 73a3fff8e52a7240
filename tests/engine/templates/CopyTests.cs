namespace Tessaroon.Engine.Tests;

public class CopyTests : EngineTest
{
    private readonly SceneObject template = SceneObject.OffStage("Row"), child, stranger = new("Stranger");
    private readonly Sampler sampler;

    public CopyTests()
    {
        child = new("Child", template.Transform) { Active = false, Layer = 5 };
        child.Transform.Stretch(new(1, 2, 3, 4));
        sampler = template.Add(new Sampler
        {
            Count = 3, Secret = 9, Callback = () => { }, Points = [new(1, 2)], Target = child, Spot = stranger.Transform,
            Graphics = [child.Add(new Image { Enabled = false })], Rows = [new("a") { Shows = child }],
        });
    }

    [Fact]
    public void A_copy_has_the_members_and_rectangles_but_nothing_of_the_running_game()
    {
        var copy = template.Copy();

        var twin = copy.Get<Sampler>()!;
        var below = copy.Find("Child")!;
        Assert.Equal(("Row(Clone)", 3, 0, null), (copy.Name, twin.Count, twin.Secret, twin.Callback));
        Assert.Equal((false, 5, new Vector2(96, 94), false),
            (below.Active, below.Layer, below.Transform.Size, below.Get<Image>()!.Enabled));
        Assert.Equal(sampler.Points, twin.Points);
        Assert.NotSame(sampler.Points, twin.Points);
    }

    [Fact]
    public void References_into_the_tree_point_into_the_copy_and_others_stay()
    {
        var copy = template.Copy();

        var twin = copy.Get<Sampler>()!;
        var below = copy.Find("Child")!;
        Assert.All([twin.Target, twin.Graphics[0].SceneObject, twin.Rows[0].Shows], each => Assert.Same(below, each));
        Assert.All([sampler.Target, sampler.Graphics[0].SceneObject, sampler.Rows[0].Shows], each => Assert.Same(child, each));
        Assert.Same(stranger.Transform, twin.Spot);
    }

    [Fact]
    public void A_copy_wakes_only_when_it_is_whole_placed_and_active()
    {
        Assert.Equal("Stranger/Row(Clone)/Child Stranger", template.Copy(stranger.Transform).Get<Sampler>()!.SeenAtWaking);
        Assert.Null(template.CopyOffStage().Get<Sampler>()!.SeenAtWaking);
        template.Active = false;
        Assert.Null(template.Copy().Get<Sampler>()!.SeenAtWaking);
        Assert.Null(sampler.SeenAtWaking);
    }
}
