/*
 * Double-taps buttons that claim a reward and checks that the second tap neither sends another
 * request nor hits the window that has just opened. Claims holds for each button the steps that
 * lead to it and the window expected on top afterwards, and the theory runs once for each entry.
 * To cover another button, add an entry there.
 */
namespace Tessaroon.Game.Tests;

public sealed class DoubleTapTests : GameTest
{
    private const int Prize = WindowType.Window_SummonBoxGetReward;

    /// <summary>Buttons that claim something, with the way to each and the window that is on top afterwards.</summary>
    private static readonly Dictionary<string, (Action<TestPlayer> Way, int Top)> Claims = new()
    {
        ["Window_UseCodeGift/GameButton_Confirm"] = (EnterGiftCode, Prize),
        ["Window_SignIn/Collect/Face/Text"] = (player => player.Open(Window_SignIn.WindowId), Prize),
        ["Window_SignIn/Day1/Collect"] = (player => player.Open(Window_SignIn.WindowId), Prize),
        ["Window_ChapterMission/GetAward"] = (WinFiveLevels, Prize),
        ["Window_BattlePass/GameButton_Claim"] = (ReachPassLevel, Prize),
        ["Window_HeroDispatch/Item/Collect"] = (EndErrand, WindowType.Window_HeroDispatch),
    };

    /// <summary>
    /// Only the keys are handed to the theory, as plain strings name each case in the test results;
    /// the delegates are looked up again by key.
    /// </summary>
    public static TheoryData<string> Buttons => [.. Claims.Keys];

    [Theory]
    [MemberData(nameof(Buttons))]
    public void The_second_half_of_a_double_tap_claims_nothing_and_covers_no_prize(string button)
    {
        Claims[button].Way(Player);
        var before = Player.Sent.Count;

        Player.DoubleTap(button);

        // Pings and handshakes go out on their own, so they are left out. Exactly one other
        // request may follow the double tap.
        Assert.Single(Player.Sent.Skip(before), request => request is not (CSPing or CSHandshake));
        Assert.Equal((Claims[button].Top, null), (WindowManager.CurrentWindow, TipManager.Instance.Shown(TipsType.CommonTips)));
        Assert.Empty(Player.Tips);
    }

    private static void EnterGiftCode(TestPlayer player)
    {
        player.Open(WindowType.Window_GiftCode);
        player.Type("breakfast");
    }

    private static void WinFiveLevels(TestPlayer player)
    {
        // Wins the levels 101 to 105, one command for each.
        player.Command([.. Enumerable.Range(101, 5).Select(level => $"win me {level}")]);
        player.Open(WindowType.Window_ChapterMission);
    }

    private static void ReachPassLevel(TestPlayer player)
    {
        player.Command("give me experience 250", "points me 60");
        // Clears away whatever windows the commands have brought up, so that the pass is opened on
        // an empty stage.
        player.Do(WindowManager.HideAllWindow);
        player.Do(Window_BattlePassScript.Open);
    }

    private static void EndErrand(TestPlayer player)
    {
        player.Command(
            $"put me {PlotIds.CityHall} 105", "put me 1006 1101", $"hero me {HeroIds.Brunna} 100 1", $"hero me {HeroIds.Mirel} 100 1");
        player.LogInAgain();
        player.Open(WindowType.Window_HeroDispatch);
        player.Tap("Item/Send", index: 0);
        player.Tap("GameButton_OneKey");
        player.Tap("GameButton_Send");
        // The reward can be collected only when the errand is over, so the clock is moved on by a
        // day.
        player.Skip(TimeSpan.FromDays(1));
    }
}
