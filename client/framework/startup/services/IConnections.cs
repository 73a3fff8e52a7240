namespace Tessaroon.Client;

/// <summary>What the shell asks of the game and chat connections. The steps are apart so that one can fail without the others.</summary>
public interface IConnections
{
    /// <summary>Looks for a request to the game server that has waited too long.</summary>
    void UpdateGameWait();

    void UpdateChatWait();

    /// <summary>Handles what has arrived and sends heartbeats.</summary>
    void UpdateGame();

    void UpdateChat();

    /// <summary>After a pause: finds out whether both connections still stand.</summary>
    void CheckConnect();

    void ConnectNewChatServer();

    void DisposeHandlers();

    void DisposeGame();

    void DisposeChat();
}
