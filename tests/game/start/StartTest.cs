using System.Diagnostics;

namespace Tessaroon.Game.Tests;

/// <summary>The game as the player starts it, against a real server behind a <see cref="WebProxy"/>.</summary>
public abstract class StartTest : ClientTest
{
    public const string SettingsFile = "setting_android.xml", Lobby = "/api";

    protected StartTest()
    {
        Web = new(() => Server.Local.WebPort);
        GlobalConstants.UseSite(LocalServer.Host, Web.Port);

        // These tests end where the login window would begin.
        AppServices.Instance.Connections = null;
    }

    protected static InitializeState State => GlobalConstants.initializeState;
    protected static SceneObject? Dialog => TipManager.Instance.Shown(TipsType.Dialog);

    protected TestServer Server { get; } = new();
    protected WebProxy Web { get; }
    protected Hand Hand => field ??= new(Host);

    public override void Dispose()
    {
        Host.Dispose();
        Web.Dispose();
        Server.Dispose();
        base.Dispose();
    }

    protected static SceneObject Part(int window, string path) => ((UIWindow)WindowManager.GetWindow(window)!).ViewRoot!.Find(path)!;

    protected static void Put(string file, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }

    /// <summary>The client's time goes slower than the wall clock, so that the bar cannot run away from a busy machine.</summary>
    protected void Until(Func<bool> condition, float secondsPerFrame = 0.0005f)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); Thread.Sleep(1))
        {
            if (watch.Elapsed.TotalSeconds > 30) Assert.Fail($"Still waiting at {State}, after {string.Join(' ', Web.Asked)}");
            Host.Step(secondsPerFrame);
        }
    }

    /// <returns>The uid that the lobby gave.</returns>
    protected string AwaitLobby()
    {
        Until(() => State == InitializeState.LobbyLoginSucceed);
        return PlayerModel.Instance.Uid!;
    }

    protected void AwaitDialog(string key, float secondsPerFrame = 0.0005f)
    {
        Until(() => Dialog is not null, secondsPerFrame);
        Assert.Contains(LanguageManager.Instance.GetLanguageText(key), Dialog!.GetAllBelow<Text>().Select(text => text.Value));
    }

    protected void ConfirmDialog()
    {
        Host.StepSeconds(0.5f);
        Hand.Tap(Dialog!.Find("GameButton_Notarize")!);
    }
}
