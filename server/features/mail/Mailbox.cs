namespace Tessaroon.Server;

/// <summary>The letters of one player.</summary>
internal sealed class Mailbox
{
    public long LastId { get; set; }

    public List<StoredLetter> Letters { get; set; } = [];
}
