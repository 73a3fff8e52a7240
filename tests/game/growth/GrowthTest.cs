namespace Tessaroon.Game.Tests;

/// <summary>A player with heroes to spare, and the way to the College.</summary>
public abstract class GrowthTest : GameTest
{
    protected const int CollegePlot = 1006;

    /// <summary>The id of the first hero who is given.</summary>
    protected const long First = 4;

    protected static PlayerModel Me => PlayerModel.Instance;

    protected static HeroData Hero => HeroModel.Instance.Find(First)!;

    protected void Give(int row, int level = 1, int count = 1) => Player.Command($"hero me {row} {level} {count}");

    protected void SetGoods(long bread, long iron) =>
        Player.Command($"give me bread {bread - Me.Food}", $"give me iron {iron - Me.Mineral}");

    /// <summary>With stores that hold what talents and farewells cost.</summary>
    protected void BuildCollege()
    {
        Player.Command($"put me {PlotIds.CityHall} 105", "put me 1003 308", "put me 1007 408", $"put me {CollegePlot} 1101");
        Player.LogInAgain();
    }

    protected void TapCard(int window, long heroId) => Player.Tap(
        Player.Window(window).GetAllBelow<HeroCard>().Last(card => card.ID == heroId).SceneObject.Find("GameButton_HeroInfo")!, times: 2);

    /// <summary>Taps the price in the question about gems twice in a row.</summary>
    /// <returns>The gems that the question has named.</returns>
    protected int PayGems()
    {
        Player.Window(WindowType.Window_TwiceTokenConfirmForConstrust);
        var price = int.Parse(Player.Text("GameButton_GetWith/Face/Price"));
        Player.Tap("GameButton_GetWith", times: 2);
        return price;
    }
}
