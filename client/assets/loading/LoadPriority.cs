namespace Tessaroon.Client;

/// <summary>Which of the waiting loads starts first.</summary>
public enum LoadPriority
{
    /// <summary>For later use: the load does not wait for the pictures, which are decoded when they are about to be shown.</summary>
    eLow,
    eNormal,
    eHigh,
}
