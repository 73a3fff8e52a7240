namespace Tessaroon.Client;

public sealed partial class SCItemHandler
{
    // No message reaches these two; a patch may register them.
    public void OnSCTeamItemInit(msg_base message) { }

    public void OnSCTeamItemEdit(msg_base message) { }
}
