namespace Tessaroon.Server;

/// <summary>A letter in a <see cref="Mailbox"/>.</summary>
internal sealed record StoredLetter(long Id, long Sent, Letter Letter);
