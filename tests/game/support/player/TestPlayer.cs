using System.Text.RegularExpressions;

namespace Tessaroon.Game.Tests;

/// <summary>Plays the whole game without a window, against a real server with a proxy on each line. See tests/README.md.</summary>
public sealed partial class TestPlayer : IDisposable
{
    private static TestPlayer? current;

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tessaroon-player-");
    private readonly FaultWatch faults;

    /// <summary>The device is on and the server runs, but the game has not been started yet.</summary>
    /// <param name="server">The player disposes it.</param>
    public TestPlayer(TestServer server)
    {
        // A test whose constructor fails is not disposed, and its game would stand in the way of all later ones.
        current?.End();
        current = this;
        Server = server;
        OfferFaces(Server);
        faults = new(Server);
        GameLine = new(() => Server.Local.GamePort);
        ChatLine = new(() => Server.Local.ChatPort);
        Web = new(() => Server.Local.WebPort) { Redirect = NameProxies };
        SwitchOn();
    }

    public Host Host { get; private set; } = null!;
    public TestServer Server { get; }
    public CuttingProxy GameLine { get; }
    public CuttingProxy ChatLine { get; }
    public WebProxy Web { get; }

    /// <summary>What the game has handed to the browser.</summary>
    public List<Uri> OpenedPages { get; } = [];

    /// <summary>The id of the player who was last in the game.</summary>
    public long Id { get; private set; }

    public bool IsInCity => ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && !TitleCurtain.IsShown;

    /// <summary>Starts the game and returns before its first frame.</summary>
    public void Start() => Shell.Start();

    /// <summary>Starts the game and goes the whole way into the city, as the guest of this device.</summary>
    public void Enter()
    {
        Start();
        AwaitCity();
    }

    /// <summary>Otherwise <see cref="AwaitCity"/> takes the pop-up out of the queue, and the city is bare.</summary>
    public bool MeetsSignInPopUp { get; set; }

    /// <returns>The player's id.</returns>
    public long AwaitCity()
    {
        Until(() =>
        {
            if (!MeetsSignInPopUp) MessageQueueManager.Instance.RemoveMessage(MessageQueueType.SevenSignIn);
            return IsInCity && SCCommonHandler.IsSCInit;
        });
        Settle();
        return Id;
    }

    /// <summary>Ends the session and comes back as the same player, who then has only what the server has kept.</summary>
    public void LogInAgain(TimeSpan after = default)
    {
        BeginAction();
        NetConnectManager.Instance.ReConnectServer();
        StayAway(after);
        AwaitCity();
    }

    /// <summary>Goes into the city of "Alma", "Bruno" or "Cleo", at first a new one. Null is the guest of this device.</summary>
    public void SwitchAccount(string? person = null)
    {
        Do(() => SDKManager.Instance.SwitchThirdUser(SDKConstants.TAG_FACEBOOK));
        var newCity = Words("platform_account_new_of", person ?? "");
        var isNew = person is not null && Sees(newCity);
        TapText(isNew ? newCity : person ?? Words("platform_account_guest", 1));
        if (isNew) TapText(Words("platform_account_begin_yes"));
        Until(() => !IsInCity);
        AwaitCity();
    }

    /// <summary>Ends the game and leaves its folder as it is. <see cref="Start"/> or <see cref="Enter"/> starts it again.</summary>
    public void Quit()
    {
        BeginAction();
        Host.Dispose();
        SwitchOn();
    }

    /// <summary>Ends the game and goes into the city again, with the same folders on both ends.</summary>
    public void RestartGame(TimeSpan after = default)
    {
        Quit();
        StayAway(after);
        Enter();
    }

    /// <summary>Returns when the client has resumed its session on the new server.</summary>
    public void RestartServer(TimeSpan pause = default)
    {
        BeginAction();
        Server.Restart(pause);
        Await<SCAccountReconnectResult>();
    }

    /// <summary>Another player on the same server, with nothing but the wire. The console knows them by this name.</summary>
    public RawClient Neighbour(string name = "bob") => Server.LogIn(name);

    /// <summary>The errors of the client and the failures of the server so far, which no longer fail the test.</summary>
    public string[] TakeErrors() => faults.Take();

    public void Dispose()
    {
        End();
        if (faults.Take() is [_, ..] left) Assert.Fail($"Nobody expected these errors:\n{string.Join('\n', left)}");
    }

    private void End()
    {
        if (current != this) return;
        current = null;
        Host.Dispose();
        GameLine.Dispose();
        ChatLine.Dispose();
        Web.Dispose();
        Server.Dispose();
        folder.Delete(recursive: true);
        faults.Dispose();
    }

    /// <summary>A test's server has a content folder of its own, which is empty until the test fills it.</summary>
    private static void OfferFaces(TestServer server)
    {
        var faces = Directory.CreateDirectory(Path.Combine(server.Folder, "packaged", "faces"));
        foreach (var face in new DirectoryInfo(Path.Combine(ContentFolders.Data, "faces")).EnumerateFiles())
        {
            face.CopyTo(Path.Combine(faces.FullName, face.Name), overwrite: true);
        }
    }

    private void SwitchOn()
    {
        Host = new(new() { DataFolder = folder.FullName });
        TableFiles.Connect(Host.DataFolder, Host.PackagedFolder);
        GlobalConstants.UseServer(LocalServer.Host, Web.Port, GameLine.Port, ChatLine.Port);
        Device.Browser = OpenedPages.Add;
        ListenToMessages();
    }

    /// <summary>The time passes only when the server has noticed that the player is gone.</summary>
    private void StayAway(TimeSpan time)
    {
        Server.AwaitAbsence(Id);
        Server.Wait(time);
    }

    private string NameProxies(string lobbyAnswer)
    {
        var answer = Regex.Replace(lobbyAnswer, "(?<=\"serverPort\":)[0-9]+", $"{GameLine.Port}");
        return Regex.Replace(answer, "(?<=\"chatServerPort\":)[0-9]+", $"{ChatLine.Port}");
    }
}
