using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Client.Tests;

public sealed class FarewellTests() : ShellTest(new MadeUpPlayer())
{
    [Fact]
    public void What_a_patch_adds_to_price_and_gain_counts_with_the_choice_and_ends_with_it()
    {
        MadeUpHeroes.Load(MadeUpHeroes.Record(1, Brunna), MadeUpHeroes.Record(2, Brunna));
        var page = Open(WindowType.Window_HeroBreakUp);
        var window = (Window_HeroBreakUp)WindowManager.GetWindow(WindowType.Window_HeroBreakUp)!;
        var cards = page.GetAllBelow<HeroItem_New>();
        Hand.Tap(cards[0].SceneObject);
        var before = Shown();

        window.ChangeCostFoodNum(50);
        window.ChangeCostIronNum(-10_000);
        page.GetAllBelow<HeroBreakUpItem>().Find(book => book.gain.SceneObject.Active)!.ChangeItemNum(2);
        Assert.Equal((before.Bread + 50, 0, before.Books + 2), Shown());

        Hand.Tap(cards[1].SceneObject);
        Assert.Equal((2 * before.Bread, 2 * before.Iron, 2 * before.Books), Shown());

        (int Bread, int Iron, int Books) Shown()
        {
            var prices = page.GetAllBelow<PriceTag>().ConvertAll(price => int.Parse(price.Amount.Value));
            return (prices[0], prices.ElementAtOrDefault(1), int.Parse(page.GetAllBelow<GainTag>().Single().Amount.Value));
        }
    }
}
