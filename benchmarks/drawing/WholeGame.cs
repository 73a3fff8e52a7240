using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>Starts the game as its program does, with a server in the same process, for what a player meets after the city.</summary>
internal static class WholeGame
{
    public static bool IsFading => BlackTransitionsManager.Instance.State != TransitionsState.None;

    /// <summary>Returns in the city of the player of day 30, who has passed the campaign up to a level.</summary>
    public static LocalServer Enter(Host host, GameScreen screen, int level)
    {
        var server = new LocalServer(new(host.DataFolder) { Dice = new(1) });
        GlobalConstants.UseServer(LocalServer.Host, server.WebPort, server.GamePort, server.ChatPort);
        TemplateWarmUp.Start(typeof(Shell).Assembly);
        Shell.Start();
        screen.Time(null, until: () => ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && !TitleCurtain.IsShown);
        server.Command("grow *");
        server.Command($"reach * {level}");
        screen.Time(null, until: () => WorldMapModel.Instance.IsPassLevel(level) && !MainThread.IsBusy);
        return server;
    }

    /// <summary>Within the frame that runs, unlike a <see cref="Hand"/>, which steps frames of its own.</summary>
    public static void Tap(SceneObject target)
    {
        var point = Hand.Middle(target);
        Input.QueueDown(0, point);
        Input.QueueUp(0, point);
    }
}
