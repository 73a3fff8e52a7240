namespace Tessaroon.Engine;

/// <summary>Where content lies: beside a published program, else in the repository that the program was built in.</summary>
public static class ContentFolders
{
    /// <summary>Null for a published program.</summary>
    public static string? Repository { get; } = FindRepository();

    /// <summary>The packaged folder: tables, containers and their manifest.</summary>
    public static string Data { get; } = Repository is null ? Published : Path.Combine(Repository, "artifacts", "data");

    /// <summary>The hand-written views and effects; null for a published program.</summary>
    public static string? Sources { get; } = Repository is null ? null : Path.Combine(Repository, "content");

    /// <summary>What the builder has rendered, as plain files under their asset names; null for a published program.</summary>
    public static string? Rendered { get; } = Repository is null ? null : Path.Combine(Repository, "artifacts", "content");

    private static string Published => Path.Combine(AppContext.BaseDirectory, "data");

    private static string? FindRepository()
    {
        if (Directory.Exists(Path.Combine(Published, AssetNames.ContainerFolder))) return null;
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Tessaroon.slnx"))) return folder.FullName;
        return null;
    }
}
