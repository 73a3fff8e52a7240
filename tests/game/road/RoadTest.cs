namespace Tessaroon.Game.Tests;

/// <summary>The whole game without a window, from the start into the city, with a proxy on the line to the game server.</summary>
public abstract class RoadTest : StartTest
{
    protected RoadTest()
    {
        AppServices.Instance.Connections = new Connections();
        Line = new(() => Server.Local.GamePort);
    }

    protected static bool IsInCity => ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && !TitleCurtain.IsShown;

    protected CuttingProxy Line { get; }

    public override void Dispose()
    {
        base.Dispose();
        Line.Dispose();
    }

    /// <summary>Steps on, and sends the client through the proxy whatever address the lobby has named.</summary>
    protected void Walk(Func<bool> until, float secondsPerFrame = 0.004f) => Until(
        () =>
        {
            GlobalConstants.Port = GlobalConstants.backupPort = Line.Port;
            return until();
        },
        secondsPerFrame);

    /// <returns>The player's id.</returns>
    protected long ReachCity()
    {
        Walk(() => IsInCity);
        Assert.False(WindowManager.IsOpen(WindowType.WINDOW_LOGIN));
        Assert.Null(Dialog);
        return PlayerModel.Instance.ID;
    }

    protected long StartAndReachCity()
    {
        Shell.Start();
        return ReachCity();
    }

    protected void AwaitGivingUp(float secondsPerFrame = 0.004f)
    {
        Walk(() => Dialog is not null, secondsPerFrame);
        AwaitDialog("reconnect_message_network");
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_LOGIN));
    }

    protected int Count(string frame) => Line.Passed.Count(each => each.Name == frame);
}
