using Tessaroon.Screen;

namespace Tessaroon.Game.Tests;

public sealed class WindowTests
{
    [LinuxFact]
    public void The_window_fits_the_monitor_and_passes_on_all_that_a_player_does()
    {
        using var screen = new VirtualScreen();
        var data = Directory.CreateTempSubdirectory("tessaroon-data-");
        using var game = screen.StartGame("--scene", "test/reporter", "--data", data.FullName);
        game.WaitFor("scale 0.5");
        var window = screen.AwaitWindow();
        screen.Do($"windowactivate --sync {window}");

        Expect($"mousemove --window {window} 100 60 click --repeat 2 --delay 0 1", "click <200, 1800>", "click <200, 1800>");
        Expect("click 4", "wheel <0, 1>");
        Expect("type Hi", "typed H", "typed i");
        Expect("key ctrl+F5 sleep 0.3 key Left", "clipboard 8");
        Expect($"windowsize --sync {window} 670 480", "scale 0.25");
        Expect($"mousemove --window {window} 300 80 click 1", "click <400, 1600>");
        Expect($"windowminimize {window}", "pause True");
        Expect($"windowactivate --sync {window}", "pause False");
        Expect("key Escape", "back");
        Assert.Equal(0, screen.Close(game, window));
        Assert.Contains("focus False", game.Output);
        data.Delete(recursive: true);

        void Expect(string command, params string[] lines)
        {
            screen.Do(command);
            Array.ForEach(lines, game.WaitFor);
        }
    }

    [Theory]
    [InlineData(60, 0.004, 600)]
    [InlineData(45, 0.004, 450)]
    [InlineData(1, 0.004, 10)]
    [InlineData(60, 0.025, 400)]
    public void The_limiter_keeps_the_rate_although_every_sleep_is_too_long(int rate, double secondsOfWork, int framesInTenSeconds)
    {
        var limiter = new FrameLimiter();
        var frames = 0;
        for (var now = 0.0; now < 10;)
        {
            var wait = limiter.Remaining(now, rate);
            now += wait > 0 ? wait + 0.002 : secondsOfWork;
            if (wait == 0) frames++;
        }

        Assert.InRange(frames, framesInTenSeconds - 2, framesInTenSeconds);
    }
}
