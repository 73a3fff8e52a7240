namespace Tessaroon.Client;

/// <summary>Keeps a set of files level with a list on the content server. A derived class says where they are, there and here.</summary>
public abstract class HotUpdateManagerBase<T> : Singleton<T> where T : HotUpdateManagerBase<T>, new()
{
    /// <summary>The local list of the files that were downloaded and found good.</summary>
    public abstract string UpdateToLocalFileListPath { get; }

    public abstract string RemoteFileListUrl { get; }

    /// <summary>The content server, with its closing slash.</summary>
    protected string DownloadServer => GlobalConstants.GetAssetUrl();

    public abstract string DownloadUrl(string fileName);

    /// <exception cref="InvalidDataException">The name, which comes from the server, is not one of this set.</exception>
    public abstract string GetPersistentPath(string fileName);
}
