using System.Diagnostics;

namespace Tessaroon.Game.Tests;

/// <summary>A booted client with all its handlers, a real server, and a proxy on each line between them.</summary>
public abstract class OnlineTest : ClientTest
{
    protected OnlineTest(TestServer? server = null)
    {
        Server = server ?? new();
        GameLine = new(() => Server.Local.GamePort);
        ChatLine = new(() => Server.Local.ChatPort);
        Shell.Boot();
        GlobalConstants.ChatPort = ChatLine.Port;
        Flows.View = View;

        // A message that nobody handles would not even be parsed, and tests want to see them all.
        foreach (var id in MsgHandler.MsgDefDic.Keys) MsgHandler.Reg(id, _ => { });
        Connections.SetUp();
        MessageTrace.Instance.Added += entry => (entry.IsSent ? Sent : Received).Add(entry.Message!);
        SCCommonHandler.OnConnectSucceed += () => View.Window = 0;
    }

    protected static NetConnectManager Flows => NetConnectManager.Instance;

    protected TestServer Server { get; }
    protected CuttingProxy GameLine { get; }
    protected CuttingProxy ChatLine { get; }
    protected RecordedView View { get; } = new();
    protected List<msg_base> Sent { get; } = [];
    protected List<msg_base> Received { get; } = [];

    public override void Dispose()
    {
        Host.Dispose();
        GameLine.Dispose();
        ChatLine.Dispose();
        Server.Dispose();
        base.Dispose();
    }

    /// <summary>As the login window does, which counts as open until the initial data has come.</summary>
    protected void BeginLogin(string name = "ada")
    {
        View.Window = WindowType.WINDOW_LOGIN;
        Flows.SetAccountLoginData(name, "", LocalServer.Host, GameLine.Port);
        Flows.ConnectServer();
    }

    /// <summary>Returns when the player is in game and chat.</summary>
    protected void LogIn(string name = "ada")
    {
        BeginLogin(name);
        Await<SCInitFinish>();
        Await<SCZChatGainMessage>();
    }

    /// <summary>Steps until this many have come since <see cref="Received"/> was last cleared, and gives the last of them.</summary>
    protected T Await<T>(int count = 1) where T : msg_base
    {
        Until(() => Received.OfType<T>().Count() >= count);
        return Received.OfType<T>().ElementAt(count - 1);
    }

    /// <summary>Returns when the server has handled all that was sent before, and all its answers are here.</summary>
    protected void Drain()
    {
        var answered = Received.OfType<SCHandshake>().Count();
        Net.Send(new CSHandshake(), false);
        Await<SCHandshake>(answered + 1);
    }

    /// <summary>Steps at about the pace of the wall clock, so that no time-out of the client overtakes a busy machine.</summary>
    protected void Until(Func<bool> condition)
    {
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            if (watch.Elapsed.TotalSeconds > 30)
                Assert.Fail($"Still waiting, after {string.Join(' ', Received.Select(each => each.GetType().Name))}");
            Thread.Sleep(1);
            Host.Step(0.002f);
        }
    }

    /// <summary>Lets the client's time jump, and steps until everything that looks only now and then has looked.</summary>
    protected void Skip(float seconds)
    {
        Host.Step(seconds);
        for (var frame = 0; frame < 60; frame++) Host.Step(0.0001f);
    }

    protected SceneObject Opened(int window)
    {
        Until(() => WindowManager.IsOpen(window));
        return new OpenWindow(Host, window).Root;
    }
}
