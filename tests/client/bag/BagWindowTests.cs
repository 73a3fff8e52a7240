/*
 * Tests the bag window through its view: a made-up player logs in with chosen items, the window
 * opens, and taps or item changes from the server drive it. Cells and Note search the view again
 * at each access, so they show its present state and must be read anew after each step. Both need
 * the bag field, which a test sets by opening the window first.
 */
using static Tessaroon.Config.ItemIds;

namespace Tessaroon.Client.Tests;

public sealed class BagWindowTests : BagTest
{
    private const int Twigs = 9001;

    private SceneObject bag = null!;

    private SceneObject Note => bag.Search("Note")!;

    /// <summary>
    /// Rows can hold cells without an item, which are left out here. Rows that the recycling list
    /// is not showing are missing too, so an index counts shown items only.
    /// </summary>
    private List<BagCell> Cells =>
        [.. bag.GetBelow<RecyclingList>()!.ShownItems.SelectMany(row => row.SceneObject.GetAllBelow<BagCell>())
            .Where(cell => cell.Item is not null)];

    [Theory]
    [InlineData("Supplies", Coffee, BreadSack)]
    [InlineData("Battle", SmallSip, DrowsyDart)]
    [InlineData("Materials", Twigs)]
    [InlineData("Growth")]
    public void A_tab_holds_its_kinds_or_says_that_it_is_empty(string tab, params int[] items)
    {
        // The items are listed in the reverse of the expected order, so a tab must sort them and
        // not just filter them.
        OpenWith(new[] { Twigs, DrowsyDart, BreadSack, SmallSip, Coffee }.ToDictionary(id => id, _ => 1));

        Tap(bag.Find($"Window/Tabs/{tab}"));

        Assert.Equal(items, Cells.Select(cell => cell.Item!.ID));
        Assert.Equal(items.Length == 0, bag.Find("Window/Empty")!.Active);
    }

    [Fact]
    public void What_is_new_is_marked_for_one_visit_and_the_server_hears_of_it_once()
    {
        // Only the juice carries a newAmount, so the twigs arrive without a mark.
        Receive(new() { add = { new DItemInfo { sn = Juice, count = 1, newAmount = 1 }, new DItemInfo { sn = Twigs, count = 1 } } });

        // The first visit shows the mark and the second shows none. The single request checked
        // below covers both visits.
        foreach (var marks in new[] { [Juice], Array.Empty<int>() })
        {
            bag = Open(WindowType.WINDOW_BAG, new());
            Assert.Equal(marks, Cells.Where(cell => cell.NewMark.Active).Select(cell => cell.Item!.ID));
            Tap(bag.Find("Window/Close"));
        }

        Assert.Equal(RedDotType.Bag, Assert.IsType<CSClearRedPoint>(Assert.Single(Sent)).type);
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.Bag));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(19)]
    [InlineData(20)]
    [InlineData(39)]
    public void A_note_keeps_to_the_screen_covers_no_cell_and_closes_at_a_second_tap(int place)
    {
        OpenWith(MadeUpPlayer.EveryItem);
        // The item is remembered before the tap, because Cells is searched again afterwards.
        var item = Cells[place].Item;

        Tap(Cells[place].SceneObject);
        var note = Note.Transform.BoundsIn(Screen);
        Assert.True(Note.ActiveInHierarchy && IsOnScreen(Note.Transform));
        Assert.DoesNotContain(Cells, cell => cell.Transform.BoundsIn(Screen).Overlaps(note));

        // The chosen cell is found by its mark and not by its place, so the check holds even if
        // the list has moved under the note.
        var chosen = Assert.Single(Cells, cell => cell.IsChosen);
        Assert.Same(item, chosen.Item);
        Tap(chosen.SceneObject);
        Assert.False(Note.ActiveInHierarchy);
    }

    [Fact]
    public void The_note_follows_its_stack_until_that_is_used_up()
    {
        OpenWith(new() { [Coffee] = 2, [Juice] = 1 });
        Tap(Cells[0].SceneObject);

        Receive(new() { mod = { new DItemInfo { sn = Coffee, count = 1 } } });
        // The view catches up with a change in later frames, so it cannot be read straight after
        // the message.
        Host.StepFrames(3);
        Assert.Equal((Coffee, true), (Cells[0].Item!.ID, Note.Active));
        Assert.Contains("You have 1.", Words(Note));

        Receive(new() { del = { Coffee } });
        Host.StepFrames(3);
        // With the coffee gone the first cell holds the juice, which must not inherit the choice.
        Assert.False(Note.Active || Cells[0].IsChosen);
    }

    /// <summary>
    /// A window of 0 marks an item that cannot be used from the bag: its note hides the Use button,
    /// and the test ends there.
    /// </summary>
    [Theory]
    [InlineData(IronCrate, WindowType.Window_BagUseItem1)]
    [InlineData(BreadClock, WindowType.Window_BagUseItem3)]
    [InlineData(Coffee, WindowType.Window_AddItem)]
    [InlineData(SmallSip, 0)]
    public void Use_leads_to_the_window_for_the_kind_of_item(int item, int window)
    {
        OpenWith(new() { [item] = 1 });
        Tap(Cells[0].SceneObject);
        Assert.Equal(window != 0, Note.Find("Use")!.Active);
        if (window == 0) return;

        Tap(Note.Find("Use"));

        Await(window);
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_BAG));
    }

    /// <summary>
    /// The player has to be logged in before the window opens, so that it finds the items.
    /// </summary>
    private void OpenWith(Dictionary<int, int> items)
    {
        new MadeUpPlayer { Bag = items }.LogIn();
        bag = Open(WindowType.WINDOW_BAG, new());
    }
}
