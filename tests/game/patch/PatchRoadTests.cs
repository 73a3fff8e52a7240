/*
 * Follows a patch from the pack command through the server's folder into the running game, and
 * checks a game without the key and a damaged download. The constructor packs number 2 before the
 * game starts, so a patch is waiting in each test. Enter starts a build that knows the key, while
 * Player.Enter leaves the key unset.
 */
using Tessaroon.Tools;

namespace Tessaroon.Game.Tests;

public sealed class PatchRoadTests : PatchTest
{
    private const string News = "This window came with an update.";

    public PatchRoadTests() => Assert.Equal(0, Pack(number: 2));

    /// <summary>
    /// The constructor has already packed number 2, so 1 and 2 end with exit code 1 and only 3 is
    /// accepted.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 1)]
    [InlineData(3, 0)]
    public void A_folder_takes_only_a_higher_number(int number, int exitCode) => Assert.Equal(exitCode, Pack(number));

    [Fact]
    public void An_update_brings_a_patch_that_calls_the_original_opens_its_own_window_and_goes_with_its_release()
    {
        Enter();
        Assert.Single(Player.Web.Asked, path => path.EndsWith(GlobalConstants.abSuffix, StringComparison.Ordinal));
        Player.Command($"item me {ItemIds.BreadSack} 1");

        Player.Tap("Dock/Bag");
        Assert.True(Player.Sees(News));
        Player.TapText("OK");

        // The open bag follows the items only if the game's own method runs besides the patch.
        Player.Command($"item me {ItemIds.BreadSack} 76");
        // One sack from before the bag was opened and 76 given since make 77.
        Assert.True(Player.Sees("77"));

        Player.Escape();
        Player.Do(LoginWindow.ReadHotFix);
        Player.Do(hotMgr.ReleaseAll);
        Player.Tap("Dock/Bag");
        Assert.False(Player.Sees(News));
        Assert.False(WindowManager.HasWindow(990001));
    }

    [Fact]
    public void A_game_without_a_key_loads_no_patch()
    {
        Player.Enter();

        Assert.Contains("no key of this game has signed it", Assert.Single(Player.TakeErrors()));
        Assert.Null(hotMgr.RefType);
    }

    [Fact]
    public void A_patch_that_is_damaged_on_the_disk_is_fetched_again()
    {
        Enter();
        Player.Quit();
        File.WriteAllText(Downloaded, "This was a bundle once.");
        Enter();
        // The start that meets the damaged file reports it once; the patch is expected only after
        // one more start.
        Assert.Single(Player.TakeErrors());

        Player.Quit();
        Enter();

        Assert.NotNull(hotMgr.RefType);
    }

    private int Pack(int number) =>
        new PatchCommand().Run(["pack", FileOf("SamplePatch"), KeyFile, $"{number}", Path.Combine(Player.Server.Folder, "packaged")]);
}
