/*
 * Tests the use of items, from the window that offers one, through the warnings, to the request
 * that is sent. The tests leave the player just short of, at or beyond a limit, such as a full
 * bread store, full energy or a relic still at work. They open a window directly or through
 * ItemUse.Offer, press its buttons, and read Uses to see what was sent. The overlay test stands
 * apart and checks only where a tap is passed on.
 */
using static Tessaroon.Config.ItemIds;

namespace Tessaroon.Client.Tests;

public sealed class ItemUseTests : BagTest
{
    private const int Packs = WindowType.Window_BagUseItem1, Warning = WindowType.Window_BagUseItem2;

    /// <summary>
    /// A sack holds 1000 bread. The number starts at the whole sacks that fit and ends at the one
    /// that fills the store, both at least 1 and at most what is owned. Room for 2500 starts at 2
    /// and ends at 3, room for 2000 gives 2 for both, and a store that is already too full still
    /// offers 1.
    /// </summary>
    [Theory]
    [InlineData(10_000, 3, "3", "3")]
    [InlineData(2500, 9, "2", "3")]
    [InlineData(2000, 9, "2", "2")]
    [InlineData(100, 5, "1", "1")]
    [InlineData(-700, 5, "1", "1")]
    public void Packs_start_at_those_that_fit_and_end_with_the_one_that_fills_the_store(long room, int owned, string start, string most)
    {
        var window = OpenSacks(room, owned);
        var number = window.Find<Text>("Rect_Nums/Rect_Num/Text")!;
        Assert.Equal(start, number.Value);

        // The button is pressed and not let go, so the number runs up by itself until it reaches
        // its limit.
        Hand.Press(window.Find("Rect_Nums/AddButton")!.Transform.LocalToScreen(default));
        Host.StepSeconds(2);

        Assert.Equal(most, number.Value);
        // The prompt shows only when the chosen sacks bring more than fits: 3000 is over 2500, but
        // 2000 is not over 2000.
        Assert.Equal(int.Parse(most) * 1000 > room, window.Find("Rect_Nums/Text_Prompt")!.Active);
    }

    [Fact]
    public void A_double_tap_uses_the_chosen_packs_once()
    {
        var window = OpenSacks(room: 3000, owned: 3);
        // With room for 3000 the number starts at 3, and this tap lowers it to 2.
        Tap(window.Find("Rect_Nums/DelButton"));

        var use = window.Find<GameButton>("GameButton_Use")!;
        use.Click();
        use.Click();

        Assert.Equal([(BreadSack, 2)], Uses);
    }

    /// <summary>
    /// GameButton_Cancel is the side that goes on and uses the item. GameButton_Notarize and
    /// GameButton_Close both keep it.
    /// </summary>
    [Theory]
    [InlineData("GameButton_Cancel", true)]
    [InlineData("GameButton_Notarize", false)]
    [InlineData("GameButton_Close", false)]
    public void An_overflow_is_asked_about_and_only_the_cancel_side_uses(string answer, bool uses)
    {
        // Not one whole sack fits into 850, so the window starts at 1, and 1000 - 850 leaves the
        // 150 that the warning names.
        Tap(OpenSacks(room: 850, owned: 5).Find("GameButton_Use"));
        var warning = Await(Warning);
        Assert.Contains("Bread: 150 won't fit", Words(warning));
        Assert.Empty(Uses);

        Tap(warning.Find(answer));

        // A refusal leads back to the window with the packs, so the player can choose again.
        if (!uses) Await(Packs);
        Assert.Equal((uses ? 1 : 0, false), (Uses.Count(), WindowManager.IsOpen(Warning)));
    }

    [Theory]
    [InlineData(Coffee, "GameButton_Use")]
    [InlineData(BreadSack, "GameButton_Use", "GameButton_Cancel")]
    [InlineData(DoubleDay, "GameButton_Use", "GameButton_Cancel")]
    public void The_second_half_of_a_double_tap_does_not_answer_the_window_that_the_first_opened(int item, params string[] answers)
    {
        // Room for a single bread makes the sack overflow, and the relic set below makes the new
        // one ask first. Both therefore need a second window, while the coffee is used from its
        // first.
        new MadeUpPlayer { Food = PlayerModel.Instance.Max_Food - 1, Bag = { [item] = 5 } }.LogIn();
        ItemModel.Instance.HumanBuffDic[1] = new() { type = 1, sn = DoubleDay, expireTime = MadeUpPlayer.Now * 2 };
        ItemUse.Offer(ConfItem.Get(item)!);

        foreach (var answer in answers)
        {
            // The window is looked up in each round, because the last click of the round before
            // may have opened another.
            var window = (UIWindow)WindowManager.GetWindow(WindowManager.CurrentWindow)!;
            Host.StepUntil(() => window.IsOpen);
            var button = window.ViewRoot!.Find<GameButton>(answer)!;
            // This click comes as soon as the window is open and must do nothing: no request is
            // sent and the same window stays. After 0.7 seconds the same button works.
            button.Click();
            Assert.Equal((false, window.Id), (Uses.Any(), WindowManager.CurrentWindow));
            Host.StepSeconds(0.7f);
            button.Click();
        }

        Assert.Equal([(item, 1)], Uses);
    }

