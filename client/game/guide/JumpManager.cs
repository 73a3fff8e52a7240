namespace Tessaroon.Client;

/// <summary>Leads the player to a building, a plot or a window.</summary>
public sealed class JumpManager : Singleton<JumpManager>
{
    public void CheckHomeJump() { }
}
