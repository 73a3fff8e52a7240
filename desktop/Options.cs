using System.Globalization;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed record Options
{
    /// <summary>A script that starts the game gives its own name.</summary>
    private static readonly string Program = Environment.GetEnvironmentVariable("TESSAROON_STARTER") ?? "Tessaroon";

    private static readonly bool IsPublished = ContentFolders.Repository is null;

    private static readonly string PlayersUsage = $"""
        Usage: {Program} [OPTION]...

        Without an option the game starts, with a server of its own.

          --web HOST:PORT  play on the server that has this web port
          --data FOLDER    where the game and its own server keep their files; games side by side need one each
          --size WxH       the size of the window in pixels, such as 540x960; it also sets the shape of the game's screen
          --shot FILE.png  save a picture and quit; it has the full size of the canvas unless --size is given.
                           Of the whole game, it is the city of a new player
          --until city     go into the city, say how long that took, and quit; with --shot, a picture of the city
          --verbose        print the whole log, not only its problems; a game also keeps it as outLog.txt in its folder
          --help           show this text
        """;

    private const string DevelopersUsage = """


        For developers:

          --unpacked       play with the templates of content/ as they are being written; Ctrl+R reloads them
          --debug          start with the debug panel open; F4 opens and closes it at any time
          --window ID      show only this window or screen, by id or name; several with commas: 3,1802,1803
          --gallery        show every widget, figure, effect and sound
          --scene NAME     show one scene
          --scenes         list the names of the scenes
          --show-missing   draw a labelled box where a picture is missing
        """;

    private const int SmallestSide = 64, LargestSide = 8192;

    public static string Usage => IsPublished ? PlayersUsage : PlayersUsage + DevelopersUsage;

    public bool Help { get; private init; }
    public HostAndPort? Web { get; private init; }
    public bool Unpacked { get; private init; }
    public bool Debug { get; private init; }
    public bool Verbose { get; private init; }
    public bool UntilCity { get; private init; }
    public string[]? Windows { get; private init; }
    public bool Gallery { get; private init; }
    public bool ShowMissing { get; private init; }
    public bool ListScenes { get; private init; }
    public string? Scene { get; private init; }
    public string? Shot { get; private init; }
    public string? DataFolder { get; private init; }
    public (int Width, int Height)? Size { get; private init; }

    public bool IsWholeGame => this is { Windows: null, Gallery: false, Scene: null };

    /// <summary>The game finds its way into the city by itself, without the tutorial, and ends there.</summary>
    public bool EndsInCity => UntilCity || this is { IsWholeGame: true, Shot: not null };

    /// <summary>Somebody plays, and may see no console. Everybody else reads it, and a box would hold up a script.</summary>
    public bool IsPlayed => this is { IsWholeGame: true, EndsInCity: false };

    /// <exception cref="FormatException">With a message for the person who typed it.</exception>
    public static Options Parse(IEnumerable<string> arguments)
    {
        var options = new Options();
        var words = new Queue<string>(arguments);
        while (words.TryDequeue(out var word))
        {
            options = word switch
            {
                "--help" or "-h" => options with { Help = true },
                "--web" => options with { Web = ParseAddress(Value(word, "an address such as 127.0.0.1:8700")) },
                "--verbose" => options with { Verbose = true },
                "--shot" => options with { Shot = Value(word, "the name of a file") },
                "--until" => options with { UntilCity = ParseGoal(Value(word, "the word city")) },
                "--data" => options with { DataFolder = Value(word, "the name of a folder") },
                "--size" => options with { Size = ParseSize(Value(word, "a size such as 540x960")) },

                // Players do not have those that follow.
                _ when IsPublished => throw Unknown(word),
                "--unpacked" => options with { Unpacked = true },
                "--debug" => options with { Debug = true },
                "--window" => options with { Windows = Value(word, "the id or name of a window").Split(',') },
                "--gallery" => options with { Gallery = true },
                "--show-missing" => options with { ShowMissing = true },
                "--scenes" => options with { ListScenes = true },
                "--scene" => options with { Scene = Value(word, "the name of a scene") },
                _ => throw Unknown(word),
            };
        }

        if (options is { UntilCity: true, IsWholeGame: false })
            throw new FormatException("--until does not go with --window, --gallery or --scene.");
        if (options is ({ Debug: true } or { Windows: not null }) and ({ Gallery: true } or { Scene: not null }))
            throw new FormatException("--debug and --window do not go with --gallery or --scene.");
        if (options is { Gallery: true, Scene: not null }) throw new FormatException("Give --gallery or --scene, not both.");
        return options;

        string Value(string option, string what) =>
            words.TryDequeue(out var value) && value != "" && !value.StartsWith("--", StringComparison.Ordinal)
                ? value
                : throw new FormatException($"{option} needs {what}.");
    }

    private static FormatException Unknown(string option) => new($"There is no option \"{option}\".");

    private static bool ParseGoal(string text) =>
        text == "city" ? true : throw new FormatException($"\"{text}\" is nothing to wait for: give city.");

    private static HostAndPort ParseAddress(string text) =>
        HostAndPort.Parse(text) ?? throw new FormatException($"\"{text}\" is no address: give host and port, such as 127.0.0.1:8700.");

    private static (int Width, int Height) ParseSize(string text) =>
        text.Split('x', 'X') is [var width, var height] && Side(width) is { } across && Side(height) is { } up
            ? (across, up)
            : throw new FormatException($"\"{text}\" is no size: give two numbers from {SmallestSide} to {LargestSide}, such as 540x960.");

    private static int? Side(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var side) && side is >= SmallestSide and <= LargestSide
            ? side
            : null;
}
