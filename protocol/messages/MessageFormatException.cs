namespace Tessaroon.Protocol;

/// <summary>A body, or its JSON form, that cannot be read. The text never quotes a value, so it may be logged.</summary>
public sealed class MessageFormatException(string message) : FormatException(message);
