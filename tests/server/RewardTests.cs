namespace Tessaroon.Server.Tests;

public sealed class RewardTests : ServerTest
{
    private static readonly int FirstLevel = DropIds.Win(101);

    [Theory]
    [InlineData(14, true)]
    [InlineData(15, false)]
    public void A_rune_comes_with_15_of_100_wins(int roll, bool comes)
    {
        // Which material, how many of it, and the rune's chance.
        Server.Dice.Load(0, 0, roll);
        Server.Command($"reward ada {FirstLevel}");

        var rewards = Shown();
        Assert.Equal(comes, rewards.Exists(each => ElementIds.All.Select(ItemIds.Rune).Contains(each.amountType)));
    }

    [Fact]
    public void The_answer_lists_what_arrived_and_only_a_full_store_holds_anything_back()
    {
        Server.Command("give ada iron 390", "give ada people 500", $"reward ada {FirstLevel}");

        var rewards = Shown().Where(each => each.type == RewardTypes.Resource);
        Assert.Equal(
            [(ResourceIds.Bread, 30), (ResourceIds.Iron, 10), (ResourceIds.Experience, 25)],
            rewards.Select(each => (each.amountType, each.amount)));
        var human = LogInAgain().Human;
        Assert.Equal((630, 1000, 520), (human.food, human.iron, human.recruit));
        Assert.Equal((2, 110), (human.level, human.diamond));
    }

    private List<DBonus> Shown() => Ada.Drain().OfType<SCUseGiftCode>().Single().rewards;
}
