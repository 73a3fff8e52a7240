namespace Tessaroon.Client;

/// <summary>A server that runs inside the game's own process, so that the game can say why it does not answer.</summary>
public interface IOwnServer
{
    /// <summary>What is wrong and where, in the player's language; null when nothing is.</summary>
    string? Trouble { get; }

    /// <summary>The key of what <see cref="TryAgain"/> is called below that text.</summary>
    string Remedy { get; }

    /// <summary>Starts it anew if it does not run, or with the copy of the city that the text offers. Its address may change.</summary>
    void TryAgain();

    /// <summary>Lets a key open the only city, in place of its own. False if there are several or none, or if a known key fits.</summary>
    bool HandOver(string key, IEnumerable<string> known);
}