    [Fact]
    public void A_clock_warns_by_the_building_whose_hours_it_promises()
    {
        MadeUpCity.Put(1004, eBuildingType.Farm);
        // A plain farm stands in the city too, so the gain matches only if the clock goes by the
        // advanced one, over four hours.
        var gain = MadeUpCity.Put(1005, eBuildingType.AdvancedFarm).config!.resource1PerHour * 4;
        // The store has room for gain - 1, so exactly 1 bread is too much, as the warning must
        // say.
        new MadeUpPlayer { Food = PlayerModel.Instance.Max_Food - gain + 1, Bag = { [BreadClock] = 1 } }.LogIn();

        var window = Open(WindowType.Window_BagUseItem3, new Window_BagUseItem3Script.Param(BreadClock));
        Assert.Contains($"Brings {gain} bread", Words(window));
        Tap(window.Find("GameButton_Use"));

        Assert.Contains(": 1 won't fit", Words(Await(Warning)));
    }

    /// <summary>
    /// The store is full in both cases, yet the clock names the missing farm, so that reason goes
    /// first.
    /// </summary>
    [Theory]
    [InlineData(BreadSack, "Your store is full")]
    [InlineData(BreadClock, "This clock needs a farm")]
    public void An_item_that_would_bring_nothing_says_why_and_is_kept(int item, string reason)
    {
        new MadeUpPlayer { Food = PlayerModel.Instance.Max_Food, Bag = { [item] = 5 } }.LogIn();
        ItemUse.Offer(ConfItem.Get(item)!);
        var window = (UIWindow)WindowManager.GetWindow(WindowManager.CurrentWindow)!;
        Host.StepUntil(() => window.IsOpen);
        Assert.Contains(reason, Words(window.ViewRoot!));

        Tap(window.ViewRoot!.Find("GameButton_Use"));

        Assert.Equal((true, false), (window.IsOpen, Uses.Any()));
    }

    /// <summary>
    /// No item has this number, so there is nothing to use. The button must still close the window
    /// and send nothing.
    /// </summary>
    [Fact]
    public void An_item_without_a_row_only_closes_the_window()
    {
        Tap(Open(Packs, new Window_BagUseItem1Script.Param(404)).Find("GameButton_Use"));

        Assert.False(WindowManager.IsOpen(Packs) || Uses.Any());
    }

    /// <summary>
    /// At 52 the energy counts as full, so the coffee is kept and the window stays open. One below
    /// that, it is used and the window closes.
    /// </summary>
    [Theory]
    [InlineData(51, 1)]
    [InlineData(52, 0)]
    public void Coffee_is_not_wasted_on_full_energy(int energy, int uses)
    {
        new MadeUpPlayer { Energy = energy, Bag = { [Coffee] = 1 } }.LogIn();

        Tap(Open(WindowType.Window_AddItem, new Window_AddItemScript.Param(Coffee)).Find("GameButton_Use"));

        Assert.Equal((uses, uses == 0), (Uses.Count(), WindowManager.IsOpen(WindowType.Window_AddItem)));
    }

    [Theory]
    [InlineData("GameButton_Cancel", 1)]
    [InlineData("GameButton_Notarize", 0)]
    public void A_relic_asks_before_it_replaces_another(string answer, int uses)
    {
        // 7,290,000 ms are 2 h 1 min 30 s, shown as 2h 01m. The odd 30 seconds keep the text the
        // same while the windows open.
        ItemModel.Instance.HumanBuffDic[1] = new() { type = 1, sn = DoubleDay, expireTime = MadeUpPlayer.Now + 7_290_000 };
        Tap(Open(WindowType.Window_AddItem, new Window_AddItemScript.Param(DoubleDay)).Find("GameButton_Use"));
        var question = Await(WindowType.Window_TwiceNotarize);
        Assert.Contains("Double Day still works for 2h 01m.", Words(question));

        Tap(question.Find(answer));

        Assert.Equal((uses, false), (Uses.Count(), WindowManager.IsOpen(WindowType.Window_TwiceNotarize)));
    }

    /// <summary>
    /// The tap is passed on by name. An object called BattleItemClick gets the click itself, and
    /// one inside npcGroupClick sends down and up to that parent. Anything else raises OnPassEvent
    /// and hides the overlay.
    /// </summary>
    [Theory]
    [InlineData("Field", "BattleItemClick", "click", true)]
    [InlineData("npcGroupClick", "Enemy", "down up", true)]
    [InlineData("Field", "Grass", "passed", false)]
    public void An_overlay_stays_only_for_a_tap_on_an_item_or_an_enemy(string parent, string name, string heard, bool stays)
    {
        List<string> events = [];
        var group = new SceneObject(parent, Screen);
        var overlay = new SceneObject("Overlay", Screen);
        var below = new SceneObject(name, group.Transform);
        // All three cover the same area, so a tap on the overlay has the group and its child right
        // beneath it.
        foreach (var each in new[] { group, below, overlay }) each.Transform.Stretch(default);
        below.Add<Image>();
        overlay.Add<Image>();
        overlay.Add<ItemUsePost>().OnPassEvent += () => events.Add("passed");
        UIEventListener.Get(below).onClick = _ => events.Add("click");
        UIEventListener.Get(group).onDown = _ => events.Add("down");
        UIEventListener.Get(group).onUp = _ => events.Add("up");

        Tap(overlay);

        Assert.Equal((heard, stays), (string.Join(' ', events), overlay.Active));
    }

    /// <summary>
    /// Room is what the store can still take. A negative one overfills it: -700 sets the food to
    /// Max_Food + 700.
    /// </summary>
    private SceneObject OpenSacks(long room, int owned)
    {
        MadeUpCity.Grown();
        new MadeUpPlayer { Food = PlayerModel.Instance.Max_Food - room, Bag = { [BreadSack] = owned } }.LogIn();
        return Open(Packs, new Window_BagUseItem1Script.Param(BreadSack));
    }
}
