/*
 * Turns the system names on the command line into a checked folder and an archive for each. Run
 * checks the names and hands each chosen system to Publish, which clears old results, has Build
 * run dotnet, adds the texts, checks the folder and only then packs it. The licences are read from
 * what the build leaves in artifacts, so Build has to come before them. A step that fails throws,
 * and Run turns the kinds of exception it expects into exit code 1.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Text.Json;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Makes what is handed to somebody who has no SDK: a folder in which the game starts, and its archive.</summary>
public sealed class PublishCommand : ICommand
{
    private const string Everything = "all";

    public string Name => "publish";

    public string Usage => $"""
        publish SYSTEM...
            makes the game for somebody without the SDK, as a folder and an archive in artifacts/publish
            SYSTEM: {string.Join(", ", TargetSystem.All.Select(system => system.Id))}, or {Everything}
        """;

    public int Run(string[] arguments)
    {
        // Only the first unknown name is reported, and nothing is built even if the other names
        // are right.
        if (arguments.Except([Everything, .. TargetSystem.All.Select(system => system.Id)]).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"There is no system \"{unknown}\".");
            return 2;
        }

        if (arguments is []) return 2;
        // Filtering the known systems instead of the arguments keeps their order and takes each
        // once: "all win-x64 win-x64" still makes win-x64 a single time.
        var systems = TargetSystem.All.Where(system => arguments.Contains(Everything) || arguments.Contains(system.Id)).ToList();
        try
        {
            // The first failure ends the loop: systems made before it keep their archives, later
            // ones are not begun.
            systems.ForEach(Publish);
            return 0;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Console.Error.WriteLine($"error: {error.Message}");
            return 1;
        }
    }

    private static void Publish(TargetSystem system)
    {
        Console.WriteLine($"Making the game for {system.Id}...");
        var target = Directory.CreateDirectory(Path.Combine(ContentFolders.Repository!, "artifacts", "publish")).FullName;
        var folder = Path.Combine(target, system.Id, "Tessaroon");
        var archive = Path.Combine(target, $"Tessaroon-{system.Id}{(system.IsWindows ? ".zip" : ".tar.gz")}");
        // Deleted before the build, so that a run which fails in the build or the checks leaves no
        // earlier archive to be taken for the new one. The folder goes too, or files from an
        // earlier build would be packed along.
        File.Delete(archive);
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        Build(system, folder);

        var notes = Path.Combine(ContentFolders.Repository!, "tools", "publishing", "notes", $"{system.Family}.txt");
        AddText("README.txt", File.ReadAllText(notes));
        AddText("LICENCES.txt", Licences.Write(ShippedPackage.In($"release_{system.Id}")));

        if (IsInTestMode(folder)) throw new InvalidDataException($"The game for {system.Id} is in test mode, and would show players the debug panel.");
        var faults = system.FaultsOf([system.Program, .. system.Libraries], name => Path.Combine(folder, name)).ToList();
        if (faults.Count > 0) throw new InvalidDataException(string.Join(Environment.NewLine, faults));

        FolderArchive.Pack(folder, archive, system.Program);
        // Shifting by 20 bits divides by 1,048,576 and rounds down: 157,286,400 bytes are shown as
        // 150 MB.
        Console.WriteLine($"{archive}  {new FileInfo(archive).Length >> 20} MB");

        void AddText(string name, string text) =>
            File.WriteAllText(Path.Combine(folder, name), text.ReplaceLineEndings(system.IsWindows ? "\r\n" : "\n"));
    }

    private static bool IsInTestMode(string folder)
    {
        using var file = File.OpenRead(Path.Combine(folder, "data", GameConfigManager.FileName));
        return JsonSerializer.Deserialize<GameConfigManager.GameConfig>(file)!.TestPattern;
    }

    /// <summary>The game's project file says what is published, and how.</summary>
    private static void Build(TargetSystem system, string folder)
    {
        var project = Path.Combine(ContentFolders.Repository!, "desktop");
        string[] arguments =
        [
            "publish", project, "-c", "Release", "-r", system.Id, "-o", folder, "--verbosity", "quiet", $"-p:PublishedCommit={FindCommit()}",
        ];
        using var build = Process.Start("dotnet", arguments);
        build.WaitForExit();
        if (build.ExitCode != 0) throw new InvalidDataException($"The game was not built for {system.Id}.");
    }

    /// <summary>Ends in "-dirty" if something has changed since. Empty without git, or for sources without their history.</summary>
    private static string FindCommit()
    {
        // Naming the git folder keeps git from searching the parent folders and describing some
        // other repository around these sources. If there is none, git writes only to the error
        // stream, which is redirected, and the answer is empty.
        var question = new ProcessStartInfo("git", ["--git-dir", ".git", "describe", "--always", "--dirty"])
        {
            WorkingDirectory = ContentFolders.Repository,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            using var git = Process.Start(question)!;
            return git.StandardOutput.ReadToEnd().Trim();
        }
        catch (Win32Exception)
        {
            // Process.Start throws this when there is no git to start.
            return "";
        }
    }
}
