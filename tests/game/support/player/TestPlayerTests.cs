using Xunit.Sdk;

namespace Tessaroon.Game.Tests;

/// <summary>All tests of the whole game rely on the player failing where a person would.</summary>
public sealed class TestPlayerTests : GameTest
{
    [Fact]
    public void A_tap_on_what_is_missing_hidden_disabled_or_covered_fails_and_says_why()
    {
        Refused("There is no such thing", () => Player.TapText("No such caption"));
        Refused("is hidden", () => Player.Tap("Dock/Bag/RedDot"));

        var bag = Player.Find("Dock/Bag").Get<Selectable>()!;
        bag.Interactable = false;
        Refused("is disabled", () => Player.Tap("Dock/Bag"));

        bag.Interactable = true;
        TipManager.Instance.Dialog("Title", "Question", "Yes", null, isClose: false);
        Refused("is covered by Canvas/UIRoot/TopLayer/Window_Dialog", () => Player.Tap("Dock/Bag"));
    }

    [Fact]
    public void An_answer_is_given_once_and_only_after_its_action()
    {
        Player.Command("give me gems 1");
        Player.Command("give me gems 1", "give me gems 1");
        Assert.Equal(102, Player.Await<SCHumanUpdate>().human!.diamond);
        Assert.Equal(103, Player.Await<SCHumanUpdate>().human!.diamond);
        Refused("a new SCHumanUpdate", () => Player.Await<SCHumanUpdate>());
    }

    [Fact]
    public void An_error_on_either_end_fails_the_test()
    {
        Log.Error("Something broke");
        Player.Server.Log.Enqueue("a change failed: for this test");
        Refused("Something broke\nserver: a change failed", Player.Dispose);
    }

    [Fact]
    public void A_list_is_scrolled_to_a_row_that_it_has_not_made_yet_and_back()
    {
        var amounts = ConfItem.array.Select((item, index) => (Item: item.sn, Amount: $"{200 + index}")).ToList();
        Player.Command([.. amounts.Select(each => $"item me {each.Item} {each.Amount}")]);
        var bag = Player.Open(WindowType.WINDOW_BAG);
        var made = bag.GetAllBelow<BagCell>().ConvertAll(cell => cell.Amount.Value);
        var inBag = amounts.Where(each => ItemModel.Instance.GetItemNumber(each.Item) > 0).Select(each => each.Amount);

        foreach (var amount in new[] { inBag.Except(made).First(), made[0] })
        {
            Player.TapText(amount);
            Assert.Equal(amount, bag.GetAllBelow<BagCell>().Single(cell => cell.IsChosen).Amount.Value);
        }
    }

    [Fact]
    public void The_city_and_the_clock_outlive_a_new_login_and_restarts_of_both_ends()
    {
        var id = Player.Id;
        Player.Command("give me gems 5");
        Player.Skip(TimeSpan.FromDays(2));
        Assert.InRange(PlayerInfoModel.Instance.CurrentTimestampMiSecond - Player.Server.Now, 0, 1000);

        Player.LogInAgain();
        Player.RestartServer();
        Player.RestartGame();
        Assert.Equal((id, 105), (Player.Id, PlayerModel.Instance.Gem));

        Player.SwitchAccount("Alma");
        Assert.Equal(100, PlayerModel.Instance.Gem);
        Player.Command("give me gems 1");
        Player.LogInAgain();
        Player.RestartGame();
        Assert.Equal(101, PlayerModel.Instance.Gem);
        Player.SwitchAccount();
        Assert.Equal(id, Player.Id);
    }

    private static void Refused(string why, Action action) => Assert.Contains(why, Assert.Throws<FailException>(action).Message);
}
