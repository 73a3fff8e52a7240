namespace Tessaroon.Art;

/// <summary>Pictures that are packed and loaded together. Nothing is listed, let alone painted, before somebody asks.</summary>
public sealed class DrawingSet(string name, Func<IEnumerable<Drawing>> list)
{
    private readonly Lazy<Drawing[]> drawings = new(() => [.. list()]);

    public string Name => name;

    public IReadOnlyList<Drawing> Drawings => drawings.Value;
}
