using System.Diagnostics;

namespace Tessaroon.Game.Tests;

public sealed class FarewellTests
{
    [LinuxFact]
    public void Only_a_player_gets_a_box_when_the_game_cannot_go_on()
    {
        using var screen = new VirtualScreen();
        var fileInPlaceOfFolder = Path.GetTempFileName();
        using var script = screen.StartGame("--until", "city", "--data", fileInPlaceOfFolder);
        Assert.Equal(1, script.WaitForExit());

        using var game = screen.StartGame("--data", fileInPlaceOfFolder);
        game.WaitFor(line => line.Contains(fileInPlaceOfFolder));
        Assert.False(game.EndsWithin(TimeSpan.FromSeconds(1)));

        // The first key may come before the box is there.
        var watch = Stopwatch.StartNew();
        do screen.Do("key Return");
        while (!game.EndsWithin(TimeSpan.FromSeconds(1)) && watch.Elapsed.TotalSeconds < 60);
        Assert.Equal(1, game.WaitForExit());
        File.Delete(fileInPlaceOfFolder);
    }
}
