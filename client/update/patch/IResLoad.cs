namespace Tessaroon.Client;

/// <summary>Where <see cref="hotMgr"/> gets a patch from. Whatever comes this way is checked before it runs.</summary>
public interface IResLoad
{
    /// <summary>The assembly in the bundle of that name; null when there is none.</summary>
    Stream? GetStream(string path);

    /// <summary>The signed manifest that belongs to it.</summary>
    byte[]? GetManifest(string path);
}
