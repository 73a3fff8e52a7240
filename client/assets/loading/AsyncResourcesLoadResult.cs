namespace Tessaroon.Client;

/// <summary>The load of one asset.</summary>
public class AsyncResourcesLoadResult : AsyncLoadResult
{
    public object? asset { get; set; }
    public Type assetType { get; set; } = typeof(object);

    /// <summary>The file, with its extension.</summary>
    public string m_assetName { get; set; } = "";

    internal void End(object? loaded)
    {
        asset = loaded;
        m_state = loaded is null ? LoadState.e_invalid : LoadState.e_loaded;
    }
}
