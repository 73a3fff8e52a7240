using Tessaroon.Tools;

namespace Tessaroon.Game.Tests;

public sealed class PatchRoadTests : PatchTest
{
    private const string News = "This window came with an update.";

    public PatchRoadTests()
    {
        // With a version and a manifest the folder counts as begun, and the update is not the whole game's data.
        var content = Path.Combine(Player.Server.Folder, "packaged");
        foreach (var file in (string[])[GameUpdateManager.GameVersionTxt, $"{AssetNames.ContainerFolder}/{AssetNames.ManifestContainer}"])
            SafeFile.Write(Path.Combine(content, file), File.ReadAllBytes(Path.Combine(ContentFolders.Data, file)));
        Assert.Equal(0, new PatchCommand().Run(["pack", FileOf("SamplePatch"), KeyFile, "1", content]));
    }

    [Fact]
    public void An_update_brings_a_patch_that_calls_the_original_opens_its_own_window_and_goes_with_its_release()
    {
        Enter();
        Player.Command($"item me {ItemIds.BreadSack} 1");

        Player.Tap("Dock/Bag");
        Assert.True(Player.Sees(News));
        Player.TapText("OK");

        // Only the game's own body makes the open bag follow the items.
        Player.Command($"item me {ItemIds.BreadSack} 76");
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
        Assert.Single(Player.TakeErrors());

        Player.Quit();
        Enter();

        Assert.NotNull(hotMgr.RefType);
    }
}
