namespace Tessaroon.Client;

/// <summary>How far an asynchronous load has come.</summary>
public enum LoadState
{
    e_invalid = -1,
    e_downLoading,
    e_waiting,
    e_loading,
    e_loaded,
}
