namespace Tessaroon.Client.Tests;

public class ScrollListTests : ClientTest
{
    [Theory]
    [InlineData(ScrollList.TopOrDown.Top, 0, "0 1 2 3 4")]
    [InlineData(ScrollList.TopOrDown.Top, 100, "0 1 2 3 4")]
    [InlineData(ScrollList.TopOrDown.Top, 110, "1 2 3 4 5")]
    [InlineData(ScrollList.TopOrDown.Top, 2050, "20 21 22 23 24")]
    [InlineData(ScrollList.TopOrDown.Down, 0, "45 46 47 48 49")]
    [InlineData(ScrollList.TopOrDown.Down, -250, "43 44 45 46 47")]
    public void The_few_cells_follow_the_view(ScrollList.TopOrDown from, float way, string shown)
    {
        var list = Make(new() { MyTopOrDown = from });

        list.ScrollRect.Content!.LocalPosition += new Vector2(0, way);
        Host.Step();

        Assert.Equal(shown, string.Join(' ', Enumerable.Range(0, 50).Select(list.get).OfType<ScrollListItem>().Select(item => item.Data)));
    }

    [Fact]
    public void A_tap_moves_a_single_selection_and_a_second_tap_takes_it_away()
    {
        var list = Make(new());

        Hand.Tap(list.get(0)!.ViewRoot!);
        Hand.Tap(list.get(2)!.ViewRoot!);
        Assert.Equal((2, false), (Assert.Single(list.SelectedIndices), list.get(0)!.IsSelected));
        Hand.Tap(list.get(2)!.ViewRoot!);
        Assert.Empty(list.SelectedIndices);
    }

    [Theory]
    [InlineData(150, 0.04f, 1)]
    [InlineData(150, 1, 0)]
    [InlineData(300, 1, 1)]
    public void A_swipe_or_a_long_drag_turns_the_page(float way, float seconds, int page)
    {
        var list = Make(new() { Pagable = true });
        var start = list.ScrollRect.Content!.LocalPosition.Y;

        Hand.Fling(list.SceneObject, new(0, way), seconds);
        Host.StepSeconds(0.4f);

        Assert.Equal((page, page * 400f), (list.CurrentPage, list.ScrollRect.Content.LocalPosition.Y - start));
    }

    private ScrollList Make(ScrollList list)
    {
        var frame = new SceneObject("List", new SceneObject("Canvas").Add<HitTester>().Transform);
        frame.Transform.Size = new(400);
        list.ItemSize = new(400, 100);
        list.ItemRenderer = SceneObject.OffStage("Cell").Add<Image>().Transform;
        frame.Add(list).SetDataProvider<int, ScrollListItem>(Enumerable.Range(0, 50));
        Host.Step();
        return list;
    }
}
