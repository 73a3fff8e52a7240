namespace Tessaroon.Builder;

/// <summary>
/// A piece of work, done beside the others, and again only when our code, its source files or what it wrote have changed.
/// </summary>
/// <param name="Name">Unique. Messages begin with it.</param>
public sealed record Job(string Name, Action<Output> Make)
{
    /// <summary>Full paths of the files that it reads.</summary>
    public IReadOnlyList<string> Sources { get; init; } = [];
}
