/*
 * Checks the sizes and places that rows, columns, grids and fitters give to their children, and
 * how often they measure. Box builds a transform with its components, a step of the host or
 * Layout.RebuildNow runs the layout, and Places writes the outcome as text. Words stands for a
 * text that wraps at its width and counts how often its height is asked for. Restless never
 * settles, to reach the limit on repeated passes. A component whose wishes change has to mark its
 * transform as dirty.
 */
namespace Tessaroon.Engine.Tests;

public sealed class LayoutTests : EngineTest
{
    /// <summary>
    /// The two children that count take 100 + 20 + 60 = 180 of the 380 inside the padding. Centred,
    /// they start at 10 + (380 - 180) / 2 = 110, and the taller one at 5 + (90 - 50) / 2 = 25. At
    /// the right they start at 400 - 10 - 180 = 210.
    /// </summary>
    [Theory]
    [InlineData(Alignment.TopLeft, "10,5 100x50; 130,5 60x30")]
    [InlineData(Alignment.Centre, "110,25 100x50; 230,35 60x30")]
    [InlineData(Alignment.BottomRight, "210,45 100x50; 330,65 60x30")]
    public void A_row_places_children_of_their_own_size(Alignment alignment, string expected)
    {
        var layout = new HorizontalLayout { Padding = new(10, 5, 10, 5), Spacing = 20, Alignment = alignment };
        var row = Box(400, 100, null, layout);
        Box(100, 50, row);
        // Neither this inactive child nor the ignored badge may take room or spacing, and the odd
        // pivot below must not shift its box.
        Box(70, 70, row).SceneObject.Active = false;
        Box(60, 30, row).Pivot = new(0.2f, 0.9f);
        var badge = Box(10, 10, row, new LayoutItem { Ignore = true });

        Host.Step();

        Assert.Equal(Vector2.Zero, badge.LocalPosition);
        // Switched off so that Places leaves it out.
        badge.SceneObject.Active = false;
        Assert.Equal(expected, Places(row));
    }

    /// <summary>
    /// Room for 100 is less than the least widths, so both keep 50 and 100 and stick out. At 225,
    /// half of the way from 150 to the preferred 300 is there, which gives 75 and 150. At 700 the
    /// 400 left over are shared 1 to 3, which gives 100 + 100 and 200 + 300.
    /// </summary>
    [Theory]
    [InlineData(100, 50, 100)]
    [InlineData(225, 75, 150)]
    [InlineData(700, 200, 500)]
    public void Controlled_widths_go_from_least_over_preferred_to_flexible(float room, float first, float second)
    {
        var row = Box(room, 100, null, new HorizontalLayout { ControlsWidth = true });
        var a = Box(1, 1, row, new LayoutItem { MinWidth = 50, PreferredWidth = 100, FlexibleWidth = 1 });
        var b = Box(1, 1, row, new LayoutItem { MinWidth = 100, PreferredWidth = 200, FlexibleWidth = 3 });
        Host.Step();
        Assert.Equal((first, second), (a.Width, b.Width));
    }

    /// <summary>
    /// Three columns need 3 x 100 + 2 x 10 = 320 and just fit the width; four rows need 230 of the
    /// 240. The fixed cases use the default count, which these places show to be two. With two
    /// fixed columns filled downwards, five cells make three rows, so the first column takes three.
    /// </summary>
    [Theory]
    [InlineData(GridConstraint.Flexible, Axis.Horizontal, "0,0 110,0 220,0 0,60 110,60")]
    [InlineData(GridConstraint.Flexible, Axis.Vertical, "0,0 0,60 0,120 0,180 110,0")]
    [InlineData(GridConstraint.FixedColumns, Axis.Horizontal, "0,0 110,0 0,60 110,60 0,120")]
    [InlineData(GridConstraint.FixedColumns, Axis.Vertical, "0,0 0,60 0,120 110,0 110,60")]
    [InlineData(GridConstraint.FixedRows, Axis.Vertical, "0,0 0,60 110,0 110,60 220,0")]
    public void A_grid_fills_its_cells_in_order(GridConstraint constraint, Axis start, string expected)
    {
        var grid = Box(320, 240, null, new GridLayout
        {
            CellSize = new(100, 50), Spacing = new(10), Constraint = constraint, StartAxis = start,
        });
        for (var i = 0; i < 5; i++) Box(1, 1, grid);
        Host.Step();
        Assert.Equal(expected, Places(grid).Replace(" 100x50", "").Replace(";", ""));
    }

