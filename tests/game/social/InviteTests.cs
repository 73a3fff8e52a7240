namespace Tessaroon.Game.Tests;

public sealed class InviteTests : GameTest
{
    private const string SettleIn = "experience 5000";

    [Fact]
    public void A_guest_enters_a_code_is_greeted_and_gets_the_present_on_settling_in()
    {
        var code = Player.Neighbour().Human.shrotId!;
        Player.Tap("Side/Mail");
        Player.Tap("Toggle_Code");
        Player.Type("Rect_Code/inputField", "77777");
        Player.Strike(Key.Enter);
        Assert.True(Player.Sees("That code does not fit"));

        Player.Strike(Key.A, KeyModifiers.Control);
        Player.Type(code);
        Player.Tap("gameButton_Send");
        Assert.True(Player.Sees("You are invited"));
        Player.Escape();
        Player.AwaitText("bob is glad that you came. Reach level 5");
        Player.TapText("Lovely");

        Player.Tap("Side/Mail");
        Player.Command($"give me {SettleIn}");
        Player.Escape();
        Player.Tap("Window_BattlePassOpen/GameButton_Close");
        Player.AwaitText("Welcome to the table!");
        Assert.Equal(3, ItemModel.Instance.GetItemNumber(ItemIds.Coffee));
    }

    [Fact]
    public void A_host_copies_the_code_and_is_paid_when_the_guest_has_settled_in()
    {
        var gems = PlayerModel.Instance.Gem;
        Player.Tap("Side/Mail");
        Player.Tap("Toggle_Invite");
        Player.Tap("GameButton_Invite");
        Player.TapText("Copy");

        Player.Neighbour().Ask<SCFriendInviteReport>(new CSFriendInviteReport { inviteUid = Clipboard.Text });
        Player.Command($"give bob {SettleIn}");
        Player.AwaitText("Your friends here: 1");
        Player.Escape();
        Player.AwaitText("A friend has settled in!");
        Player.TapText("OK");

        Assert.Equal(gems + 20, PlayerModel.Instance.Gem);
        Player.Tap("Side/Mail");
        Player.Tap("Toggle_Invite");
        Assert.True(Player.Sees("Your friends here: 1") && Player.Sees("Claimed"));
    }

    [Fact]
    public void Milestones_that_were_reached_while_the_host_was_away_are_all_paid_at_the_next_login()
    {
        var gems = PlayerModel.Instance.Gem;
        Player.Quit();
        Player.Server.AwaitAbsence(Player.Id);
        Player.Command("guest me", "guest me", "guest me");
        Player.Enter();
        Player.TapText("OK");
        Player.Window(WindowType.Window_FriendReward);
        Assert.Equal(gems + 20 + 40, PlayerModel.Instance.Gem);
    }

    [Fact]
    public void A_letter_waits_until_all_rewards_have_been_shown()
    {
        Player.Tap("Dock/Shop");
        Player.Command("guest me", "guest me", "guest me", "mail me popup");
        Player.Escape();
        Player.TapText("OK");
        Player.TapText("OK");
        Player.Window(WindowType.Window_AwardEmail);
    }

    [Fact]
    public void A_letter_waits_while_the_next_reward_is_on_its_way()
    {
        Player.Tap("Side/Mail");
        Player.Command("guest me", "guest me", "guest me", "mail me popup");
        Player.Escape();
        Player.Window(WindowType.Window_FriendReward);
        Player.GameLine.Withheld = nameof(SCGetInviteReward);
        Player.TapText("OK");
        Player.Wait(1);
        Assert.False(Player.IsOpen(WindowType.Window_AwardEmail));
    }
}
