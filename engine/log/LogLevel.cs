namespace Tessaroon.Engine;

/// <summary>How bad a line of the log is.</summary>
public enum LogLevel
{
    Plain,
    Warning,
    Error,
    Assert,
    Exception,
}
