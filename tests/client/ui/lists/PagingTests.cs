namespace Tessaroon.Client.Tests;

public sealed class PagingTests : ListTest
{
    [Theory]
    [InlineData(-400, 0.2f, 3)]
    [InlineData(400, 1, 1)]
    [InlineData(-100, 1, 2)]
    public void A_drag_turns_one_page_at_most(float way, float seconds, int page)
    {
        var view = AddView(new ScrollView { Horizontal = true, Vertical = false });
        view.Content!.Width = 5000;
        var pages = view.SceneObject.Add<PageView>();
        pages.SetPageViewNum(5);
        pages.SetIndexByOpen(2);
        Hand.Drag(view.SceneObject, new(way, 0), seconds);
        Host.StepSeconds(1.5f);
        Assert.Equal(page, pages.currentPageIndex);
        Assert.Equal(page / 4f, view.HorizontalPosition, 0.001f);
    }

    [Fact]
    public void A_drag_across_an_inner_view_moves_the_outer_one_to_its_end()
    {
        var outer = AddView(new CustomNestedScrollRect());
        outer.Content!.Height = 3000;
        var inner = AddView(new CustomNestedScrollRect { Horizontal = true, Vertical = false }, outer.Content);
        inner.Transform.LocalPosition = new(500, -250);
        Hand.Drag(inner.SceneObject, new(0, 200));
        Assert.True(outer.Content.AnchoredPosition.Y > 150);
        Assert.False(outer.IsDragging);
    }

    [Fact]
    public void A_carousel_centres_the_nearest_child()
    {
        var view = AddView(new ScrollView { Horizontal = true, Vertical = false });
        view.Content!.SceneObject.Add(new HorizontalLayout { Spacing = 20 });
        for (var child = 0; child < 5; child++) AddBox($"{child}", view.Content, 200, 200);
        var carousel = view.SceneObject.Add(new ScrollViewCenterOnChild { Content = view.Content, CellWidth = 200 });
        Assert.Equal([380, 205, 0, -205, -380], carousel.PageArray.Select(x => MathF.Round(x)));

        Hand.Drag(view.SceneObject, new(-260, 0));
        Host.StepSeconds(2);
        Assert.Equal(3, carousel.CurrentPage);
        Assert.Equal(1, view.Content.Children[3].Scale.X, 0.01f);
    }

    [Fact]
    public void An_expandable_list_grows_to_the_rows_of_its_grid()
    {
        var view = AddView(new ScrollView());
        view.Content!.SceneObject.Add(new GridLayout { Constraint = GridConstraint.FixedColumns, ConstraintCount = 3, Spacing = new(10) });
        for (var child = 0; child < 7; child++) AddBox("Cell", view.Content, 100, 100);
        var list = view.SceneObject.Add(
            new UIExpandableList { m_direction = UIExpandableList.Direction.Up, m_constraint = UIExpandableList.Constraint.Adaptive });
        list.Expand(0.2f);
        Assert.True(list.IsExpanding());
        Host.StepSeconds(0.5f);
        Assert.Equal((320, 160, true), (list.GetCurSize(), view.Transform.LocalPosition.Y, list.IsExpanded()));
    }
}
