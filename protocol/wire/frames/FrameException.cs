namespace Tessaroon.Protocol;

/// <summary>The peer sent bytes that break the wire format. Nothing behind them can be trusted, so the connection ends.</summary>
public sealed class FrameException(string message, Exception? cause = null) : Exception(message, cause);
