/*
 * Follows rewards from a server command to what the player sees: the prize window, the counters at
 * the top, the bag and the level tip. Expected values come from the configuration tables, the
 * server's answer or the models, so the tests survive a change of the numbers there.
 */
namespace Tessaroon.Game.Tests;

public sealed class RewardRoadTests : GameTest
{
    private static PlayerModel Me => PlayerModel.Instance;

    [Fact]
    public void A_rolled_reward_goes_through_its_window_into_the_counters_and_the_bag()
    {
        var drop = ConfNewDropTemplate.Get(DropIds.Win(101))!;
        // Noted before the command, since the counter is later compared with this amount plus the
        // drop's food.
        var food = Me.Food;

        Player.Command($"reward me {drop.sn}");
        var granted = Player.Await<SCUseGiftCode>().rewards;
        var items = granted.FindAll(reward => reward.type == RewardTypes.Item);
        var itemName = Player.Words(ConfItem.Get(items[0].amountType)!.name);
        var window = Player.Window(WindowType.Window_SummonBoxGetReward);
        // The cells are read only once the effect no longer covers the window.
        Player.Until(() => !Player.Shows("GameButton_EffectBg"));
        Assert.Equal(granted.Select(reward => reward.amountType), window.GetBelow<BoxRewardScript>()!.Cells.Select(cell => cell.Id));
        Assert.Contains(itemName, Player.Texts(window));

        Player.TapText("Continue");
        Assert.False(Player.IsOpen(WindowType.Window_SummonBoxGetReward));
        Assert.Equal($"{food + drop.food}", Player.Text("Top/Food/Text"));

        Player.Tap("Dock/Bag");
        var cells = Player.Window(WindowType.WINDOW_BAG).GetAllBelow<BagCell>().Where(cell => cell.Item is not null);
        // Each granted item must fill one cell; the empty cells of the bag are left out of the
        // count.
        Assert.Equal(items.Count, cells.Count());
        Assert.All(items, item => Assert.Equal(item.amount, ItemModel.Instance.GetItemNumber(item.amountType)));
    }

    [Fact]
    public void Two_levels_at_once_are_told_in_one_tip_with_what_the_server_has_given()
    {
        var gems = Me.Gem;
        var energy = Me.PveEnergy;

        // The experience for levels 1 and 2 together lifts a new player straight to level 3, so a
        // single tip has to cover both rises.
        Player.Command($"give me experience {ConfHuman.Get(1)!.exp + ConfHuman.Get(2)!.exp}");
        Player.AwaitText("Level 3!");

        Assert.Equal($"Level 3!|+{Me.PveEnergy - energy}|+{Me.Gem - gems}", Player.Text("MessageTra/Group_Message"));
    }
}