    /// <summary>
    /// The bubble is 300 wide, and its padding leaves 250 for the words. A length of 600 then needs
    /// 2.4 lines, so 3, or 120 units. With 50 of padding, 10 of spacing and 200 for the grid, the
    /// page is 380 high.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Rebuilding_now_gives_final_sizes_through_nested_groups(bool active)
    {
        var page = Box(300, 1, null, new VerticalLayout { ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true, Spacing = 10 });
        page.SceneObject.Add(new FitContent { FitsHeight = true });
        page.SceneObject.Active = active;
        var bubble = Box(1, 1, page, new VerticalLayout { ControlsWidth = true, ControlsHeight = true, Padding = new(25) });
        var words = Box(1, 1, bubble, new Words { Length = 600 });
        var grid = Box(1, 1, page, new GridLayout());
        for (var i = 0; i < 4; i++) Box(1, 1, grid);

        // Called for the innermost element and without a step, yet the page at the top must be
        // right as well, even while it is inactive.
        Layout.RebuildNow(words);

        Assert.Equal(new Vector2(250, 3 * Words.Line), words.Size);
        Assert.Equal(3 * Words.Line + 50 + 10 + 200, page.Height);
    }

    /// <summary>
    /// A length of 500 stops at the cap of 200 and needs 2.5 lines, so 3. The width has to be
    /// settled before the height is asked for, as the height depends on it. The neighbour's upper
    /// edge is negative because y points upwards.
    /// </summary>
    [Theory]
    [InlineData(150, 150, 1)]
    [InlineData(500, 200, 3)]
    public void Fitted_content_wraps_at_its_cap_and_moves_its_neighbour(float length, float width, int lines)
    {
        var column = Box(900, 900, null, new VerticalLayout());
        var text = new Words();
        var words = Box(1, 1, column, text, new FitContent { FitsWidth = true, FitsHeight = true, MaxWidth = 200 });
        var next = Box(10, 10, column);
        // The first step lays out an empty text, so that the second one has to react to a change.
        Host.Step();

        text.Length = length;
        Host.Step();

        Assert.Equal(new Vector2(width, lines * Words.Line), words.Size);
        Assert.Equal(-lines * Words.Line, next.OffsetMax.Y);
    }

    [Fact]
    public void A_group_follows_every_change_of_its_children()
    {
        var column = Box(100, 1, null, new VerticalLayout(), new FitContent { FitsHeight = true });
        // The steps build on one another, so their order matters: 10 + 20 is 30, a at 15 gives 35,
        // and without b 15 remain. At the end a is alone, and a padding of 5 on both sides gives
        // 25.
        var (a, b) = (Box(10, 10, column), Box(10, 20, column));
        (Action Change, float Height)[] steps =
        [
            (() => { }, 30), (() => a.Height = 15, 35), (() => b.SceneObject.Active = false, 15), (() => b.SceneObject.Active = true, 35),
            (() => a.SceneObject.Add(new LayoutItem { Ignore = true }), 20), (() => a.SceneObject.Get<LayoutItem>()!.DestroyNow(), 35),
            (() => b.SceneObject.Destroy(), 15), (() => column.SceneObject.Get<VerticalLayout>()!.Padding = new(5), 25),
        ];
        foreach (var (change, height) in steps)
        {
            change();
            Host.Step();
            Assert.Equal(height, column.Height);
        }
    }

