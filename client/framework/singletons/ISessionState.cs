namespace Tessaroon.Client;

/// <summary>Holds something of the player who is logged in. Such singletons and active components are found by themselves.</summary>
public interface ISessionState
{
    /// <summary>The player has left: keep nothing that the next one could see.</summary>
    void OnSessionEnded();
}
