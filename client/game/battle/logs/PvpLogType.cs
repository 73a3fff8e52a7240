namespace Tessaroon.Client;

/// <summary>The kind of a raid, in a log and in the requests that lead to one.</summary>
public enum PvpLogType
{
    MATCH = 1,
    REVERGE = 2,
}
