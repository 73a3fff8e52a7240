namespace Tessaroon.Client;

/// <summary>Something that <see cref="AppManager"/> loads from this device and saves whenever the game pauses or ends.</summary>
public interface IStoreable
{
    /// <summary>The key of its <see cref="ShareObject"/>.</summary>
    string Path { get; }

    void Load(IDictionary<string, object?> data);

    void Save(IDictionary<string, object?> data);
}
