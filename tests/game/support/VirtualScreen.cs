using System.Diagnostics;

namespace Tessaroon.Game.Tests;

/// <summary>On Linux, a screen of its own with a window manager, so that no test moves a person's mouse. Else the real one.</summary>
public sealed class VirtualScreen : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(180);

    private readonly RunningProgram? server, manager;
    private readonly string? display;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux()) return;
        server = Start("Xvfb", "-displayfd", "1", "-screen", "0", "1600x1040x24", "-nolisten", "tcp", "-noreset");
        display = ":" + server.WaitFor(line => int.TryParse(line, out _));
        var settings = Path.Combine(ContentFolders.Repository!, "tests", "game", "support", "openbox.xml");
        manager = Start("openbox", "--config-file", settings, "--startup", "echo ready");
        manager.WaitFor("ready");
    }

    /// <summary>The game with its own scenes and those of the tests.</summary>
    public RunningProgram StartGame(params string[] options) => Start("dotnet", [typeof(Program).Assembly.Location, .. options]);

    /// <summary>Moves the mouse, presses keys or handles windows, in the words of xdotool.</summary>
    public string Do(string command)
    {
        using var hand = Start("xdotool", command.Split(' '));
        Assert.True(hand.WaitForExit() == 0, hand.Output);
        return hand.Output;
    }

    /// <summary>Waits for the game's window and gives its id.</summary>
    public string AwaitWindow()
    {
        var watch = Stopwatch.StartNew();
        while (true)
        {
            if (FindWindow() is { } window) return window;
            Assert.True(watch.Elapsed < Patience, "No window opens.");
            Thread.Sleep(100);
        }
    }

    /// <summary>Closes the window as a player does, and gives the game's exit code.</summary>
    public int Close(RunningProgram game, string window)
    {
        // The window manager drops keys while it is still busy with a resize, so they are pressed again.
        var watch = Stopwatch.StartNew();
        do
        {
            var state = FindWindow() is null ? "gone" : "still there";
            Assert.True(watch.Elapsed < Patience, $"The game does not end, and its window is {state}:\n{game.Output}");
            Try($"windowactivate {window} sleep 0.1 key alt+F4");
        }
        while (!game.EndsWithin(TimeSpan.FromSeconds(3)));
        return game.WaitForExit();
    }

    /// <summary>Saves what a window shows.</summary>
    public void Photograph(string window, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var camera = Start("import", "-window", window, file);
        Assert.True(camera.WaitForExit() == 0, camera.Output);
    }

    public void Dispose()
    {
        manager?.Dispose();

        // If it is asked to end instead of killed, it removes its socket file.
        if (server is not null) Process.Start("sh", ["-c", $"kill {server.Id}"]).WaitForExit();
        server?.WaitForExit();
        server?.Dispose();
    }

    /// <summary>Null also if a window closes during the search, as the first one of the graphics driver does: xdotool then fails.</summary>
    private string? FindWindow() => Try("search --onlyvisible --name ^Tessaroon$");

    private string? Try(string command)
    {
        using var hand = Start("xdotool", command.Split(' '));
        return hand.WaitForExit() == 0 ? hand.Output : null;
    }

    private RunningProgram Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { Environment = { ["LC_ALL"] = "C.UTF-8", ["ALSOFT_DRIVERS"] = "null" } };
        if (display is not null)
        {
            start.Environment["DISPLAY"] = display;
            start.Environment["SDL_VIDEODRIVER"] = "x11";
        }
        return new(start);
    }
}
