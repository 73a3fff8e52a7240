namespace Tessaroon.Client;

/// <summary>Where a window stands in the eyes of its navigator.</summary>
public enum WindowState
{
    Closed = -1,
    Loading,

    /// <summary>Loaded, and waiting for its gate or in the middle of opening.</summary>
    Prepared,

    Open,
}
