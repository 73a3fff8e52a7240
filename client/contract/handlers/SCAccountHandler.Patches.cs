namespace Tessaroon.Client;

public sealed partial class SCAccountHandler
{
    /// <summary>No message reaches it; a patch may register it.</summary>
    public void OnSCChangeHumanImage(msg_base message) { }
}
