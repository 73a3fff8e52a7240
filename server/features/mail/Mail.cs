namespace Tessaroon.Server;

/// <summary>How any feature writes to a player, present or not.</summary>
public static class Mail
{
    public static void SendLetter(this Player player, Letter letter)
    {
        var box = player.Get<Mailbox>();
        box.Letters.Add(new StoredLetter(++box.LastId, player.Now, letter));
    }
}