    /// <summary>
    /// The size must follow the parent from 300 x 300 to 600 x 500. Inside, the width limits the
    /// picture to 600 x 300; to cover, the height of 500 asks for a width of 1000.
    /// </summary>
    [Theory]
    [InlineData(AspectMode.WidthDecides, 100, 50)]
    [InlineData(AspectMode.HeightDecides, 160, 80)]
    [InlineData(AspectMode.InsideParent, 600, 300)]
    [InlineData(AspectMode.CoverParent, 1000, 500)]
    public void An_aspect_fit_keeps_its_shape_as_the_parent_changes(AspectMode mode, float width, float height)
    {
        var parent = Box(300, 300, null);
        var picture = Box(100, 80, parent, new AspectFit { Mode = mode, Ratio = 2 });
        Host.Step();
        parent.Size = new(600, 500);
        Host.Step();
        Assert.Equal(new Vector2(width, height), picture.Size);
    }

    [Fact]
    public void A_still_page_is_never_measured_and_a_change_costs_one_pass()
    {
        var column = Box(300, 300, null, new VerticalLayout { ControlsHeight = true }, new FitContent { FitsHeight = true });
        var words = new Words { Length = 100 };
        Box(100, 1, column, words);
        Host.Step();

        // Moving the column changes no size, so it must not cause measuring. The counter is not
        // reset again: the single question after the new length is the total for all six frames.
        words.Asked = 0;
        column.AnchoredPosition = new(5);
        Host.StepFrames(3);
        Assert.Equal(0, words.Asked);

        words.Length = 300;
        Host.StepFrames(3);
        Assert.Equal(1, words.Asked);
    }

    [Fact]
    public void A_layout_that_feeds_itself_is_reported_once_and_the_frame_goes_on()
    {
        var fit = new FitContent { FitsWidth = true };
        var restless = Box(1, 1, null, new Restless(), fit);
        Host.Step();
        // The step and this call both run into the loop, but one report is expected for the two.
        Layout.RebuildNow(restless);
        Assert.Contains("keeps changing", Assert.Single(TakeErrors()));
    }

    private static Transform Box(float width, float height, Transform? parent, params Component[] components)
    {
        var box = new SceneObject("Box", parent);
        box.Transform.Size = new(width, height);
        foreach (var component in components) box.Add(component);
        return box.Transform;
    }

    /// <summary>The upper left corners, from that of the group, and the sizes.</summary>
    private static string Places(Transform group) => string.Join("; ", group.Children.ToArray()
        .Where(child => child.SceneObject.Active)
        .Select(child => child.BoundsIn(group))
        .Select(box => $"{box.Min.X - group.Rect.Min.X:0},{group.Rect.Max.Y - box.Max.Y:0} {box.Width:0}x{box.Height:0}"));

    private sealed class Words : Component, IPreferredSize
    {
        public const float Line = 40;

        public int Asked { get; set; }

        public float Length
        {
            get;
            set
            {
                // The setter also runs in an object initialiser, before the component has been
                // added to an object, so MarkDirty must bear that.
                field = value;
                Layout.MarkDirty(Transform);
            }
        }

        public float PreferredWidth => Length;

        public float PreferredHeight
        {
            get
            {
                Asked++;
                // The lower bound of 1 keeps a width of zero from dividing by zero.
                return MathF.Ceiling(Length / Math.Max(Transform.Width, 1)) * Line;
            }
        }
    }

    private sealed class Restless : Component, IPreferredSize
    {
        /// <summary>
        /// Always wants one unit more than it has, so fitting resizes it, and the resize marks it
        /// dirty again.
        /// </summary>
        public float PreferredWidth => Transform.Width + 1;
        public float PreferredHeight => 0;

        protected override void OnResized() => Layout.MarkDirty(Transform);
    }
}
