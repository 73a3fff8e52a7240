namespace Tessaroon.Engine;

/// <summary>The files that assets are made from, by their normalised names. Any thread may read them.</summary>
public interface IAssetFiles
{
    IEnumerable<string> Names { get; }

    /// <summary>Null when there is no such file.</summary>
    byte[]? Read(string name);

    /// <summary>What a message calls the file, so that a developer can open it.</summary>
    string Describe(string name);
}
