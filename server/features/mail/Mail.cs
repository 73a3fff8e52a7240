namespace Tessaroon.Server;

/// <summary>How any feature writes to a player, present or not.</summary>
public static class Mail
{
    public static void SendLetter(this Player player, Letter letter)
    {
        var box = player.Get<Mailbox>();
        var stored = new StoredLetter(++box.LastId, player.Now, letter);
        box.Letters.Add(stored);
        player.Push(new SCNewMailNotifyMessage { mailMessage = { stored.Describe(player.Get<Locale>()) } });
    }
}
