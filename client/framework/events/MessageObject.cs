namespace Tessaroon.Client;

/// <summary>An event that waits for its delivery.</summary>
public readonly record struct MessageObject(object? MsgValue, string MsgName);
