namespace Tessaroon.Client;

/// <summary>Which of the waiting loads starts first.</summary>
public enum LoadPriority
{
    eLow,
    eNormal,
    eHigh,
}
