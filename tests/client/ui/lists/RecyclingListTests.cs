namespace Tessaroon.Client.Tests;

public sealed class RecyclingListTests : ListTest
{
    private readonly RecyclingList list;
    private int rows = 10_000;
    private int failing = -1;

    public RecyclingListTests()
    {
        list = AddView(new RecyclingList { Spacing = 10 });
        AddBox("Item", list.Content!, 1000, 100);
        AddBox("Header", list.Content!, 1000, 40);
        list.Init(rows, Row);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 25)]
    [InlineData(5000, 0)]
    [InlineData(9000, 200)]
    public void A_jump_puts_the_row_at_its_offset(int index, float offset)
    {
        list.MoveTo(index, offset);
        Host.StepSeconds(1);
        Assert.Equal(offset, TopOf(index), 0.5f);
        AssertRowsTouch();
    }

    [Theory]
    [InlineData(10_000)]
    [InlineData(9_999)]
    public void A_jump_to_the_count_or_the_last_row_shows_the_end(int index)
    {
        list.MoveTo(index);
        Assert.Equal(500, TopOf(9_999) + HeightOf(9_999), 0.5f);
        Assert.True(list.IsAtEnd);
    }

    [Theory]
    [InlineData(10_000)]
    [InlineData(20_000)]
    [InlineData(600)]
    public void A_new_count_or_a_refresh_keeps_the_place_and_the_objects(int count)
    {
        list.MoveTo(500, 30);
        var row = list.GetShown(500);
        list.SetCount(rows = count, resetPosition: false);
        list.RefreshShown();
        list.Refresh(501);
        Assert.Equal(30, TopOf(500), 0.5f);
        Assert.Same(row, list.GetShown(500));
        AssertRowsTouch();
    }

    [Theory]
    [InlineData(50, false, 49)]
    [InlineData(2, false, 0)]
    [InlineData(10_000, true, 0)]
    public void A_list_that_shrinks_or_is_reset_shows_rows_at_once(int count, bool reset, int seen)
    {
        list.MoveTo(500);
        list.SetCount(rows = count, reset);
        Assert.InRange(TopOf(seen), 0, 499);
        Assert.Equal(list.ShownItems.Count, EngineUtil.GetChildCount(list.Content!));
    }

    [Fact]
    public void An_unknown_count_ends_where_the_provider_has_no_row()
    {
        rows = 40;
        list.SetCount(RecyclingList.UnknownCount);
        for (var turn = 0; turn < 10; turn++) Hand.Wheel(list.SceneObject, -5);
        Host.StepSeconds(3);
        for (var turn = 0; turn < 10; turn++) Hand.Drag(list.SceneObject, new(0, 600));
        Host.StepSeconds(3);
        Assert.Equal(500, TopOf(39) + HeightOf(39), 0.5f);
    }

    [Fact]
    public void Rows_measured_above_the_view_do_not_move_what_the_finger_holds()
    {
        list.MoveTo(5000);
        Hand.Press(list.SceneObject);
        Hand.MoveTo(Hand.Position - new Vector2(0, 50), 0.1f);
        var before = TopOf(5000);
        Hand.MoveTo(Hand.Position - new Vector2(0, 400), 0.5f);
        Assert.Equal(before + 400, TopOf(5000), 1f);
    }

    [Fact]
    public void A_row_that_fails_spoils_only_itself()
    {
        failing = 1;
        list.RefreshShown();
        Assert.Contains("row 1", Assert.Single(TakeErrors()));
        Assert.NotNull(list.GetShown(2));
    }

    [Fact]
    public void A_snapping_list_comes_to_rest_with_a_row_in_the_middle()
    {
        var nearest = new List<int>();
        var finished = new List<int>();
        list.Snaps = true;
        list.MoveTo(100);
        list.NearestChanged += item => nearest.Add(item.Index);
        list.SnapFinished += item => finished.Add(item.Index);
        Hand.Fling(list.SceneObject, new(0, 300));
        Host.StepSeconds(5);
        var index = finished[^1];
        Assert.Equal(nearest[^1], index);
        Assert.Equal(250, TopOf(index) + HeightOf(index) / 2, 1f);

        list.SnapTo(700);
        list.FinishSnap();
        Assert.Equal((700, 700), (list.NearestIndex, finished[^1]));
    }

    [Theory]
    [InlineData(0, -1, 3)]
    [InlineData(0, -0.1f, 30)]
    [InlineData(1, 0, 3)]
    public void A_snapping_list_goes_a_row_for_each_notch_of_the_wheel_or_a_touch_pad(float sideways, float upright, int turns)
    {
        list.Snaps = true;
        list.MoveTo(100);
        Host.StepSeconds(1);
        var before = list.NearestIndex;
        for (var turn = 0; turn < turns; turn++) Input.QueueWheel(Hand.Middle(list.SceneObject), new(sideways, upright));
        Host.StepSeconds(3);
        Assert.Equal(before + 3, list.NearestIndex);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void An_inner_list_leaves_a_drag_that_it_cannot_use_to_the_outer_one(bool horizontal, bool scrolls)
    {
        var inner = AddView(new RecyclingList { Horizontal = horizontal, Vertical = !horizontal, Scrolls = scrolls }, list.Content);
        AddBox("Item", inner.Content!, 200, 200);
        inner.Init(50, (each, _) => each.NewItem());
        inner.Transform.SetParent(list.GetShown(2)!.Transform);
        Hand.Drag(inner.SceneObject, new(0, 200));
        Assert.True(list.Position > 100);
        Assert.Equal(0, inner.Position);
    }

    [Fact]
    public void Ten_thousand_rows_scroll_without_allocation()
    {
        KeepGliding(list);
        Assert.Equal(0, Host.BytesOfFrames());
        Assert.True(list.ShownItems[0].Index > 100);
    }

    private static float HeightOf(int index) => index % 5 == 0 ? 40 : 100 + index % 3 * 60;

    private float TopOf(int index) => TopOf(list.GetShown(index)!.Transform, list);

    private void AssertRowsTouch()
    {
        foreach (var row in list.ShownItems.Skip(1))
            Assert.Equal(TopOf(row.Index - 1) + HeightOf(row.Index - 1) + 10, TopOf(row.Index), 0.5f);
    }

    private RecyclingItem? Row(RecyclingList from, int index)
    {
        if (index >= rows) return null;
        var row = from.NewItem(index % 5 == 0 ? "Header" : "Item");
        row.Transform.Height = HeightOf(index);
        return index == failing ? throw new InvalidOperationException() : row;
    }
}
