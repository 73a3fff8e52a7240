namespace Tessaroon.Server;

/// <summary>How a local server runs. It keeps its accounts and players in <paramref name="DataFolder"/>; port 0 is any free port.</summary>
public sealed record ServerOptions(string DataFolder)
{
    public int GamePort { get; init; }

    public int ChatPort { get; init; }

    public int WebPort { get; init; }

    /// <summary>The <see cref="WorldCopy.Name"/> of the copy that takes the place of the server's file before it is opened.</summary>
    public string? Copy { get; init; }

    /// <summary>Whether copies of the file are made. A world that ends with its test needs none.</summary>
    public bool KeepsCopies { get; init; } = true;

    /// <summary>The packaged data of the game, which the web port offers for download.</summary>
    public string ContentFolder { get; init; } = PackagedData();

    /// <summary>The application that the client settings are written for.</summary>
    public string PackageName { get; init; } = "com.tessaroon.game";

    /// <summary>The game's time. Connections go by real time whatever this says.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>What rewards, training and opponents are drawn by.</summary>
    public Random Dice { get; init; } = Random.Shared;

    /// <summary>How long a peer may take to log in, or to finish a frame or a web request.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>How long a player's connection may stay silent.</summary>
    public TimeSpan Silence { get; init; } = TimeSpan.FromMinutes(5);

    /// <summary>Whether a client's debug commands are carried out. Only for a server that one player has to themselves.</summary>
    public bool ObeysPlayers { get; init; }

    /// <summary>Whether new players begin with the tutorial, which only the client can end. Older cities never see it.</summary>
    public bool HasTutorial { get; init; }

    /// <summary>Features besides the server's own, for tests.</summary>
    public IReadOnlyList<IFeature> Features { get; init; } = [];

    /// <summary>Takes the lines of the log, on any thread.</summary>
    public Action<string> Log { get; init; } = line => WriteTo(Console.Error, line);

    internal static void WriteTo(TextWriter console, string line)
    {
        try
        {
            console.WriteLine(line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The lines often go into a file. On a full disk the server waits for room, so it must not end here.
        }
    }

    // It lies beside a published program, and among the build's artifacts otherwise.
    private static string PackagedData()
    {
        var published = Path.Combine(AppContext.BaseDirectory, "data");
        return Directory.Exists(published) ? published : Path.GetFullPath("../../../data", AppContext.BaseDirectory);
    }
}
