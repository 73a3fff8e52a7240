namespace Tessaroon.Client.Tests;

public sealed class ScrollViewLoopTests : ListTest
{
    private readonly Dictionary<SceneObject, int> shown = [];
    private ScrollViewLoop list = null!;

    [Theory]
    [InlineData(100, 1, 95, 91)]
    [InlineData(100, 1, 40, 40)]
    [InlineData(5, 1, 3, 0)]
    [InlineData(100, 3, int.MaxValue, 25)]
    public void The_first_row_leaves_enough_items_for_the_cells(int count, int columns, int start, int firstRow)
    {
        Build(count, columns).InitScrollView(start, true, false);
        Assert.Equal(firstRow, list.UpIndex);
        AssertInOrder();
    }

    [Theory]
    [InlineData(1, 730)]
    [InlineData(3, 730)]
    [InlineData(3, -730)]
    public void Cells_follow_the_finger_while_they_are_recycled(int columns, float way)
    {
        Build(3000, columns).InitScrollView(300, true, true);
        Hand.Press(list.SceneObject);
        Hand.MoveTo(Hand.Position + new Vector2(0, Math.Sign(way) * 50), 0.1f);
        var before = list.UpIndex * 100 + list.Position;
        Hand.MoveTo(Hand.Position + new Vector2(0, way), 0.2f);
        Assert.Equal(before + way, list.UpIndex * 100 + list.Position, 1f);
        Assert.InRange(list.Position, 0, 100);
        AssertInOrder();
    }

    [Fact]
    public void Bar_and_wheel_reach_through_the_whole_list()
    {
        Build(10_000, 1).NewScrollbar = new SceneObject("Bar").Add<ScrollBar>();
        list.InitScrollView();
        Host.Step();
        list.NewScrollbar!.Value = 0;
        Host.StepSeconds(1);
        Assert.Equal((9_999, 400), (shown[list.Content!.Children[^1].SceneObject], MathF.Round(TopOf(list.Content.Children[^1], list))));

        Hand.Wheel(list.SceneObject, 10);
        Host.StepSeconds(3);
        Assert.Equal(list.GetCouldMoveSize() - 10 * list.WheelStep, list.UpIndex * 100 + list.Position, 2f);
        AssertInOrder();

        list.ChangePosition(-30);
        Host.Step();
        var place = (list.UpIndex, list.Position);
        list.Show<int, Image>([.. Enumerable.Range(0, 10_000)], list.Content.Children[0].SceneObject, (_, _) => { }, fromTop: false);
        Assert.Equal(place, (list.UpIndex, list.Position));

        var way = list.UpIndex * 100 + list.Position;
        list.Show<int, Image>([.. Enumerable.Range(0, list.UpIndex + 7)], list.Content.Children[0].SceneObject, (_, _) => { }, fromTop: false);
        Assert.Equal(way, list.UpIndex * 100 + list.Position, 1f);
    }

    [Fact]
    public void Ten_thousand_rows_scroll_without_allocation()
    {
        Build(50_000, 5).InitScrollView();
        KeepGliding(list);
        Assert.Equal(0, Host.BytesOfFrames());
        Assert.True(list.UpIndex > 100);
    }

    private ScrollViewLoop Build(int count, int columns)
    {
        list = AddView(new ScrollViewLoop { MaxCount = count, GroupSize = columns, ChildSize = new(100) });
        list.OnUpdateItem = (index, cell) => shown[cell] = index;
        list.Content!.SceneObject.Add(new GridLayout { Constraint = GridConstraint.FixedColumns, ConstraintCount = columns });
        list.Content.SceneObject.Add(new FitContent { FitsHeight = true });
        for (var cell = 0; cell < 9 * columns; cell++) AddBox("Cell", list.Content, 100, 100);
        Host.Step();
        return list;
    }

    private void AssertInOrder() => Assert.Equal(
        Enumerable.Range(list.UpIndex * list.GroupSize, shown.Count),
        list.Content!.Children.ToArray().Select(cell => shown[cell.SceneObject]));
}
