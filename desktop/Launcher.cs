using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using System.Runtime;
using System.Text;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Desktop;

/// <summary>Does what the command line asks for. The exit code is 0 for success, 1 for a failure and 2 for a wrong option.</summary>
public static class Launcher
{
    private const string GalleryScene = "gallery", Icon = "program/Icon";

    /// <summary>Long enough for opening movements to end and for effects to unfold.</summary>
    private const float SecondsBeforeShot = 1;

    public static int Run(string[] arguments, params Assembly[] moreScenes)
    {
        ParentConsole.Attach();
        Console.OutputEncoding = Encoding.UTF8;
        Options options;
        try
        {
            options = Options.Parse(arguments);
        }
        catch (FormatException exception)
        {
            Console.Error.WriteLine($"{exception.Message} Try --help.");
            return 2;
        }

        using var log = new ConsoleLog(options.Verbose);

        // Finding the scenes takes a while, and the game itself has no use for them.
        var scenes = new Lazy<SceneCatalogue>(() => new([typeof(Shell).Assembly, .. moreScenes]));
        if (options.Help || options.ListScenes)
        {
            Console.WriteLine(options.Help ? Options.Usage : string.Join(Environment.NewLine, scenes.Value.Names));
            return 0;
        }

        // A picture keeps to English on any machine.
        if (options.Shot is null) Device.Language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;
        if (options.IsPlayed) AppDomain.CurrentDomain.UnhandledException += (_, crash) => Farewell.Show((Exception)crash.ExceptionObject);
        try
        {
            GameFolder.Check();

            // A picture of something that logged errors is saved all the same, but a script must not take it for good.
            return Play(options, scenes) && !(options.Shot is not null && log.HasErrors) ? 0 : 1;
        }
        catch (Exception exception) when (exception
            is IOException or UnauthorizedAccessException or TimeoutException or NoSuitableGraphicsDeviceException)
        {
            EngineLog.Error(exception.Message);
            if (options.IsPlayed) Farewell.Show(exception);
            return 1;
        }
    }

    private static bool Play(Options options, Lazy<SceneCatalogue> scenes)
    {
        // Asked before there is a window, because a software driver does not always let a program end that has not drawn yet.
        var scene = options.Gallery ? GalleryScene : options.Scene;
        if (scene is not null && scenes.Value.Find(scene) is null) return false;

        var settings = HostOptionsFor(options);
        if (options.IsWholeGame && settings.DataFolder is { } folder) CompileAhead(folder);
        TemplateWarmUp.Start(typeof(Shell).Assembly);
        using var host = new Host(settings);
        if (options.IsPlayed) host.FoundDamage += file => TellDamage(host, file);
        using var server = options is { Web: null, IsWholeGame: true } ? new OwnServer(host, hasTutorial: !options.EndsInCity) : null;
        if (options.Web is { } web) GlobalConstants.UseSite(web.Host, web.Port);
        using var screen = new GameScreen(host, options.Size);
        if (options is { Shot: not null, Size: null, EndsInCity: false }) Display.PixelsPerUnit = 1;
        Painter.ShowsMissing = options.ShowMissing;

        if (!(scene is null ? StartGame(options) : new ScenePlayer(scenes.Value, OpenAssets(host)).Show(scene))) return false;

        // The icon is read on another thread, and so from a source of its own.
        MainThread.Work(host, Icon, () => OpenAssets(host).Picture(Icon), icon =>
        {
            if (icon is not null) screen.SetIcon(icon);
        });
        if (options.EndsInCity) return VisitCity(screen, options);
        if (options.Shot is { } file) Shoot(host, screen, file);
        else screen.Run(showsWhen: options.IsWholeGame ? HasTitle : null);
        return true;
    }

    /// <summary>On the way into the city, tables may be missing. Later it is a picture or a window, without which the game can go on.</summary>
    private static void TellDamage(Host host, string file)
    {
        Farewell.Show(new DamagedFileException(file));
        if (!GlobalConstants.isGameFinish) host.Quit();
    }

    /// <summary>
    /// The runtime notes which methods a start needs, and from the next start on compiles them on another core. In a game that is published
    /// as one file, it notes none.
    /// </summary>
    private static void CompileAhead(string dataFolder)
    {
        const string Notes = "startup.profile";
        ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(dataFolder).FullName);
        ProfileOptimization.StartProfile(Notes);
        try
        {
            // They have been read, and are written anew later on. Damaged ones can crash the runtime, but like this only once.
            File.Delete(Path.Combine(dataFolder, Notes));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // In a write-protected folder they stay.
        }
    }

    private static IAssetSource OpenAssets(Host host) => ContentFolders.Sources is { } sources
        ? new FolderAssets(sources, ContentFolders.Rendered)
        : new PackedAssets(host.PackagedFolder);

    private static bool HasTitle() => WindowManager.IsOpen(WindowType.WINDOW_START) && Painter.Frame.Batches.Length > 0;

    private static bool VisitCity(GameScreen screen, Options options)
    {
        var visit = new CityVisit(screen);
        screen.Run(visit.IsOver, HasTitle);
        var arrived = visit.HasArrived();
        if (arrived && options.UntilCity) visit.Report();
        if (options.Shot is not { } shot) return arrived;

        // Texts were made for the window; the picture has the whole canvas unless a size was asked for.
        if (options.Size is null) Display.PixelsPerUnit = 1;
        Host.Current.Settle();
        Save(screen, shot);
        return arrived;
    }

    private static bool StartGame(Options options)
    {
        var loadMode = options.Unpacked ? LoadAssetMode.Editor : LoadAssetMode.LocalAssetBundle;
        if (options.Windows is null) Shell.Start(loadMode);
        else Shell.Boot(loadMode);
        if (options.Debug) DebugTools.Install().OpensPanel = true;
        return options.Windows is null || DebugTools.ShowWindows(options.Windows);
    }

    private static HostOptions HostOptionsFor(Options options)
    {
        var settings = new HostOptions { DataFolder = options.DataFolder };
        if (options.Size is { } size) settings = settings with { Shape = new(size.Width, size.Height) };

        // A picture starts from nothing and keeps its own time.
        if (options is { Shot: not null, EndsInCity: false }) return settings;
        var clock = Stopwatch.StartNew();
        settings = settings with { Clock = () => clock.Elapsed.TotalSeconds };

        // Without --until, the player's own city is left alone, and a new one is founded for the picture.
        if (options is { Shot: not null, UntilCity: false }) return settings;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        var folder = options.DataFolder ?? Path.Combine(home, "Tessaroon");

        // A city that is founded on this way never gets its tutorial, so it must not become the player's own.
        var hasCity = File.Exists(Path.Combine(folder, "server.db"));
        if (options is { UntilCity: true, DataFolder: null, Web: null } && !hasCity) return settings;
        return settings with { DataFolder = folder };
    }

    private static void Shoot(Host host, GameScreen screen, string file)
    {
        host.Settle();
        host.StepSeconds(SecondsBeforeShot);
        host.Settle();
        Save(screen, file);
    }

    private static void Save(GameScreen screen, string file)
    {
        file = Path.GetFullPath(file);
        Directory.CreateDirectory(Path.GetDirectoryName(file) ?? file);
        File.WriteAllBytes(file, screen.Screenshot());
        Console.WriteLine($"The picture is saved as {file}");
    }
}
