using System.Diagnostics;

namespace Tessaroon.Game.Tests;

public sealed class FirstSessionTests : IDisposable
{
    private readonly VirtualScreen screen = new();
    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("tessaroon-data-");
    private string window = "";

    public void Dispose()
    {
        screen.Dispose();
        data.Delete(recursive: true);
    }

    [LinuxFact]
    public void Damaged_notes_of_the_last_start_crash_the_runtime_once_at_most()
    {
        var notes = Path.Combine(data.FullName, "startup.profile");
        File.WriteAllText(notes, "damaged");
        using var game = screen.StartGame("--data", data.FullName);
        game.WaitFor(line => line.StartsWith("The local server runs"));
        Process.GetProcessById(game.Id).Kill();
        game.WaitForExit();

        Assert.False(File.Exists(notes));
    }

    [LinuxFact]
    public void A_new_player_drags_the_city_taps_a_building_and_finds_all_again_after_a_restart()
    {
        // A city that is founded this way has no tutorial.
        using (var founding = screen.StartGame("--until", "city", "--data", data.FullName)) Assert.Equal(0, founding.WaitForExit());

        string city;
        using (var game = Start())
        {
            Photograph("1-title");
            city = game.WaitFor(line => line.StartsWith("city "));
            Assert.Contains("@1001", city);
            var (x, y) = AwaitHall(game, _ => true);
            Photograph("2-city");

            // The hand rests before it lets go, so the city does not glide on.
            screen.Do($"{At(400, 620)} mousedown 1 sleep 0.3 {At(370, 640)} sleep 0.3 {At(300, 680)} sleep 1 mouseup 1");
            (x, y) = AwaitHall(game, moved => moved < x - 60);
            Photograph("3-dragged");

            screen.Do($"{At(x, y - 40)} click 1");
            game.WaitFor("ring True");
            Photograph("4-building");
            screen.Do("key Escape");
            game.WaitFor("ring False");

            screen.Do($"windowminimize {window}");
            game.WaitFor("paused True");
            screen.Do($"windowactivate --sync {window}");
            game.WaitFor("paused False");
            screen.Do("key Escape");
            game.WaitFor("toast True");

            // A second press that comes too late on a busy machine counts as another first one.
            for (var press = 0; press < 20; press++)
            {
                screen.Do("key Escape");
                if (game.EndsWithin(TimeSpan.FromSeconds(1))) break;
            }

            AssertCleanEnd(game);
        }

        using var again = Start();
        Assert.Equal(city, again.WaitFor(line => line.StartsWith("city ")));
        Photograph("5-second-start");
        screen.Close(again, window);
        AssertCleanEnd(again);
    }

    [LinuxFact]
    public void The_first_fight_is_won_with_the_mouse()
    {
        using (var founding = screen.StartGame("--until", "city", "--data", data.FullName)) Assert.Equal(0, founding.WaitForExit());
        using var game = Start();

        foreach (var (photograph, thing) in new[]
        {
            ("fight-1-city", RoadProbe.Map), ("fight-2-map", RoadProbe.Play), ("fight-3-level", RoadProbe.Fight),
        })
        {
            var at = AwaitPlace(game, thing);
            Photograph(photograph);
            screen.Do($"{At(at[0], at[1])} click 1");
        }

        var auto = AwaitPlace(game, RoadProbe.Auto);
        var swap = AwaitPlace(game, "swap");
        Photograph("fight-4-board");
        screen.Do($"{At(swap[0], swap[1])} mousedown 1 sleep 0.3 {At(swap[2], swap[3])} sleep 0.3 mouseup 1");
        Photograph("fight-5-first-move");
        game.WaitFor("moves 1");
        screen.Do($"{At(auto[0], auto[1])} click 1");
        var leave = AwaitPlace(game, RoadProbe.Leave);
        Photograph("fight-6-result");

        // The result takes no taps at first, and a busy machine makes that long.
        do screen.Do($"{At(leave[0], leave[1])} click 1");
        while (!game.Writes($"{RoadProbe.Leave} away", within: TimeSpan.FromSeconds(2)));
        AwaitPlace(game, RoadProbe.Play);
        screen.Close(game, window);
        AssertCleanEnd(game);
    }

    private static int[] AwaitPlace(RunningProgram game, string thing)
    {
        var place = game.WaitFor(line => line.StartsWith($"{thing} ") && !line.EndsWith("away"))[(thing.Length + 1)..];
        return [.. place.Split(' ').Select(int.Parse)];
    }

    private static (int X, int Y) AwaitHall(RunningProgram game, Predicate<int> x)
    {
        var words = game.WaitFor(line => line.Split(' ') is ["hall", var across, _] && x(int.Parse(across))).Split(' ');
        return (int.Parse(words[1]), int.Parse(words[2]));
    }

    private static void AssertCleanEnd(RunningProgram game)
    {
        Assert.Equal(0, game.WaitForExit());
        Assert.DoesNotContain("error:", game.Output);
    }

    private RunningProgram Start()
    {
        var game = screen.StartGame(CityProbe.Option, "--data", data.FullName, "--size", "540x960");
        window = screen.AwaitWindow();
        screen.Do($"windowactivate --sync {window}");
        return game;
    }

    private string At(int x, int y) => $"mousemove --window {window} {x} {y}";

    private void Photograph(string name) =>
        screen.Photograph(window, Path.Combine(ContentFolders.Repository!, "artifacts", "first-session", $"{name}.png"));
}
