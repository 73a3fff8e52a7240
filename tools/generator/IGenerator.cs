namespace Tessaroon.Generator;

/// <summary>Turns one schema into C# files.</summary>
public interface IGenerator
{
    /// <summary>The folder, from the repository's root, in which every <c>.g.cs</c> file is this generator's.</summary>
    string Folder { get; }

    /// <summary>Reads the schema below <paramref name="root"/>; gives each file's path from there, with "/", and its text.</summary>
    /// <exception cref="FormatException">The schema is faulty; the text says where.</exception>
    IEnumerable<(string Path, string Text)> Generate(string root);
}
